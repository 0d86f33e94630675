import { View } from 'react-native'
import type { CarouselItem } from '@/domain/entities/carouselItem'
import { useParentDimensionCalculator } from '@/application/layout/useDimensionsManager'
import useEffectiveDeviceSize from '@/application/layout/useEffectiveDeviceSize'
import { useHaptics } from '@/application/common/useHaptics'
import { getNoteTargetScreen } from '@/presentation/navigation/noteTarget'
import { getResponsiveCarouselSizes } from '@/shared/utils/dimensions/layoutSizes'
import { CardLargeCartones } from './CardLargeCartones'
import { noteIdOf, useNotaLink } from '@/presentation/components/cards/useNotaLink'
import { createCarouselCartonesHomeStyles } from './carouselCartonesStyles'
import { CarouselDots } from '@/presentation/components/carousels/CarouselDots'
import { CarouselTrack } from '@/presentation/components/carousels/CarouselTrack'
import { useCarousel } from '@/presentation/components/carousels/useCarousel'

export interface CarouselCircularCartonesProps {
  data?: CarouselItem[]
  showDots?: boolean
}

/** The latest cartoons, without an end to either side. */
export function CarouselCircularCartones({ data = [], showDots = true }: CarouselCircularCartonesProps) {
  const { width } = useEffectiveDeviceSize()
  const { snap, sidePad } = getResponsiveCarouselSizes(width)
  const dimensions = useParentDimensionCalculator()
  const styles = createCarouselCartonesHomeStyles(width)
  const haptics = useHaptics()
  const carousel = useCarousel({
    count: data.length,
    pitch: snap,
    peeking: sidePad > 0 ? 1 : 0,
    onMove: () => void haptics.navigation(),
  })
  if (!data.length) return null
  return (
    <View>
      <CarouselTrack
        carousel={carousel}
        onePerFling
        sideSpace={sidePad}
        keyOf={(position) => data[position]!.id}
        renderItem={(position) => (
          <View style={styles.slide}>
            <CartonSlide item={data[position]!} dimensions={dimensions} cardWidth={styles.slide.width} />
          </View>
        )}
      />
      {showDots && (
        <CarouselDots
          count={data.length}
          active={carousel.position}
          onPress={carousel.jumpTo}
          labelOf={(position) => `Ir al cartón ${position + 1}: ${data[position]!.title}`}
          hitSlop={DOT_SLOP}
          styles={styles}
        />
      )}
    </View>
  )
}

export default CarouselCircularCartones

/** A finger's height; sideways the next dot begins. */
const DOT_SLOP = { top: 16, bottom: 16, left: 5, right: 5 }

interface CartonSlideProps {
  item: CarouselItem
  dimensions: ReturnType<typeof useParentDimensionCalculator>
  cardWidth: number
}

function CartonSlide({ item, dimensions, cardWidth }: CartonSlideProps) {
  const { id, title, subtitle, image, displayDate, credits, section, url } = item
  const link = useNotaLink({
    screen: getNoteTargetScreen({ section }),
    params: { id: noteIdOf(id), source: 'CarouselCircularCartones' },
    url,
  })
  return (
    <CardLargeCartones
      {...link}
      title={title}
      subtitle={subtitle}
      imageSource={image}
      displayDate={displayDate}
      credits={credits}
      section={section}
      calculatedDimensions={dimensions}
      cardWidth={cardWidth}
    />
  )
}
