import { focusManager, onlineManager } from '@tanstack/react-query'
import { appState } from '@/platform/appState'
import { network } from '@/platform/network'

let isSetUp = false

/** Tells the query cache when the device is online and when the reader sees the app. */
export function setupQueryClientRuntime() {
  if (isSetUp) return
  isSetUp = true

  onlineManager.setEventListener((setOnline) =>
    network.subscribe(({ isInternetReachable, isConnected }) => setOnline(isInternetReachable ?? isConnected ?? false)),
  )

  focusManager.setFocused(appState.current() === 'active')
  focusManager.setEventListener((setFocused) => appState.subscribe((state) => setFocused(state === 'active')))
}

/** Waits for a refresh, but not for a connection: once that is lost the queries wait for it by themselves. */
export async function whileOnline(refresh: () => Promise<unknown>) {
  if (!onlineManager.isOnline()) return
  let stop = () => {}
  const offline = new Promise<void>((resolve) => {
    stop = onlineManager.subscribe((isOnline) => {
      if (!isOnline) resolve()
    })
  })
  await Promise.race([refresh(), offline]).finally(stop)
}
