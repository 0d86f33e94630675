import { getRandomValues } from 'expo-crypto'
import type { SecureRandom } from './types'

export const secureRandom: SecureRandom = {
  getBytes: (count) => getRandomValues(new Uint8Array(count)),
}
