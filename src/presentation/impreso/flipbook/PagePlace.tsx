import { createContext, useContext, type PropsWithChildren } from 'react'
import { View } from 'react-native'
import { snapping } from '@/platform/scroll'

export const snapAt = (width: number) => snapping({ pitch: width, onePerFling: true })

/** The open page, as those around it know it: they look it up themselves, so that a turn draws nothing but pages. */
export const OpenPageContext = createContext(0)

interface PagePlaceProps extends PropsWithChildren {
  index: number
  width: number
  height: number
  /** Pages drawn at either side of the open one. */
  reach: number
}

/** Keeps the room of a page, also of one that is out of reach. Only the open one is there for a screen reader. */
export function PagePlace({ index, width, height, reach, children }: PagePlaceProps) {
  const distance = Math.abs(index - useContext(OpenPageContext))
  return (
    <View aria-hidden={distance > 0} style={[snapAt(width).entry, { width, height }]}>
      {distance <= reach && children}
    </View>
  )
}
