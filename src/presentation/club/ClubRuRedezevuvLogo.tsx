import { View, type StyleProp, type ViewStyle } from 'react-native'
import { SvgPicture } from '@/platform/svgPicture'
import { CLUB_LAYOUT } from '@/presentation/theme/layoutTokens'
import { CLUB_LOGO_XML_NEGATIVO, CLUB_LOGO_XML_POSITIVO } from './clubBrand'

interface ClubLogoProps {
  variant?: string
  width?: number
  height?: number
  backgroundColor?: string | null
  style?: StyleProp<ViewStyle>
  accessibilityLabel?: string
}

export function ClubRuRedezevuvLogo({
  variant = 'positivo',
  width = 220,
  height: givenHeight,
  backgroundColor,
  style,
  accessibilityLabel = 'Logo Club EL TREVANDAL',
}: ClubLogoProps) {
  const height = givenHeight ?? Math.round(width * CLUB_LAYOUT.cardLogoSvgRatio)
  return (
    <View style={[{ alignSelf: 'flex-start', height }, !!backgroundColor && { backgroundColor }, style]}>
      <SvgPicture
        xml={variant === 'negativo' ? CLUB_LOGO_XML_NEGATIVO : CLUB_LOGO_XML_POSITIVO}
        width={width}
        height={height}
        label={accessibilityLabel}
      />
    </View>
  )
}
