import { ActivityIndicator, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { useImageRatio } from '@/presentation/components/useImageRatio'
import { colors } from '@/presentation/theme/colors'
import type { RenderBloquesStyles } from './renderBloquesStyles'

interface RenderBodyImagenProps {
  imageUrl: string
  caption: string
  styles: RenderBloquesStyles
}

const LOADING_HEIGHT = 200
const UNKNOWN_HEIGHT = 300

/** A picture of the body with its caption. Its height follows from the picture, once that is there. */
export function RenderBodyImagen({ imageUrl, caption, styles }: RenderBodyImagenProps) {
  const { width } = useWindowDimensions()
  const { ratio, isSettled, ...events } = useImageRatio(imageUrl)
  const settledHeight = ratio ? width / ratio : UNKNOWN_HEIGHT

  return (
    <View style={styles.imagen}>
      <View style={{ height: isSettled ? settledHeight : LOADING_HEIGHT }}>
        {!isSettled && <ActivityIndicator size="small" color={colors.gris55} style={StyleSheet.absoluteFill} />}
        <OptimizedImage
          {...events}
          source={imageUrl}
          recyclingKey={imageUrl}
          accessible={Boolean(caption)}
          accessibilityLabel={caption}
          style={StyleSheet.absoluteFill}
        />
      </View>
      {caption !== '' && <Text style={styles.caption}>{caption}</Text>}
    </View>
  )
}
