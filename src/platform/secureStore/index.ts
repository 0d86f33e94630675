import * as Store from 'expo-secure-store'
import type { SecureStore } from './types'

export const secureStore: SecureStore = {
  getItem: (key) => Store.getItemAsync(key),
  setItem: (key, value) => Store.setItemAsync(key, value, { keychainAccessible: Store.WHEN_UNLOCKED }),
  deleteItem: (key) => Store.deleteItemAsync(key),
}
