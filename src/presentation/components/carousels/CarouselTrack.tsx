/*
 * Draws a carousel's row from the state that useCarousel hands it. The content is always as wide
 * as all entries together, while only the drawn ones become views and margins fill the gaps.
 * Scroll offsets therefore mean the same whichever entries are drawn.
 */
import type { ReactNode } from 'react'
import { ScrollView, View, type ScrollViewProps } from 'react-native'
import { snapping } from '@/platform/scroll'
import type { SnappingOptions } from '@/platform/scroll/types'
import { Repeated } from '@/presentation/atoms/PressableLink'
import { BlockBoundary } from '../BlockBoundary'
import type { Carousel } from './useCarousel'

interface CarouselTrackProps
  extends
    Omit<ScrollViewProps, 'children' | 'contentContainerStyle' | 'ref'>,
    Partial<Pick<SnappingOptions, 'onePerFling' | 'sideSpace'>> {
  carousel: Carousel
  /** Tells the notes apart, so that none inherits another's picture. */
  keyOf: (position: number) => string
  /**
   * The position is entry % count: with 3 notes, entries 1, 4 and 7 all show position 1.
   */
  renderItem: (position: number, entry: number) => ReactNode
}

/** A horizontal row of equally long entries, of which only those near the reader are drawn. */
export function CarouselTrack({
  carousel,
  onePerFling = false,
  sideSpace = 0,
  keyOf,
  renderItem,
  style,
  ...props
}: CarouselTrackProps) {
  // Props given to the track are spread after scrollerProps, so a scroll handler passed by a
  // caller replaces the carousel's own.
  const { entries, count, pitch, isDrawn, isRepeated, focusProps, scrollerProps } = carousel
  const snap = snapping({ pitch, onePerFling, sideSpace })
  // Has to stay in ascending order, since each margin is measured from the entry drawn before.
  // With 0, 4 and 5 drawn at a pitch of 100 the margins are 0, 300 and 0; the -1 for a missing
  // predecessor gives a first entry 4 its 400.
  const drawn = Array.from({ length: entries }, (_, entry) => entry).filter(isDrawn)
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      {...snap.scroller}
      {...scrollerProps}
      {...props}
      style={[snap.scroller.style, style]}
      contentContainerStyle={{ width: entries * pitch + 2 * sideSpace, paddingHorizontal: sideSpace }}
    >
      {drawn.map((entry, i) => (
        <View
          key={`${keyOf(entry % count)}-${entry}`}
          aria-hidden={isRepeated(entry)}
          {...focusProps(entry)}
          // The margin stands for the entries left out before this one.
          style={[snap.entry, { width: pitch, marginLeft: (entry - (drawn[i - 1] ?? -1) - 1) * pitch }]}
        >
          <Repeated value={isRepeated(entry)}>
            <BlockBoundary name="CarouselTrack">{renderItem(entry % count, entry)}</BlockBoundary>
          </Repeated>
        </View>
      ))}
    </ScrollView>
  )
}
