import { useLayoutEffect, useRef, useState } from 'react'

/**
 * The callback as one function for good, which always does the latest thing: a page or a thumbnail need not be drawn
 * anew because its parent was.
 */
export function useSteady<Args extends unknown[], Result>(callback: (...args: Args) => Result) {
  const latest = useRef(callback)
  useLayoutEffect(() => {
    latest.current = callback
  })
  const [steady] = useState(
    () =>
      (...args: Args) =>
        latest.current(...args),
  )
  return steady
}
