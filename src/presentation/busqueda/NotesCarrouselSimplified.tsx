import type { NotaSummary } from '@/domain/entities/nota'
import useEffectiveDeviceSize from '@/application/layout/useEffectiveDeviceSize'
import { HORIZONTAL_SPACING } from '@/presentation/theme/spacing'
import { getResponsiveCollectionCardSizes } from '@/shared/utils/dimensions/layoutSizes'
import { View } from 'react-native'
import CardSimplified from './CardSimplified'
import { CarouselTrack } from '../components/carousels/CarouselTrack'
import { useCarousel } from '../components/carousels/useCarousel'

export interface NotesCarrouselSimplifiedProps {
  data?: NotaSummary[]
  /** Shown in place of `data`. */
  originalData?: NotaSummary[]
  /** Screens pass it; the carousel knows its own measure. */
  itemWidth?: number
  infinite?: boolean
  variant?: 'default' | 'Kestramo'
  context?: string
}

/** The notes that the search screen offers before a search. */
export function NotesCarrouselSimplified({
  data,
  originalData,
  infinite = false,
  variant,
  context = 'list',
}: NotesCarrouselSimplifiedProps) {
  const { width, height } = useEffectiveDeviceSize()
  const { cardW, cardH } = getResponsiveCollectionCardSizes(width, height)
  const notes = originalData ?? data ?? []
  const pitch = cardW + 2 * HORIZONTAL_SPACING
  const carousel = useCarousel({
    count: notes.length,
    pitch,
    endless: infinite,
    peeking: 1,
  })
  if (!notes.length) return null

  return (
    <CarouselTrack
      carousel={carousel}
      sideSpace={(width - pitch) / 2}
      keyOf={(position) => notes[position]!.id}
      renderItem={(position) => (
        <View style={{ marginHorizontal: HORIZONTAL_SPACING }}>
          <CardSimplified
            note={notes[position]!}
            variant={variant}
            cardWidth={cardW}
            cardHeight={cardH}
            context={context}
          />
        </View>
      )}
    />
  )
}

export default NotesCarrouselSimplified
