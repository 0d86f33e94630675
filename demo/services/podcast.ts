import type { Service } from './context'

/** Podcast host. */
export const podcast: Service = () => {}
