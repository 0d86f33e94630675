import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Repeating } from '@/platform/animation'
import type { Step } from '@/platform/animation/types'
import { SvgIconoTrevandal } from '../icons/SvgIconoTrevandal'
import { colors } from '../theme/colors'
import { LOADING_LAYOUT } from '../theme/layoutTokens'
import NetworkErrorScreen from './NetworkErrorScreen'

interface LoadingScreenProps {
  backgroundColor?: string
  onGoHome?: () => void
  timeoutSeconds?: number
  onRetry?: () => void
}

const breathing = (low: number, high: number, ms: number): Step[] => [
  [low, ms],
  [high, ms],
]

const doNothing = () => {}

/** The newspaper's mark, breathing while content loads; after the time limit, a way back to the front page. */
export default function LoadingScreen({
  backgroundColor = colors.azulTrevandal,
  onGoHome = doNothing,
  timeoutSeconds = 10,
}: LoadingScreenProps) {
  const [timedOut, setTimedOut] = useState(false)

  useEffect(() => {
    const timer = setTimeout(() => setTimedOut(true), timeoutSeconds * 1000)
    return () => clearTimeout(timer)
  }, [timeoutSeconds])

  if (!timedOut) {
    return (
      <Repeating
        property="opacity"
        from={0.95}
        steps={breathing(0.85, 0.95, 3000)}
        style={[styles.view, { backgroundColor }]}
      >
        <Repeating property="opacity" from={1} steps={breathing(0.5, 1, 1400)}>
          <SvgIconoTrevandal width={LOADING_LAYOUT.logoSize} height={LOADING_LAYOUT.logoSize} color={colors.white} />
        </Repeating>
      </Repeating>
    )
  }
  return (
    <NetworkErrorScreen
      title="Tiempo de carga muy largo"
      subtitle="La aplicación está tardando más de lo esperado en cargar. Esto podría deberse a una conexión lenta o problemas con el servidor."
      showRetryButton={false}
      onRetry={doNothing}
      showNavigationButtons
      onGoHome={onGoHome}
    />
  )
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
