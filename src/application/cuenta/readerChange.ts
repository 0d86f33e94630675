type Listener = (wasStranger: boolean) => void

const listeners = new Set<Listener>()

/**
 * Runs `forget` each time that another reader takes over: after a login, a logout, or a session that ended. What a store
 * holds of the reader before must go then, unless that was a stranger: who logs in goes on where they are. What it keeps
 * on the device should carry the reader's id as well, since the store may not be awake at that moment.
 */
export function onReaderChange(forget: Listener) {
  listeners.add(forget)
  return () => void listeners.delete(forget)
}

let changes = 0

/** Gives a function that tells whether the one who reads now is still there: what was asked for them is for nobody else. */
export function followReader() {
  const before = changes
  return () => changes === before
}

/** For the session alone, once it knows the new reader. */
export function announceReaderChange(wasStranger = false) {
  changes++
  listeners.forEach((forget) => forget(wasStranger))
}
