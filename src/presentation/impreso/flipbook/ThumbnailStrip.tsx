import { memo, useEffect, useRef } from 'react'
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions } from 'react-native'
import type { FlipbookViewItem } from '@/domain/entities/flipbook'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { colors } from '@/presentation/theme/colors'
import { FLIPBOOK_LAYOUT, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { RoundButton } from './RoundButton'

const { thumbnailWidth: THUMBNAIL_WIDTH, thumbnailHeight: THUMBNAIL_HEIGHT } = FLIPBOOK_LAYOUT
const THUMBNAIL_MARGIN = SPACING.xxs
const END_SPACE = SPACING.md

type CachePolicy = React.ComponentProps<typeof OptimizedImage>['cachePolicy']

interface ThumbnailStripProps {
  pages: FlipbookViewItem[]
  currentPage: number
  onThumbnailPress: (index: number) => void
  isExpanded: boolean
  onCollapse: () => void
  imageCachePolicy?: CachePolicy
}

const widthOf = ({ isDoubleCombined }: FlipbookViewItem) => THUMBNAIL_WIDTH * (isDoubleCombined ? 2 : 1)

/** How far the strip scrolls to have a thumbnail in the middle of the window. */
export function offsetOf(pages: FlipbookViewItem[], index: number, windowWidth: number) {
  const before = pages
    .slice(0, index)
    .reduce<number>((sum, page) => sum + widthOf(page) + 2 * THUMBNAIL_MARGIN, END_SPACE)
  return Math.max(0, before + THUMBNAIL_MARGIN + widthOf(pages[index]!) / 2 - windowWidth / 2)
}

/** All pages in small, the open one framed. */
export const ThumbnailStrip = memo(function ThumbnailStrip({
  pages,
  currentPage,
  onThumbnailPress,
  isExpanded,
  onCollapse,
  imageCachePolicy = 'disk',
}: ThumbnailStripProps) {
  const { width } = useWindowDimensions()
  const strip = useRef<ScrollView>(null)

  const x = pages[currentPage] ? offsetOf(pages, currentPage, width) : 0
  useEffect(() => strip.current?.scrollTo({ x, animated: true }), [x, isExpanded])

  if (!isExpanded || !pages.length) return null
  return (
    <>
      <RoundButton label="Ocultar miniaturas" sign="×" onPress={onCollapse} style={styles.collapse} />
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.content}
      >
        {pages.map((page, index) => (
          <Thumbnail
            key={`thumb-${page.id}-${index}`}
            page={page}
            index={index}
            isOpen={index === currentPage}
            onPress={onThumbnailPress}
            imageCachePolicy={imageCachePolicy}
          />
        ))}
      </ScrollView>
    </>
  )
})

interface ThumbnailProps {
  page: FlipbookViewItem
  index: number
  isOpen: boolean
  onPress: (index: number) => void
  imageCachePolicy: CachePolicy
}

const Thumbnail = memo(function Thumbnail({ page, index, isOpen, onPress, imageCachePolicy }: ThumbnailProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`Ir a página ${index + 1}`}
      aria-selected={isOpen}
      activeOpacity={FLIPBOOK_LAYOUT.buttonActiveOpacity}
      onPress={() => onPress(index)}
      style={[styles.thumbnail, { width: widthOf(page) }, isOpen && { borderColor: colors.azulPrincipal }]}
    >
      {addressesOf(page).map((address) => (
        <OptimizedImage
          key={address}
          source={address}
          cachePolicy={imageCachePolicy}
          transition={FLIPBOOK_LAYOUT.thumbnailTransitionMs}
          style={styles.picture}
        />
      ))}
    </TouchableOpacity>
  )
})

/** Of a right half only the full picture's address is known. The thumbnail lies beside it. */
const addressesOf = ({ urlt, urlRight, isDoubleCombined }: FlipbookViewItem) =>
  isDoubleCombined && urlRight ? [urlt, urlRight.replace('/pages/', '/thumbs/')] : [urlt]

const styles = StyleSheet.create({
  collapse: { alignSelf: 'flex-end', marginRight: SPACING.md, marginBottom: SPACING.xxs },
  strip: { flexGrow: 0, height: THUMBNAIL_HEIGHT + 2 * SPACING.xs, backgroundColor: colors.overlayDark70 },
  content: { paddingHorizontal: END_SPACE, paddingVertical: SPACING.xs },
  thumbnail: {
    flexDirection: 'row',
    height: THUMBNAIL_HEIGHT,
    marginHorizontal: THUMBNAIL_MARGIN,
    borderWidth: 2,
    borderColor: colors.transparent,
    borderRadius: RADIUS.sm,
    overflow: 'hidden',
    backgroundColor: colors.gris20,
  },
  picture: { flex: 1 },
})
