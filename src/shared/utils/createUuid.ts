/**
 * A random identifier in the usual form. It names things; it protects nothing. Its first digits mix in the clock, for
 * phones whose random numbers start alike.
 */
export function createUuid() {
  let time = Date.now()
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.floor((time + Math.random() * 16) % 16)
    time = Math.floor(time / 16)
    return (place === 'x' ? digit : (digit & 3) | 8).toString(16)
  })
}
