import { Pressable, StyleSheet } from 'react-native'
import { SlideArrowIcon } from '@/presentation/icons/SlideArrowIcon'
import { colors } from '@/presentation/theme/colors'

interface PagingButtonProps {
  to: 'previous' | 'next'
  label: string
  onPress: () => void
}

/** Stands over the edge of a row that goes on there. */
export const PagingButton = ({ to, label, onPress }: PagingButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    hitSlop={8}
    onPress={onPress}
    style={({ pressed }) => [
      styles.button,
      to === 'previous' ? { left: 4 } : { right: 4 },
      pressed && { opacity: 0.7 },
    ]}
  >
    <SlideArrowIcon to={to} />
  </Pressable>
)

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: '50%',
    width: 40,
    height: 40,
    marginTop: -20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.blanco80,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
})
