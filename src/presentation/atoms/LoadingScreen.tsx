import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { SvgIconoTrevandal } from '../icons/SvgIconoTrevandal'
import { colors } from '../theme/colors'
import { LOADING_LAYOUT } from '../theme/layoutTokens'
import { Fading } from './Fading'
import NetworkErrorScreen from './NetworkErrorScreen'

interface LoadingScreenProps {
  backgroundColor?: string
  onGoHome?: () => void
  timeoutSeconds?: number
  onRetry?: () => void
}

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
      <Fading first={0.95} second={0.85} duration={3000} style={[styles.view, { backgroundColor }]}>
        <Fading first={0.5} second={1} duration={1400}>
          <SvgIconoTrevandal width={LOADING_LAYOUT.logoSize} height={LOADING_LAYOUT.logoSize} color={colors.white} />
        </Fading>
      </Fading>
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
