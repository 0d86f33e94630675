import type { ReactNode } from 'react'
import { Text, type StyleProp, type TextStyle } from 'react-native'
import { colors } from '../theme/colors'
import { FONT_FAMILY, FONT_SIZE } from '../theme/layoutTokens'

interface LabelProps {
  children?: ReactNode
  color?: string
  style?: StyleProp<TextStyle>
}

export const Label = ({ children, color = colors.rojoMinuto, style }: LabelProps) => (
  <Text
    numberOfLines={1}
    ellipsizeMode="tail"
    style={[{ color, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.caption }, style]}
  >
    {children}
  </Text>
)
