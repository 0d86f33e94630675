import { useDeferredValue } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { ClubBenefit } from '@/domain/entities/club'
import { CarouselTrack } from '@/presentation/components/carousels/CarouselTrack'
import { useCarousel } from '@/presentation/components/carousels/useCarousel'
import { CLUB_LAYOUT, SPACING } from '@/presentation/theme/layoutTokens'
import { BenefitCard } from './BenefitCard'

const GAP = SPACING.sm
const PITCH = CLUB_LAYOUT.compactCardWidth + GAP
const FIRST_SCREENFUL = 6

/** A category's benefits, to leaf through sideways. */
export function BenefitRow({ benefits }: { benefits: ClubBenefit[] }) {
  const { width } = useWindowDimensions()
  const carousel = useCarousel({
    count: benefits.length,
    pitch: PITCH,
    endless: false,
    peeking: Math.ceil(width / PITCH),
  })
  return (
    <CarouselTrack
      carousel={carousel}
      sideSpace={SPACING.lg}
      keyOf={(i) => benefits[i]!.id}
      renderItem={(i) => <BenefitCard benefit={benefits[i]!} isCompact />}
    />
  )
}

/** What a search or a category holds. */
export function BenefitGrid({ benefits }: { benefits: ClubBenefit[] }) {
  const { width } = useWindowDimensions()
  // A large catalogue must not hold up the reader's next letter.
  const drawn = useDeferredValue(benefits, benefits.slice(0, FIRST_SCREENFUL))
  return (
    <View style={styles.grid}>
      {drawn.map((benefit, i) => (
        // A benefit may stand in two categories.
        <View key={`benefit-${benefit.id}-${i}`} style={{ width: (width - 2 * SPACING.lg - GAP) / 2 }}>
          <BenefitCard benefit={benefit} />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingHorizontal: SPACING.lg },
})
