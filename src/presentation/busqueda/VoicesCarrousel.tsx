import { Text, View } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import useEffectiveDeviceSize from '@/application/layout/useEffectiveDeviceSize'
import { createTitleStyles } from '@/presentation/theme/titleStyles'
import { getResponsiveVoicesCardSizes } from '@/shared/utils/dimensions/layoutSizes'
import { NotaLink } from '../components/cards/NotaLink'
import { OpinionCarrouselCard } from '../components/cards/OpinionCarrouselCard'
import { heading } from '../components/heading'
import { CarouselTrack } from '../components/carousels/CarouselTrack'
import { useCarousel } from '../components/carousels/useCarousel'
import { createVoicesCarrouselStyles } from './voicesCarrouselStyles'

export interface VoicesCarrouselProps {
  data?: NotaSummary[]
  header?: string
  showHeader?: boolean
  /** Screens pass these; the carousel has one form. */
  itemWidth?: number
  infinite?: boolean
  showDots?: boolean
}

const SHOWN = 3

/** The day's first opinion pieces, one at a time. */
export function VoicesCarrousel({ data = [], header = 'Las voces de hoy', showHeader = true }: VoicesCarrouselProps) {
  const size = useEffectiveDeviceSize()
  const width = size.width || 360
  const { fullScreenCardWidth, avatarSize } = getResponsiveVoicesCardSizes(width, size.height || 640)
  const styles = createVoicesCarrouselStyles(fullScreenCardWidth)
  const notes = data.slice(0, SHOWN)
  const carousel = useCarousel({ count: notes.length, pitch: fullScreenCardWidth, endless: false, peeking: SHOWN })
  if (!notes.length) return null

  return (
    <View>
      {showHeader && (
        <Text {...heading(2)} style={createTitleStyles(width).sectionTitle}>
          {header}
        </Text>
      )}
      <CarouselTrack
        carousel={carousel}
        sideSpace={(width - fullScreenCardWidth) / 2}
        keyOf={(position) => notes[position]!.id}
        renderItem={(position) => {
          const nota = notes[position]!
          return (
            <NotaLink
              screen="NoteOpinionScreen"
              params={{ id: nota.id }}
              url={nota.url}
              style={({ pressed }) => [styles.item, pressed && styles.pressed]}
            >
              <OpinionCarrouselCard
                author={nota.credits[0] ?? 'Autor desconocido'}
                avatarSrc={{ uri: nota.avatarUrl }}
                title={nota.headline}
                opinionColumna={nota.opinionColumna}
                avatarSize={avatarSize}
                style={styles.card}
              />
            </NotaLink>
          )
        }}
      />
    </View>
  )
}

export default VoicesCarrousel
