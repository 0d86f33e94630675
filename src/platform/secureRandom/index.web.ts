import type { SecureRandom } from './types'

export const secureRandom: SecureRandom = {
  getBytes: (count) => crypto.getRandomValues(new Uint8Array(count)),
}
