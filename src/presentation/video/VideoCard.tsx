import { useState } from 'react'
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAudio } from '@/application/audio/useAudio'
import type { Video } from '@/domain/entities/video'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { PlayIcon } from '@/presentation/icons/playerIcons'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, IMAGE_RATIOS, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { useType } from '@/presentation/theme/useType'
import { VideoPlayer } from './VideoPlayer'

interface VideoCardProps {
  video: Video
  width: number
  style?: StyleProp<ViewStyle>
}

/** A video's picture and title; it plays over the whole screen. */
export function VideoCard({ video, width, style }: VideoCardProps) {
  const type = useType()
  /** Undefined until the player was first wanted: most cards never need one. */
  const [isOpen, setIsOpen] = useState<boolean>()
  const { title, thumbnail, published } = video
  const open = () => {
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
        style={({ pressed }) => [{ width }, style, pressed && { opacity: 0.9 }]}
      >
        <View style={styles.picture}>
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
        <MetadataInfo section="videos" context="carousel" displayDate={published} containerLines={1} />
      </Pressable>
      {isOpen !== undefined && <VideoPlayer video={video} visible={isOpen} onClose={() => setIsOpen(false)} />}
    </>
  )
}

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    aspectRatio: IMAGE_RATIOS.hero,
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
