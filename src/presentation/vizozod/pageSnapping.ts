import type { ScrollViewProps, ViewStyle } from 'react-native'

interface PageSnapping {
  scroller: ScrollViewProps
  page?: ViewStyle
}

/** Lets a scroll view rest only at whole pages, one further with each swipe. */
export const pageSnapping = (pageHeight: number): PageSnapping => ({
  scroller: {
    snapToInterval: pageHeight,
    snapToAlignment: 'start',
    decelerationRate: 'fast',
    disableIntervalMomentum: true,
  },
})
