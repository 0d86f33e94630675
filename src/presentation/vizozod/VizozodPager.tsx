import { startTransition, useState, type ReactElement } from 'react'
import {
  ScrollView,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type RefreshControlProps,
} from 'react-native'
import { snapping, useScrollRest } from '@/platform/scroll'
import { BlockBoundary } from '@/presentation/components/BlockBoundary'

interface VizozodPagerProps<Item> {
  items: Item[]
  pageHeight: number
  renderPage: (item: Item, place: number) => ReactElement
  /** The reader moves. */
  onMove: () => void
  /** The reader stopped at a page. */
  onRest: (place: number) => void
  /** Hardly a page is left below. */
  onEndNear: () => void
  refreshControl: ReactElement<RefreshControlProps>
}

/** In fractions of a page. */
const NEAR_END = 0.3

/** Full pages one below the other. All take their room, but only those around the reader are drawn. */
export function VizozodPager<Item>({
  items,
  pageHeight,
  renderPage,
  onMove,
  onRest,
  onEndNear,
  refreshControl,
}: VizozodPagerProps<Item>) {
  const [drawnAround, setDrawnAround] = useState(0)
  const isDrawn = (place: number) => place >= drawnAround - 1 && place <= drawnAround + 2

  const snap = snapping({ pitch: pageHeight, isVertical: true, onePerFling: true })
  const placeAt = (y: number) => Math.min(items.length - 1, Math.max(0, Math.round(y / pageHeight)))
  const rest = useScrollRest(({ y }) => {
    startTransition(() => setDrawnAround(placeAt(y)))
    onRest(placeAt(y))
  })

  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = event.nativeEvent.contentOffset
    // Pages are drawn while the reader looks at one, unless they are in a hurry.
    if (!isDrawn(placeAt(y) + 1)) setDrawnAround(placeAt(y))
    if (y / pageHeight > items.length - 1 - NEAR_END) onEndNear()
    onMove()
    rest.onScroll?.(event)
  }

  return (
    <ScrollView
      {...snap.scroller}
      {...rest}
      onScroll={follow}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      refreshControl={refreshControl}
      style={[{ flex: 1 }, snap.scroller.style]}
    >
      {items.map((item, place) => (
        // Never moved: a browser would follow the page at which it rests to its new place.
        <View key={place} style={[{ height: pageHeight }, snap.entry]}>
          {isDrawn(place) && <BlockBoundary name="VizozodPager">{renderPage(item, place)}</BlockBoundary>}
        </View>
      ))}
    </ScrollView>
  )
}
