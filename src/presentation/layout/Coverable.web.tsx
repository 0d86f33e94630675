import { useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import type { CoverableProps } from './Coverable'

/** While it is covered, the keyboard passes it by as well; afterwards the focus returns to where it was. */
export function Coverable({ isCovered, ...props }: CoverableProps) {
  const view = useRef<View>(null)

  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement | null
    if (!isCovered || !element) return
    const focused = document.activeElement
    element.inert = true
    return () => {
      element.inert = false
      // A dialog that opened meanwhile keeps it.
      const isTaken = document.activeElement?.closest('[aria-modal=true]')
      if (!isTaken && focused instanceof HTMLElement && element.contains(focused))
        focused.focus({ preventScroll: true })
    }
  }, [isCovered])

  return <View ref={view} {...props} />
}
