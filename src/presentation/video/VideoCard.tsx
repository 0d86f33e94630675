import { memo, useEffect, useEffectEvent, useState } from 'react'
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAudio } from '@/application/audio/useAudio'
import type { VideoEntry } from '@/domain/entities/video'
import { orientation } from '@/platform/orientation'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { PlayIcon } from '@/presentation/icons/playerIcons'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { useType } from '@/presentation/theme/useType'
import { VideoPlayer } from './VideoPlayer'

/** A video by whichever names its source has for it. */
type VideoCardItem = Partial<VideoEntry> & { videoId?: string; image?: string }

interface VideoCardProps {
  item?: VideoCardItem
  cardWidth?: number
  /** Of the picture. */
  cardHeight?: number
  /** The picture's are called by either name. */
  dynamicStyles?: { card?: StyleProp<ViewStyle>; image?: StyleProp<ViewStyle>; thumb?: StyleProp<ViewStyle> }
  /** Another look than that of the place. */
  variant?: string
  /** Whether it may play: one that is hardly seen takes no taps. */
  isActive?: boolean
  /** Turns the phone on its side for the video. */
  openInFullscreen?: boolean
  onOpenedFullscreen?: (item: VideoCardItem) => void
  onClosedFullscreen?: (item: VideoCardItem) => void
  /** Takes the taps in place of the player over the app. */
  onPressLegacy?: (item: VideoCardItem) => void
  showMetadata?: boolean
}

/** A video's picture and title; it plays over the whole screen. */
export const VideoCard = memo(function VideoCard({
  item,
  cardWidth = 280,
  cardHeight,
  dynamicStyles,
  variant,
  isActive = true,
  openInFullscreen = false,
  onOpenedFullscreen,
  onClosedFullscreen,
  onPressLegacy,
  showMetadata = true,
}: VideoCardProps) {
  const type = useType()
  /** Undefined until the player was first wanted: most cards never need one. */
  const [isOpen, setIsOpen] = useState<boolean>()
  if (isOpen && !isActive) setIsOpen(false)

  const isFullscreen = openInFullscreen && isOpen === true
  const tellOpened = useEffectEvent(() => item && onOpenedFullscreen?.(item))
  const tellClosed = useEffectEvent(() => item && onClosedFullscreen?.(item))
  useEffect(() => {
    if (!isFullscreen) return
    // A device that refuses shows the video as it is held.
    orientation.lock('landscape').catch(() => {})
    tellOpened()
    return () => {
      orientation.release().catch(() => {})
      tellClosed()
    }
  }, [isFullscreen])

  if (!item) return <View />
  const { title = '', published } = item
  const thumbnail = item.thumbnail || item.thumbUrl || item.image
  const open = () => {
    if (!isActive) return
    if (onPressLegacy && !openInFullscreen) return onPressLegacy(item)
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
        <View
          style={[
            styles.picture,
            dynamicStyles?.image ?? dynamicStyles?.thumb,
            { height: cardHeight ?? Math.round(cardWidth * 0.5625) },
          ]}
        >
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
        {showMetadata && (
          <MetadataInfo
            section="videos"
            context="carousel"
            variant={variant}
            displayDate={published}
            containerLines={1}
          />
        )}
      </Pressable>
      {isOpen !== undefined && (
        <VideoPlayer
          id={item.youtubeId || item.videoId || item.id || ''}
          title={title}
          visible={isOpen}
          onClose={() => setIsOpen(false)}
        />
      )}
    </>
  )
}, arePropsEqual)

const SHOWN_OF_ITEM = ['id', 'youtubeId', 'thumbnail', 'title'] as const

/** Records are made anew with each answer; what a card shows of them seldom changes. */
export function arePropsEqual({ item: before, ...props }: VideoCardProps, { item, ...next }: VideoCardProps) {
  const names = Object.keys({ ...props, ...next }) as (keyof typeof props)[]
  return (
    names.every((name) => props[name] === next[name]) &&
    Boolean(before) === Boolean(item) &&
    SHOWN_OF_ITEM.every((name) => before?.[name] === item?.[name])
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
