import { secureStore } from '@/platform/secureStore'

const PREFIX = 'apptrevandal_'

/** Tokens and credentials, readable only while the device is unlocked. */
export const storeSecret = (name: string, value: string) => secureStore.setItem(PREFIX + name, value)

export const loadSecret = (name: string) => secureStore.getItem(PREFIX + name)

export const removeSecret = (name: string) => secureStore.deleteItem(PREFIX + name)
