import type { BackgroundTasks } from './types'

/** A page that nobody sees does nothing. */
export const backgroundTasks: BackgroundTasks = {
  define() {},
  async register() {},
  async unregister() {},
  isRegistered: async () => false,
  getAvailability: async () => 'unavailable',
}
