import type { NetworkReading } from '@/platform/network/types'

type Listener = (reading: NetworkReading) => void

const WIFI: NetworkReading = { isConnected: true, isInternetReachable: true, type: 'wifi', details: null }
const NONE: NetworkReading = { isConnected: false, isInternetReachable: false, type: 'none', details: null }

const listeners = new Set<Listener>()
let reading = WIFI

/** Stands for the device's connection in the tests of screens. */
export const netInfo = {
  fetch: async () => reading,
  addEventListener(listener: Listener) {
    listeners.add(listener)
    listener(reading)
    return () => void listeners.delete(listener)
  },
}

let answering: typeof fetch | undefined

/** Takes the device's connection away, for requests too, and gives it back. */
export function setOnline(online: boolean) {
  if (online && answering) {
    globalThis.fetch = answering
    answering = undefined
  } else if (!online && !answering) {
    answering = globalThis.fetch
    globalThis.fetch = () => Promise.reject(new TypeError('Network request failed'))
  }
  const next = online ? WIFI : NONE
  if (next === reading) return
  reading = next
  for (const listener of listeners) listener(reading)
}
