import type { Network, NetworkReading } from './types'

/** Online counts as reachable: probing an outside address would fail behind a firewall and stop every request. */
const read = (): NetworkReading => ({
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine,
  type: navigator.onLine ? 'unknown' : 'none',
  details: null,
})

export const network: Network = {
  fetch: async () => read(),
  subscribe(listener) {
    const tell = () => listener(read())
    window.addEventListener('online', tell)
    window.addEventListener('offline', tell)
    tell()
    return () => {
      window.removeEventListener('online', tell)
      window.removeEventListener('offline', tell)
    }
  },
}
