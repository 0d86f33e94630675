import { StatusBar } from 'expo-status-bar'
import { useEffect, useRef, useState } from 'react'
import { ActivityIndicator, Modal, Pressable, Text, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import Svg, { Path } from 'react-native-svg'
import { openUrl } from '@/platform/openUrl'
import { WebView } from '@/platform/webView'
import { colors } from '@/presentation/theme/colors'
import { SPACING } from '@/presentation/theme/layoutTokens'
import { log } from '@/shared/lib/log'
import { createExperienceComponentStyles } from './experienceComponentStyles'
import { PRIVACY_CONFIGURED, PRIVACY_SCRIPT } from './privacyScript'
import { siteLookOf } from './siteLook'

const USER_AGENT = 'RuRedezevuvApp/1.0 (Privacy-Focused)'
const REVEAL_AFTER_SCRIPT_MS = 500
const REVEAL_AFTER_LOAD_MS = 1500

interface PageProps {
  url: string
  onClose: () => void
}

/** A web page over the whole app. The system's back key leaves it open, since the reader may want to go back in it. */
export function PrivateWebModal({ visible, ...page }: PageProps & { visible: boolean }) {
  return (
    <Modal visible={visible} animationType="slide" statusBarTranslucent navigationBarTranslucent>
      <StatusBar style="light" />
      <PrivatePage {...page} />
    </Modal>
  )
}

function PrivatePage({ url, onClose }: PageProps) {
  const { width, height } = useWindowDimensions()
  const insets = useSafeAreaInsets()
  const styles = createExperienceComponentStyles(width, height)
  const site = siteLookOf(url)
  const [phase, setPhase] = useState<'loading' | 'revealed' | 'failed'>('loading')
  const timers = useRef<ReturnType<typeof setTimeout>[]>([])

  // A page is shown only once its own script has run: what an earlier page set going must not reveal it.
  const enter = (next: typeof phase) => {
    timers.current.splice(0).forEach(clearTimeout)
    setPhase(next)
  }
  const revealIn = (delay: number) => {
    timers.current.push(setTimeout(() => enter('revealed'), delay))
  }
  useEffect(() => {
    const pending = timers.current
    return () => pending.forEach(clearTimeout)
  }, [])

  const handleLostProcess = ({ nativeEvent }: { nativeEvent: object }) => {
    log.warn('[GenericWebViewComponent] WebView renderer terminated', url, nativeEvent)
    enter('failed')
  }
  const openInBrowser = () => {
    onClose()
    openUrl
      .open(url)
      .catch((error: unknown) => log.warn('[GenericWebViewComponent] No se pudo abrir la URL en navegador', error))
  }

  const browserButton = (
    <Pressable accessibilityRole="button" onPress={openInBrowser} style={styles.openBrowserButton}>
      <Text style={styles.openBrowserButtonText}>Abrir en navegador</Text>
    </Pressable>
  )
  const buttonInk = site.hasLightButton ? colors.black : colors.white

  return (
    <View style={[styles.webViewContainer, { backgroundColor: site.color, paddingBottom: insets.bottom }]}>
      <View
        style={[
          styles.webViewHeader,
          {
            height: styles.webViewHeader.height + insets.top,
            paddingTop: insets.top + SPACING.sm,
            paddingBottom: SPACING.sm,
            backgroundColor: site.color,
          },
        ]}
      >
        <Pressable
          accessibilityRole="button"
          hitSlop={SPACING.sm}
          onPress={onClose}
          style={[styles.closeButton, site.hasLightButton && { backgroundColor: colors.white }]}
        >
          <Svg width={14} height={14} viewBox="0 0 8 12" aria-hidden>
            <Path
              d="M7 1 2 6l5 5"
              fill="none"
              stroke={buttonInk}
              strokeWidth={2}
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          </Svg>
          <Text style={[styles.closeButtonText, { color: buttonInk }]}>Regresar a El Trevandal</Text>
        </Pressable>
      </View>

      {phase === 'failed' ? (
        <View style={[styles.loadingOverlay, { gap: SPACING.md }]}>
          <Text accessibilityRole="alert" style={styles.loadingText}>
            No se pudo cargar este contenido.
          </Text>
          <Pressable accessibilityRole="button" onPress={() => enter('loading')} style={styles.openBrowserButton}>
            <Text style={styles.openBrowserButtonText}>Reintentar</Text>
          </Pressable>
          {browserButton}
        </View>
      ) : (
        <View style={[styles.webView, { opacity: phase === 'revealed' ? 1 : 0 }]}>
          <WebView
            source={{ uri: url }}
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
            onRenderProcessGone={handleLostProcess}
            onContentProcessDidTerminate={handleLostProcess}
          />
        </View>
      )}

      {phase === 'loading' && (
        <View style={styles.loadingOverlay}>
          <ActivityIndicator size="large" color={colors.azulLink} style={{ marginBottom: SPACING.lg }} />
          <Text style={styles.loadingText}>Configurando privacidad...</Text>
          <Text style={styles.loadingSubtext}>Bloqueando rastreadores y cookies</Text>
          <View style={styles.slowLoadingSection}>
            <Text style={styles.slowLoadingText}>¿Carga lenta?</Text>
            {browserButton}
          </View>
        </View>
      )}
    </View>
  )
}
