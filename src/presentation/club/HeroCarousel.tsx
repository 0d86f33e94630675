import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { openUrl } from '@/platform/openUrl'
import type { ClubHeroCarouselItem } from '@/domain/entities/club'
import { buildClubImageUrl, getClubImageBase } from '@/infrastructure/api/clubApiService'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { isTablet } from '@/presentation/theme/breakpoints'
import { colors } from '@/presentation/theme/colors'
import { CLUB_LAYOUT, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { log } from '@/shared/lib/log'
import { PagingButton } from './PagingButton'
import { usePaging } from './usePaging'

const FOR_EVERYBODY = ['', 'public', 'private']

export const visibleSlides = (slides: ClubHeroCarouselItem[]) =>
  slides.filter(({ audience_type }) => FOR_EVERYBODY.includes(audience_type))

function open(url: string) {
  const address = url.startsWith('http') ? url : getClubImageBase() + url
  openUrl.open(address).catch((error: unknown) => log.error('[Club] Cannot open carousel URL', { address, error }))
}

/** What the club wants to be seen first. */
export function HeroCarousel({ slides }: { slides: ClubHeroCarouselItem[] }) {
  const { width } = useWindowDimensions()
  const slideWidth = width - 2 * SPACING.lg
  const step = slideWidth + SPACING.md
  const paging = usePaging(step, slideWidth / 2)
  if (!slides.length) return null
  return (
    <View>
      <ScrollView {...paging.listProps} contentContainerStyle={styles.row}>
        {slides.map(({ id, url, desktop_image, mobile_image }) => {
          const [wide, narrow] = [desktop_image.image_path, mobile_image.image_path]
          const picture = buildClubImageUrl(isTablet(width) ? wide || narrow : narrow || wide)
          return (
            <Pressable
              key={`carousel-${id}`}
              role={url ? 'link' : undefined}
              aria-label={url ? 'Ver promoción del club' : undefined}
              disabled={!url}
              onPress={() => open(url)}
              style={({ pressed }) => [
                styles.slide,
                { width: slideWidth },
                pressed && { opacity: CLUB_LAYOUT.cardActiveOpacity },
              ]}
            >
              {picture && (
                <OptimizedImage
                  source={picture}
                  recyclingKey={picture}
                  contentFit="contain"
                  style={StyleSheet.absoluteFill}
                />
              )}
            </Pressable>
          )
        })}
      </ScrollView>
      {slides.length > 1 && !paging.isAtStart && (
        <PagingButton to="previous" label="Ítem anterior" onPress={paging.movePrevious} />
      )}
      {slides.length > 1 && !paging.isAtEnd && (
        <PagingButton to="next" label="Ítem siguiente" onPress={paging.moveNext} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { gap: SPACING.md, paddingHorizontal: SPACING.lg, paddingVertical: 6 },
  slide: {
    height: CLUB_LAYOUT.heroCardHeight,
    overflow: 'hidden',
    borderRadius: RADIUS.lg,
    backgroundColor: colors.gris05,
  },
})
