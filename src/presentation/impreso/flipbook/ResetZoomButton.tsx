import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { LineIcon } from '@/presentation/icons/LineIcon'
import { colors } from '@/presentation/theme/colors'
import { RADIUS } from '@/presentation/theme/layoutTokens'
import { RoundButton } from './RoundButton'

interface ResetZoomButtonProps {
  /** The page is zoomed. */
  isVisible: boolean
  onPress: () => void
}

const HIDDEN_SCALE = 0.8

/** Shows the page whole again. */
export function ResetZoomButton({ isVisible, onPress }: ResetZoomButtonProps) {
  const [opacity] = useState(() => new Animated.Value(0))
  const [scale] = useState(() => new Animated.Value(HIDDEN_SCALE))

  useEffect(() => {
    const shared = { useNativeDriver: true }
    const animation = isVisible
      ? Animated.parallel([
          Animated.timing(opacity, { toValue: 1, duration: 200, ...shared }),
          Animated.spring(scale, { toValue: 1, damping: 15, stiffness: 200, ...shared }),
        ])
      : Animated.parallel([
          Animated.timing(opacity, { toValue: 0, duration: 150, ...shared }),
          Animated.timing(scale, { toValue: HIDDEN_SCALE, duration: 150, ...shared }),
        ])
    animation.start()
    return () => animation.stop()
  }, [isVisible, opacity, scale])

  return (
    <Animated.View
      aria-hidden={!isVisible}
      pointerEvents={isVisible ? 'auto' : 'none'}
      style={{ opacity, transform: [{ scale }] }}
    >
      <RoundButton label="Restablecer zoom" radius={RADIUS.xl} disabled={!isVisible} onPress={onPress}>
        <LineIcon color={colors.white} d="M4 9V4h5M20 9V4h-5M4 15v5h5M20 15v5h-5M9 9h6v6H9z" />
      </RoundButton>
    </Animated.View>
  )
}
