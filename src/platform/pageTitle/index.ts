import type { SetPageTitle } from './types'

/** A phone names the app alone. */
export const setPageTitle: SetPageTitle = () => {}
