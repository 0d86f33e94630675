import { StatusBar } from 'expo-status-bar'
import { useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { WebView } from '@/platform/webView'
import { PlayIcon } from '@/presentation/icons/playerIcons'
import { framePage } from '@/presentation/nota/embeds/framePage'
import { probeOf } from '@/presentation/nota/embeds/probeOf'
import { askToLeave } from '@/presentation/overlays/askToLeave'
import { Layer } from '@/presentation/overlays/Layer'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { WEBSITE_ORIGIN } from '@/shared/config/settings'
import { buildYouTubeEmbedUrl } from '@/shared/utils/youtube'

const FRAME =
  'title="Video" allowfullscreen referrerpolicy="strict-origin-when-cross-origin" ' +
  'allow="autoplay; encrypted-media; fullscreen; picture-in-picture"'

interface VideoPlayerProps {
  /** At the video site. */
  id: string
  title?: string
  visible: boolean
  onClose: () => void
}

/** The video site's player over the whole screen. */
export function VideoPlayer({ id, title, visible, onClose }: VideoPlayerProps) {
  return (
    <Layer name="dialog" label={title} animation="fade" visible={visible} onClose={onClose}>
      <Player id={id} onClose={onClose} />
    </Layer>
  )
}

function Player({ id, onClose }: { id: string; onClose: () => void }) {
  const insets = useSafeAreaInsets()
  const [isStarted, setIsStarted] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)

  const address = buildYouTubeEmbedUrl(id, { autoplay: isStarted })
  const html = framePage({ address, frame: FRAME, background: colors.black })
  // The player refuses pages without an address, and compares theirs with the one it was told.
  const source = { framed: address, html, baseUrl: WEBSITE_ORIGIN }
  const fail = () => setHasFailed(true)

  return (
    <View style={styles.screen}>
      <StatusBar hidden />
      {hasFailed ? (
        <View style={styles.failure}>
          <Text role="alert" style={styles.text}>
            No se pudo cargar el video.
          </Text>
          <Pressable role="button" onPress={() => setHasFailed(false)} style={styles.button}>
            <Text style={styles.text}>Reintentar</Text>
          </Pressable>
        </View>
      ) : (
        <WebView
          key={address}
          source={source}
          probe={probeOf(source)}
          onOutsideLink={askToLeave}
          startInLoadingState
          javaScriptEnabled
          domStorageEnabled
          allowsInlineMediaPlayback
          allowsFullscreenVideo
          mediaPlaybackRequiresUserAction={false}
          onError={fail}
          onRenderProcessGone={fail}
          onContentProcessDidTerminate={fail}
          style={styles.page}
        />
      )}
      {!hasFailed && !isStarted && (
        <Pressable
          role="button"
          aria-label="Reproducir video"
          onPress={() => setIsStarted(true)}
          style={[styles.button, styles.start, { bottom: Math.max(28, insets.bottom + SPACING.xs) }]}
        >
          <PlayIcon width={18} height={18} color={colors.white} />
          <Text style={styles.text}>Reproducir</Text>
        </Pressable>
      )}
      <Pressable
        role="button"
        aria-label="Cerrar video"
        onPress={onClose}
        style={[styles.button, styles.close, { top: Math.max(24, insets.top + SPACING.xs) }]}
      >
        <Text style={styles.text}>✕</Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  page: { flex: 1, backgroundColor: colors.black },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACING.md },
  button: {
    minWidth: 48,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    paddingHorizontal: SPACING.md,
    borderRadius: 24,
    backgroundColor: colors.overlayDark70,
    borderWidth: 1,
    borderColor: colors.overlayWhite20,
  },
  start: { position: 'absolute', alignSelf: 'center' },
  close: { position: 'absolute', right: 24, paddingHorizontal: 0 },
  text: { fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.md, color: colors.white },
})
