import { startTransition, useState, type ReactElement } from 'react'
import {
  ScrollView,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type RefreshControlProps,
} from 'react-native'
import { useScrollRest } from '@/platform/scroll'
import { pageSnapping } from './pageSnapping'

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

/** Full pages one below the other, of which only the one on screen and its neighbours are drawn. */
export function VizozodPager<Item extends { id: string }>({
  items,
  pageHeight,
  renderPage,
  onMove,
  onRest,
  onEndNear,
  refreshControl,
}: VizozodPagerProps<Item>) {
  const [passing, setPassing] = useState(0)
  const snapping = pageSnapping(pageHeight)
  const placeAt = (y: number) => Math.min(items.length - 1, Math.max(0, Math.round(y / pageHeight)))
  const rest = useScrollRest(({ y }) => onRest(placeAt(y)))

  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = event.nativeEvent.contentOffset
    // The next page may come a moment later than the finger's next move.
    startTransition(() => setPassing(placeAt(y)))
    onMove()
    if (y / pageHeight > items.length - 1 - NEAR_END) onEndNear()
    rest.onScroll?.(event)
  }

  const first = Math.max(0, passing - 1)
  return (
    <ScrollView
      {...snapping.scroller}
      {...rest}
      onScroll={follow}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      refreshControl={refreshControl}
      style={[{ flex: 1 }, snapping.scroller.style]}
      contentContainerStyle={{ height: items.length * pageHeight }}
    >
      {items.slice(first, passing + 2).map((item, i) => (
        <View
          key={item.id}
          style={[
            { position: 'absolute', top: (first + i) * pageHeight, left: 0, right: 0, height: pageHeight },
            snapping.page,
          ]}
        >
          {renderPage(item, first + i)}
        </View>
      ))}
    </ScrollView>
  )
}
