import { memo, useState } from 'react'
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAudio } from '@/application/audio/useAudio'
import type { VideoEntry } from '@/domain/entities/video'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { PlayIcon } from '@/presentation/icons/playerIcons'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { useType } from '@/presentation/theme/useType'
import { VideoPlayer } from './VideoPlayer'

interface VideoCardProps {
  item: VideoEntry
  cardWidth?: number
  /** Of the picture. */
  cardHeight?: number
  dynamicStyles?: { card?: StyleProp<ViewStyle> }
  /** Another look than that of the place. */
  variant?: string
  /** Whether it may play: one that is hardly seen takes no taps. */
  isActive?: boolean
}

/** A video's picture and title; it plays over the whole screen. */
export const VideoCard = memo(function VideoCard({
  item,
  cardWidth = 280,
  cardHeight,
  dynamicStyles,
  variant,
  isActive = true,
}: VideoCardProps) {
  const type = useType()
  /** Undefined until the player was first wanted: most cards never need one. */
  const [isOpen, setIsOpen] = useState<boolean>()
  if (isOpen && !isActive) setIsOpen(false)
  const { title, thumbnail, published } = item
  const open = () => {
    if (!isActive) return
    // Two voices at once would drown each other.
    useAudio.getState().pause()
    setIsOpen(true)
  }
  return (
    <>
      <Pressable
        role="button"
        aria-label={`Ver video: ${title}`}
        onPress={open}
        style={({ pressed }) => [dynamicStyles?.card, { width: cardWidth }, pressed && { opacity: 0.9 }]}
      >
        <View style={[styles.picture, { height: cardHeight ?? Math.round(cardWidth * 0.5625) }]}>
          <OptimizedImage source={thumbnail || undefined} recyclingKey={thumbnail} style={StyleSheet.absoluteFill} />
          <View style={styles.badge}>
            <PlayIcon color={colors.white} />
          </View>
        </View>
        {!!title && (
          <Text numberOfLines={3} style={[styles.title, type(FONT_SIZE.lg)]}>
            {title}
          </Text>
        )}
        <MetadataInfo
          section="videos"
          context="carousel"
          variant={variant}
          displayDate={published}
          containerLines={1}
        />
      </Pressable>
      {isOpen !== undefined && <VideoPlayer item={item} visible={isOpen} onClose={() => setIsOpen(false)} />}
    </>
  )
}, arePropsEqual)

/** Records are made anew with each answer; what a card shows of them seldom changes. */
export function arePropsEqual({ item: before, ...props }: VideoCardProps, { item, ...next }: VideoCardProps) {
  return (
    (['cardWidth', 'cardHeight', 'dynamicStyles', 'variant', 'isActive'] as const).every(
      (name) => props[name] === next[name],
    ) && (['id', 'youtubeId', 'thumbnail', 'title'] as const).every((name) => before[name] === item[name])
  )
}

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.sm,
    overflow: 'hidden',
    backgroundColor: colors.gris90,
  },
  badge: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: colors.overlayDark70,
  },
  title: { marginTop: SPACING.xs, fontFamily: FONT_FAMILY.bold, color: colors.black },
})
