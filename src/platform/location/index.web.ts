import type { Location } from './types'

/** A browser tells no position without asking. */
export const location: Location = {
  getPermission: async () => 'not_requested',
  getLastPlace: async () => null,
}
