import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, IMAGE_RATIOS } from '@/presentation/theme/layoutTokens'
import { PortadaVideoPlayer } from '@/presentation/video/PortadaVideoPlayer'

interface RenderImagenPrincipalProps {
  imagenPrincipal: string
  portadaVideoUrl?: string
  pieDeFoto: string
  captionStyle?: StyleProp<TextStyle>
}

const isUsable = (address: string) => !['', 'null', 'undefined'].includes(address.trim())

/** An article's cover video or picture, in a place kept for it, with its caption. */
export function RenderImagenPrincipal({
  imagenPrincipal,
  portadaVideoUrl,
  pieDeFoto,
  captionStyle,
}: RenderImagenPrincipalProps) {
  const hasPicture = isUsable(imagenPrincipal)
  if (!portadaVideoUrl && !hasPicture) return null
  const description = pieDeFoto || 'Imagen principal del artículo'
  return (
    <View>
      {portadaVideoUrl ? (
        <PortadaVideoPlayer
          url={portadaVideoUrl}
          thumbnailUrl={hasPicture ? imagenPrincipal : undefined}
          accessibilityLabel={description}
          style={styles.picture}
        />
      ) : (
        <OptimizedImage
          source={imagenPrincipal}
          recyclingKey={imagenPrincipal}
          priority="high"
          accessible
          accessibilityLabel={description}
          style={styles.picture}
        />
      )}
      {pieDeFoto !== '' && <Text style={[styles.caption, captionStyle]}>{pieDeFoto}</Text>}
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: IMAGE_RATIOS.hero, backgroundColor: colors.grisbase },
  caption: { fontFamily: FONT_FAMILY.regular },
})
