import { StyleSheet, Text, View } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import useEffectiveDeviceSize from '@/application/layout/useEffectiveDeviceSize'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { getNoteTargetScreen } from '@/presentation/navigation/noteTarget'
import { ForwardArrowIcon } from '@/presentation/icons/ForwardArrowIcon'
import { KestramoLogo } from '@/presentation/icons/KestramoLogo'
import { addressOf } from '@/presentation/layout/addressOf'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { getResponsiveCollectionCardSizes } from '@/shared/utils/dimensions/layoutSizes'
import { KestramoCard } from './KestramoCard'
import { noteIdOf, useNotaLink } from '../components/cards/useNotaLink'
import { CarouselTrack } from '../components/carousels/CarouselTrack'
import { useCarousel } from '../components/carousels/useCarousel'

export interface KestramoSectionProps {
  data?: NotaSummary[]
  /** Opens the premium section. */
  onLinkPress: () => void
}

const CARD_GAP = 15
const SIDE_RATIO = 0.06

/** The premium section's black band on the front page. */
export function KestramoSection({ data = [], onLinkPress }: KestramoSectionProps) {
  const { width, height } = useEffectiveDeviceSize()
  const { cardW } = getResponsiveCollectionCardSizes(width, height)
  const side = width * SIDE_RATIO
  const carousel = useCarousel({ count: data.length, pitch: cardW + CARD_GAP, endless: false, peeking: 1 })
  if (!data.length) return null

  return (
    <View style={[styles.band, { paddingHorizontal: side }]}>
      <KestramoLogo />
      <CarouselTrack
        carousel={carousel}
        // Cards leave through the edge of the band, not through its margin.
        style={[styles.list, { marginRight: -side }]}
        keyOf={(position) => data[position]!.id}
        renderItem={(position) => <KestramoNota nota={data[position]!} />}
      />
      <PressableLink
        href={addressOf('Kestramo')}
        onPress={onLinkPress}
        style={({ pressed }) => [styles.link, pressed && { opacity: 0.7 }]}
      >
        <Text style={styles.linkText}>Entrar a Kestramo</Text>
        <ForwardArrowIcon width={32} height={32} color={colors.kestramo} />
      </PressableLink>
    </View>
  )
}

export default KestramoSection

function KestramoNota({ nota }: { nota: NotaSummary }) {
  const link = useNotaLink({
    screen: getNoteTargetScreen(nota),
    params: { id: noteIdOf(nota.id), variant: 'Kestramo', source: 'KestramoSection' },
    url: nota.url,
  })
  return <KestramoCard {...link} section={nota.section ?? ''} headline={nota.headline} imageUrl={nota.thumbnailUrl} />
}

const styles = StyleSheet.create({
  band: { paddingTop: 30, paddingBottom: SPACING.xl, backgroundColor: '#000' },
  list: { marginTop: 30, marginBottom: SPACING.md },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    minWidth: 120,
    gap: SPACING.xs,
    paddingTop: SPACING.md,
    borderTopWidth: BORDER_WIDTH.thick,
    borderTopColor: colors.white,
  },
  linkText: { color: colors.kestramo, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.lg },
})
