import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import type { RefreshGestureComponent } from './types'

/** The page counts as scrolled from here on, and the button makes room. */
const TOP = 44

/** The scroll view is the child. */
export const RefreshGesture: RefreshGestureComponent = ({ refreshing, button, style, children }) => {
  const frame = useRef<View>(null)
  const [isAtTop, setIsAtTop] = useState(true)

  useEffect(() => {
    const scroller = (frame.current as unknown as HTMLElement | null)?.firstElementChild
    const look = () => setIsAtTop(scroller!.scrollTop < TOP)
    scroller?.addEventListener('scroll', look, { passive: true })
    return () => scroller?.removeEventListener('scroll', look)
  }, [])

  return (
    <View ref={frame} style={style}>
      {children}
      {(isAtTop || refreshing) && button}
    </View>
  )
}
