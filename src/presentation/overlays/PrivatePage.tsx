import { useEffect, useRef, useState } from 'react'
import { ActivityIndicator, Text, useWindowDimensions, View } from 'react-native'
import { WebView } from '@/platform/webView'
import { colors } from '@/presentation/theme/colors'
import { SPACING } from '@/presentation/theme/layoutTokens'
import { log } from '@/shared/lib/log'
import { askToLeave } from './askToLeave'
import { createExperienceComponentStyles } from './experienceComponentStyles'
import { PRIVACY_CONFIGURED, PRIVACY_SCRIPT } from './privacyScript'
import { addressOf, BrowserButton, FailedPage, type WebPageProps } from './WebPage'

const USER_AGENT = 'RuRedezevuvApp/1.0 (Privacy-Focused)'
const REVEAL_AFTER_SCRIPT_MS = 500
const REVEAL_AFTER_LOAD_MS = 1500

/** A page that is seen only once its trackers and consent questions are out of the way. */
export function PrivatePage({ source, goBackRef, onLeave }: WebPageProps) {
  const { width, height } = useWindowDimensions()
  const styles = createExperienceComponentStyles(width, height)
  const [phase, setPhase] = useState<'loading' | 'revealed' | 'failed'>('loading')
  const timers = useRef<ReturnType<typeof setTimeout>[]>([])

  // A page is shown only once its own script has run: what an earlier page set going must not reveal it.
  const enter = (next: typeof phase) => {
    timers.current.splice(0).forEach(clearTimeout)
    setPhase(next)
  }
  const revealIn = (delay: number) => {
    // A page that failed also ends its loading.
    const reveal = () => setPhase((now) => (now === 'failed' ? now : 'revealed'))
    timers.current.push(setTimeout(reveal, delay))
  }
  useEffect(() => {
    const pending = timers.current
    return () => pending.forEach(clearTimeout)
  }, [])

  const fail = ({ nativeEvent }: { nativeEvent: object }) => {
    log.warn('[GenericWebViewComponent] WebView renderer terminated', addressOf(source), nativeEvent)
    enter('failed')
  }

  if (phase === 'failed') return <FailedPage source={source} onLeave={onLeave} onRetry={() => enter('loading')} />
  return (
    <>
      <View style={[styles.webView, { opacity: phase === 'revealed' ? 1 : 0 }]}>
        <WebView
          source={source}
          goBackRef={goBackRef}
          probe={addressOf(source)}
          onOutsideLink={askToLeave}
          style={styles.webView}
          userAgent={USER_AGENT}
          thirdPartyCookiesEnabled={false}
          sharedCookiesEnabled={false}
          mixedContentMode="compatibility"
          mediaPlaybackRequiresUserAction
          allowsInlineMediaPlayback
          scalesPageToFit
          automaticallyAdjustContentInsets
          injectedJavaScript={PRIVACY_SCRIPT}
          onLoadStart={() => enter('loading')}
          onLoadEnd={() => revealIn(REVEAL_AFTER_LOAD_MS)}
          onMessage={({ nativeEvent }) => {
            if (nativeEvent.data === PRIVACY_CONFIGURED) revealIn(REVEAL_AFTER_SCRIPT_MS)
          }}
          onError={fail}
          onRenderProcessGone={fail}
          onContentProcessDidTerminate={fail}
        />
      </View>
      {phase === 'loading' && (
        <View style={styles.loadingOverlay}>
          <ActivityIndicator size="large" color={colors.azulLink} style={{ marginBottom: SPACING.lg }} />
          <Text style={styles.loadingText}>Configurando privacidad...</Text>
          <Text style={styles.loadingSubtext}>Bloqueando rastreadores y cookies</Text>
          <View style={styles.slowLoadingSection}>
            <Text style={styles.slowLoadingText}>¿Carga lenta?</Text>
            <BrowserButton source={source} onLeave={onLeave} />
          </View>
        </View>
      )}
    </>
  )
}
