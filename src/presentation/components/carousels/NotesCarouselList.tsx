import { Text, View } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import useEffectiveDeviceSize from '@/application/layout/useEffectiveDeviceSize'
import { FONT_SIZE, scaleFont } from '@/presentation/theme/layoutTokens'
import { useLook } from '@/presentation/theme/look'
import { scaleTextStyle } from '@/presentation/theme/textScale'
import { featureFlags } from '@/shared/config/featureFlags'
import { getResponsiveCollectionCardSizes } from '@/shared/utils/dimensions/layoutSizes'
import { CollectionCard } from '../cards/CollectionCard'
import { heading } from '../heading'
import { CarouselDots } from './CarouselDots'
import { CarouselTrack } from './CarouselTrack'
import { sheets } from './notesCarouselListStyles'
import { useCarousel } from './useCarousel'

export interface NotesCarouselListProps {
  data?: NotaSummary[]
  /** Shown in place of `data`. */
  originalData?: NotaSummary[]
  infinite?: boolean
  showDots?: boolean
  /** Another look than that of the place. */
  variant?: string
  header?: string
  fontSizeMultiplier?: number
  /** Screens pass these; the carousel knows its own measure and always shows its title. */
  itemWidth?: number
  showHeader?: boolean
}

/** A finger's width, as far as the next dot leaves room. */
const DOT_SLOP = { top: 17, bottom: 17, left: 8, right: 8 }

/** A title and a row of note cards to leaf through sideways. */
export function NotesCarouselList({
  data,
  originalData,
  infinite = false,
  showDots = true,
  variant,
  header,
  fontSizeMultiplier = 1,
}: NotesCarouselListProps) {
  const { width, height } = useEffectiveDeviceSize()
  const { cardW, cardH, gapPx } = getResponsiveCollectionCardSizes(width, height)
  const notes = originalData ?? data ?? []
  const carousel = useCarousel({
    count: notes.length,
    pitch: cardW + 2 * gapPx,
    endless: infinite,
    peeking: 1,
    resetOn: originalData ?? data,
  })
  const styles = sheets.in(useLook(variant))
  if (!notes.length) return null

  const spoken = featureFlags.ENABLE_ACCESSIBILITY_FEATURES
  const named = header || 'Sin título'
  const count = notes.length

  return (
    <View
      {...(spoken && { 'aria-label': `Carrusel de artículos: ${named}, ${count} artículos disponibles` })}
      role="group"
    >
      <Text
        {...heading(2)}
        style={scaleTextStyle({ ...styles.title, fontSize: scaleFont(FONT_SIZE.xxl, width) }, fontSizeMultiplier)}
        {...(spoken && { 'aria-label': header ? `Sección: ${header}` : 'Sección de artículos' })}
      >
        {header}
      </Text>
      <View style={styles.wrapper}>
        <CarouselTrack
          carousel={carousel}
          keyOf={(position) => notes[position]!.id}
          {...(spoken && {
            accessibilityLabel: `Lista horizontal de artículos: ${named}`,
            accessibilityHint: 'Desliza horizontalmente para ver más artículos',
          })}
          renderItem={(position) => (
            <CollectionCard
              note={notes[position]!}
              variant={variant}
              cardWidth={cardW}
              cardHeight={cardH}
              fontSizeMultiplier={fontSizeMultiplier}
              style={{ marginHorizontal: gapPx }}
              {...(spoken && {
                accessibilityLabel: `Artículo ${position + 1} de ${count}: ${notes[position]!.headline || 'Sin título'}`,
                accessibilityHint: 'Doble toque para leer el artículo completo',
              })}
            />
          )}
        />
        {showDots && (
          <CarouselDots
            count={count}
            active={carousel.position}
            onPress={carousel.scrollTo}
            labelOf={(position) => `Ir al artículo ${position + 1}`}
            hint="Doble toque para ir a este artículo"
            accessibilityLabel={`Indicadores de posición, artículo ${carousel.position + 1} de ${count} seleccionado`}
            hitSlop={DOT_SLOP}
            styles={styles}
          />
        )}
      </View>
    </View>
  )
}

export default NotesCarouselList
