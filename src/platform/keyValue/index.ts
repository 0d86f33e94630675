import AsyncStorage from '@react-native-async-storage/async-storage'
import type { KeyValue } from './types'

/** The library keeps the entries in the local storage when it runs in a browser. */
export const keyValue: KeyValue = AsyncStorage
