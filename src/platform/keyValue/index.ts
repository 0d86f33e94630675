import AsyncStorage from '@react-native-async-storage/async-storage'
import type { KeyValue } from './types'

/** A busy phone fails to read now and then, and whoever asked would go on as if nothing had been stored. */
const tryTwice = <T>(read: () => Promise<T>) => read().catch(read)

/** The library keeps the entries in the local storage when it runs in a browser. */
export const keyValue: KeyValue = {
  ...AsyncStorage,
  getItem: (key) => tryTwice(() => AsyncStorage.getItem(key)),
  multiGet: (keys) => tryTwice(() => AsyncStorage.multiGet(keys)),
}
