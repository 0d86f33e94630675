import type { StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'

export interface PortadaVideoPlayerProps {
  url: string
  style?: StyleProp<ViewStyle>
  shouldPlay?: boolean
  accessibilityLabel?: string
  thumbnailUrl?: string
}

/** Stands in for the cover video until the app has a player: its still. */
export function PortadaVideoPlayer({ style, accessibilityLabel, thumbnailUrl }: PortadaVideoPlayerProps) {
  return (
    <View style={style} accessible accessibilityRole="image" accessibilityLabel={accessibilityLabel}>
      {!!thumbnailUrl && <OptimizedImage source={thumbnailUrl} recyclingKey={thumbnailUrl} style={{ flex: 1 }} />}
    </View>
  )
}
