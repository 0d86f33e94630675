import { useState } from 'react'
import {
  ActivityIndicator,
  Pressable,
  StyleSheet,
  Text,
  View,
  type ColorValue,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { openUrl } from '@/platform/openUrl'
import { useModalManager } from '@/application/overlays/ModalManagerProvider'
import { colors } from '@/presentation/theme/colors'
import { useLook } from '@/presentation/theme/look'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { log } from '@/shared/lib/log'
import { LazyWebView, type LazyWebViewProps } from './LazyWebView'
import { MOBILE_BROWSER } from './mobileBrowser'

export type PostStyles = ReturnType<typeof createPostStyles>

interface PostFrameProps extends Pick<LazyWebViewProps, 'source' | 'scalesPageToFit'> {
  name: string
  /** Marks its log lines. */
  logTag: string
  /** The network, as questions name it. */
  network: string
  loadingText: string
  errorText: string
  retryText: string
  primaryColor: string
  styles: PostStyles
  initialHeight: number
  /** The height for what the page asks for; nothing leaves it as it is. */
  fitHeight: (asked: number) => number | undefined
  /** Where the post stands outside the app. */
  address: string
}

/** A post of a social network. Its page tells how high it is; if it cannot be shown, the reader may open it outside. */
export function PostFrame({
  name,
  logTag,
  network,
  loadingText,
  errorText,
  retryText,
  primaryColor,
  styles,
  initialHeight,
  fitHeight,
  address,
  ...page
}: PostFrameProps) {
  const { openPrompt } = useModalManager()
  const { isDark } = useLook()
  const [phase, setPhase] = useState<'loading' | 'shown' | 'failed'>('loading')
  const [height, setHeight] = useState(initialHeight)

  const fail = (reason: unknown) => {
    log.warn(`[${logTag}] No se pudo mostrar:`, reason)
    setPhase('failed')
  }

  const receive = (text: string) => {
    const message = readMessage(text)
    if (!message) log.debug(`[${logTag}] Message parsing error:`, text)
    if (message?.type === 'error') fail(message.message)
    if (message?.type !== 'resize' || typeof message.height !== 'number') return
    const fitted = fitHeight(message.height)
    log.debug(`[${logTag}] Resizing to:`, fitted)
    if (fitted) setHeight(fitted)
  }

  const openOutside = () =>
    openPrompt({
      type: 'navigation.externalLinkConfirm',
      overrides: {
        title: `Abrir en ${network}`,
        message: `¿Deseas abrir este contenido en ${network}?`,
        actions: [
          { label: 'Cancelar', action: { type: 'close' }, style: 'cancel' },
          { label: 'Abrir', action: { type: 'trigger', id: 'confirmNavigation' } },
        ],
      },
      handlers: {
        confirmNavigation: () =>
          openUrl.open(address).catch((error: unknown) => log.error(`[${logTag}] Error opening URL:`, error)),
      },
    })

  if (phase === 'failed') {
    return (
      <View style={[styles.errorBox, isDark && styles.darkErrorBox]}>
        <Text style={[styles.errorText, isDark && styles.darkErrorText]}>{errorText}</Text>
        {address !== '' && (
          <Pressable
            accessibilityRole="button"
            onPress={openOutside}
            style={({ pressed }) => [styles.button, { backgroundColor: primaryColor, opacity: pressed ? 0.8 : 1 }]}
          >
            <Text style={styles.buttonText}>{retryText}</Text>
          </Pressable>
        )}
      </View>
    )
  }
  return (
    <View role="group" accessibilityLabel={`Publicación de ${network}`} style={styles.card}>
      <LazyWebView
        {...page}
        name={name}
        containerStyle={{ height }}
        webViewStyle={styles.webView}
        userAgent={MOBILE_BROWSER}
        javaScriptEnabled
        domStorageEnabled
        allowsInlineMediaPlayback
        allowsProtectedMedia
        mediaPlaybackRequiresUserAction={false}
        mixedContentMode="compatibility"
        thirdPartyCookiesEnabled={false}
        setSupportMultipleWindows={false}
        scrollEnabled={false}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        onMessage={({ nativeEvent }) => receive(nativeEvent.data)}
        onLoadEnd={() => setPhase((now) => (now === 'failed' ? now : 'shown'))}
        onError={({ nativeEvent }) => fail(nativeEvent)}
        onRenderProcessGone={fail}
        onContentProcessDidTerminate={fail}
      />
      {phase === 'loading' && (
        <View style={styles.loadingLayer}>
          <ActivityIndicator size="large" color={primaryColor} />
          <Text style={styles.loadingText}>{loadingText}</Text>
        </View>
      )}
    </View>
  )
}

function readMessage(text: string) {
  try {
    return JSON.parse(text) as { type?: unknown; height?: unknown; message?: unknown } | null
  } catch {
    return null
  }
}

/** The networks draw no post wider than this. */
const MAX_WIDTH = 550

interface PostLook {
  card: ViewStyle & { backgroundColor: ColorValue }
  errorBox?: ViewStyle
  errorText?: TextStyle
  loadingText?: TextStyle
}

export const createPostStyles = ({ card, errorBox, errorText, loadingText }: PostLook) =>
  StyleSheet.create({
    card: {
      width: '100%',
      maxWidth: MAX_WIDTH,
      alignSelf: 'center',
      overflow: 'hidden',
      marginVertical: SPACING.xs,
      ...card,
    },
    webView: { backgroundColor: card.backgroundColor },
    loadingLayer: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      gap: SPACING.sm,
      padding: SPACING.md,
      backgroundColor: card.backgroundColor,
    },
    loadingText: {
      fontFamily: FONT_FAMILY.medium,
      fontSize: FONT_SIZE.md,
      color: colors.textSecondary,
      textAlign: 'center',
      ...loadingText,
    },
    errorBox: {
      minHeight: 200,
      width: '92%',
      maxWidth: MAX_WIDTH,
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      gap: SPACING.md,
      marginVertical: SPACING.xs,
      padding: SPACING.lg,
      borderWidth: 1,
      borderColor: colors.borderSutil,
      borderRadius: RADIUS.xl,
      backgroundColor: colors.light,
      ...errorBox,
    },
    errorText: {
      fontFamily: FONT_FAMILY.regular,
      fontSize: FONT_SIZE.md,
      lineHeight: LINE_HEIGHT.heading,
      color: colors.textSecondary,
      textAlign: 'center',
      ...errorText,
    },
    darkErrorBox: { borderColor: colors.gris80, backgroundColor: colors.gris90 },
    darkErrorText: { color: colors.white },
    button: {
      minHeight: 48,
      justifyContent: 'center',
      paddingVertical: SPACING.sm,
      paddingHorizontal: SPACING.xl,
      borderRadius: RADIUS.lg,
    },
    buttonText: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md, color: colors.white, textAlign: 'center' },
  })
