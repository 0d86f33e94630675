import { Pressable, StyleSheet, View } from 'react-native'
import { colors } from '@/presentation/theme/colors'

interface MeatballButtonProps {
  size?: number
  color?: string
  onPress: () => void
}

/** Three dots that open the full player. */
export function MeatballButton({ size = 20, color = colors.white, onPress }: MeatballButtonProps) {
  const dot = { width: size * 0.2, height: size * 0.2, borderRadius: size / 10, backgroundColor: color }
  return (
    <Pressable
      role="button"
      aria-label="Abrir reproductor completo"
      accessibilityHint="Toca para abrir el reproductor de audio en pantalla completa"
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && { opacity: 0.8 }]}
    >
      {[0, 1, 2].map((key) => (
        <View key={key} style={dot} />
      ))}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    width: 36,
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    borderRadius: 18,
    backgroundColor: colors.overlayDark,
  },
})
