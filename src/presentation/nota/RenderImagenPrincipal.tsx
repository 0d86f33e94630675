import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native'
import { Cover } from '@/presentation/components/Cover'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, IMAGE_RATIOS } from '@/presentation/theme/layoutTokens'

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
  return (
    <View>
      <Cover
        videoUrl={portadaVideoUrl}
        source={hasPicture ? imagenPrincipal : undefined}
        priority="high"
        accessible
        accessibilityLabel={pieDeFoto || 'Imagen principal del artículo'}
        style={styles.picture}
      />
      {pieDeFoto !== '' && <Text style={[styles.caption, captionStyle]}>{pieDeFoto}</Text>}
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: IMAGE_RATIOS.hero, backgroundColor: colors.grisbase },
  caption: { fontFamily: FONT_FAMILY.regular },
})
