/*
 * Shows the large cards that open a page, with arrows and dots on top of them. useCarousel holds
 * the position; the track, the arrows, the swipes over the arrows and the dots all read from it or
 * move it through scrollBy, so none keeps a position of its own. HeroSlide accepts two shapes of
 * data and brings them to one set of card props.
 */
import { useRef } from 'react'
import { Pressable, useWindowDimensions, View, type GestureResponderEvent } from 'react-native'
import type { CarouselItem } from '@/domain/entities/carouselItem'
import type { NotaSummary } from '@/domain/entities/nota'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { getNoteTargetScreen } from '@/presentation/navigation/noteTarget'
import { SlideArrowIcon } from '@/presentation/icons/SlideArrowIcon'
import { colors } from '@/presentation/theme/colors'
import { useLook } from '@/presentation/theme/look'
import { CardLarge } from '../cards/CardLarge'
import { useNotaLink } from '../cards/useNotaLink'
import { createCarouselCircularStyles } from './carouselCircularStyles'
import { CarouselTrack } from './CarouselTrack'
import { restBetweenEnds } from './endlessList'
import { useCarousel } from './useCarousel'

/** A plain note may stand in for a slide. */
type Slide = CarouselItem | NotaSummary

export interface CarouselCircularProps {
  data?: Slide[]
  /**
   * Dots also need a second note to appear; they take no touches, so a swipe across them reaches
   * the row.
   */
  showDots?: boolean
  /** Another look than that of the place. */
  variant?: string
}

/** The opening of a page: one large card at a time, without an end to either side. */
export function CarouselCircular({ data = [], showDots = true, variant }: CarouselCircularProps) {
  const { width, height } = useWindowDimensions()
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  const styles = createCarouselCircularStyles(width, height, multiplier)
  // The pitch is the whole window width, so one entry fills the screen and scrollBy(1) moves by
  // exactly one card.
  const carousel = useCarousel({ count: data.length, pitch: width, restingPlace: restBetweenEnds })
  const swipe = useSwipe(carousel.scrollBy)
  const look = useLook(variant)
  // Stands after the hooks, because React needs the same hooks in each render, also when a filled
  // list becomes empty.
  if (!data.length) return null

  const hasMore = data.length > 1
  return (
    <View style={[styles.frame, { backgroundColor: look.fade[1] }]}>
      <CarouselTrack
        carousel={carousel}
        onePerFling
        style={styles.list}
        keyOf={(position) => data[position]!.id}
        renderItem={(position) => (
          <HeroSlide
            slide={data[position]!}
            position={position}
            count={data.length}
            isActive={position === carousel.position}
            contentRestriction={look.name === 'kestramo' ? 'restringido' : 'libre'}
          />
        )}
      />
      {hasMore && (
        <>
          <Pressable
            {...swipe}
            role="button"
            aria-label="Anterior artículo"
            onPress={() => carousel.scrollBy(-1)}
            style={({ pressed }) => [styles.arrow, styles.previous, pressed && styles.pressed]}
          >
            <SlideArrowIcon to="previous" />
          </Pressable>
          <Pressable
            {...swipe}
            role="button"
            aria-label="Siguiente artículo"
            onPress={() => carousel.scrollBy(1)}
            style={({ pressed }) => [styles.arrow, styles.next, pressed && styles.pressed]}
          >
            <SlideArrowIcon to="next" />
          </Pressable>
        </>
      )}
      {showDots && hasMore && (
        <View style={styles.dots} pointerEvents="none">
          {data.map(({ id }, position) => (
            <View key={id} style={[styles.dot, position === carousel.position && styles.activeDot]} />
          ))}
        </View>
      )}
    </View>
  )
}

export default CarouselCircular

/** Further than a press may stray. */
const SWIPE_LENGTH = 48

/**
 * On touch end the lifted finger is found in changedTouches and no longer in touches, so both ends
 * of the swipe are read from here.
 */
const placeOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.changedTouches[0]?.pageX ?? 0

/** The arrows lie beside the row, so it does not feel a finger that sets out from them. */
function useSwipe(scrollBy: (notes: number) => void) {
  // A ref, since the start has to outlive a render between touch and release but should not cause
  // one.
  const from = useRef(0)
  return {
    // Otherwise the sidebar would take a swipe that sets out near the edge.
    cancelable: false,
    onTouchStart: (event: GestureResponderEvent) => {
      from.current = placeOf(event)
    },
    onTouchEnd: (event: GestureResponderEvent) => {
      // From 300 to 240 the way is -60: longer than 48 and to the left, so the next note comes.
      // From 240 to 300 the previous one comes, and exactly 48 moves nothing.
      const way = placeOf(event) - from.current
      if (Math.abs(way) > SWIPE_LENGTH) scrollBy(way < 0 ? 1 : -1)
    },
  }
}

interface HeroSlideProps {
  slide: Slide
  /**
   * The note's place counted from 0, not the entry in the row, so each repeated copy gets the same
   * label: position 1 of 3 is spoken as "Artículo 2 de 3". The author is left out at 0 for the
   * same reason in every copy.
   */
  position: number
  count: number
  /**
   * Only starts and stops the video; a slide that is drawn beside the active one keeps its picture
   * without playing.
   */
  isActive: boolean
  /** Of the page, whatever the notes' own. */
  contentRestriction: 'libre' | 'restringido'
}

function HeroSlide({ slide, position, count, isActive, contentRestriction }: HeroSlideProps) {
  const { id, section, displayDate, credits, portadaVideoUrl, url } = slide
  // The presence of the key decides, not its value: a slide with an undefined image still counts
  // as a CarouselItem. A field called image on NotaSummary would send plain notes down the wrong
  // branch, without title or subtitle.
  const { title, subtitle, image } = 'image' in slide ? slide : fromNota(slide)
  // The id goes on whole, unlike in the list cards, which cut it with noteIdOf. Ids made unique by
  // an ending would open the wrong article from here.
  const link = useNotaLink({
    screen: getNoteTargetScreen({ section }),
    params: { id, source: 'CarouselCircular' },
    url,
  })
  return (
    <CardLarge
      {...link}
      title={title}
      subtitle={subtitle}
      imageSource={image}
      portadaVideoUrl={portadaVideoUrl}
      shouldPlayVideo={isActive}
      displayDate={displayDate}
      // The opening note stands for the whole newspaper.
      credits={position === 0 ? [] : credits}
      section={section}
      relojColorOverride={colors.white}
      contentRestriction={contentRestriction}
      accessibilityLabel={`Artículo ${position + 1} de ${count}: ${title}`}
    />
  )
}

/**
 * May stand below its use because it is called only while rendering, when the module has already
 * run to its end.
 */
const fromNota = ({ headline, subheadline, fullSizeUrl }: NotaSummary) => ({
  title: headline,
  subtitle: subheadline,
  image: { uri: fullSizeUrl },
})
