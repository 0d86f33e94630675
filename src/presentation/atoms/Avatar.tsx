import type { ImageProps } from 'expo-image'
import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import useEffectiveDeviceSize from '@/application/layout/useEffectiveDeviceSize'
import { getResponsiveAvatarSizes } from '@/shared/utils/dimensions/layoutSizes'
import { RADIUS } from '../theme/layoutTokens'
import OptimizedImage from './OptimizedImage'

interface AvatarProps {
  source: ImageProps['source']
  size?: number
  style?: StyleProp<ViewStyle>
}

/** Half a point beyond the frame, so that no light edge shows around the picture. */
const OVERLAP = -0.5

/** An author's round picture. */
export const Avatar = memo(function Avatar({ source, size, style }: AvatarProps) {
  const { width } = useEffectiveDeviceSize()
  const diameter = size || getResponsiveAvatarSizes(width).avatarSize
  const round = { width: diameter, height: diameter, borderRadius: diameter / 2 }
  const picture = typeof source === 'string' ? { source: { uri: source }, recyclingKey: source } : { source }
  return (
    <View style={[round, styles.frame, style]}>
      <OptimizedImage
        {...picture}
        contentFit="cover"
        style={[round, { position: 'absolute', top: OVERLAP, left: OVERLAP }]}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  // A border lies around the picture, not over it.
  frame: { overflow: 'visible', boxSizing: 'content-box', borderRadius: RADIUS.full },
})
