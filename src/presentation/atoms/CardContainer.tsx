import type { PropsWithChildren } from 'react'
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native'
import { colors } from '../theme/colors'
import { BORDER_WIDTH } from '../theme/layoutTokens'

interface CardContainerProps
  extends
    PropsWithChildren,
    Pick<
      TouchableOpacityProps,
      'onPress' | 'accessibilityRole' | 'accessibilityLabel' | 'accessibilityHint' | 'accessible'
    > {
  style?: StyleProp<ViewStyle>
}

const WIDTH_RATIO = 0.65
const HEIGHT_RATIO = 0.45

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.white,
    borderBottomWidth: BORDER_WIDTH.hairline,
    borderBottomColor: colors.borderLine,
  },
})

export const createCardContainerStyles = (width: number, height: number) => ({
  ...styles,
  CARD_WIDTH: width * WIDTH_RATIO,
  CARD_HEIGHT: height * HEIGHT_RATIO,
})

export const { CARD_WIDTH, CARD_HEIGHT } = createCardContainerStyles(375, 812)

/** The frame of a note in a list; it can be pressed when it is given something to do. */
export function CardContainer({ children, style, onPress, ...props }: CardContainerProps) {
  if (!onPress) return <View style={[styles.card, style]}>{children}</View>
  return (
    <TouchableOpacity {...props} onPress={onPress} style={[styles.card, style]}>
      {children}
    </TouchableOpacity>
  )
}

export default styles.card
