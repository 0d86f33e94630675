import type { Haptics } from './types'

export const haptics: Haptics = {
  async impact() {},
  async notification() {},
}
