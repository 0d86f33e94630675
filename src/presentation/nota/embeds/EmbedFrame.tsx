import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { SPACING } from '@/presentation/theme/layoutTokens'
import { log } from '@/shared/lib/log'
import { EmbedFallback } from './EmbedFallback'
import { LazyWebView, type LazyWebViewProps } from './LazyWebView'

interface EmbedFrameProps extends LazyWebViewProps {
  /** What a screen reader calls it. */
  label: string
  /** Marks the log line of a page that could not be loaded. */
  logTag: string
  /** Its size, and what differs from a black box. */
  style: StyleProp<ViewStyle>
}

/** The sized box of a page or player inside an article. */
export function EmbedFrame({ label, logTag, style, ...page }: EmbedFrameProps) {
  const [phase, setPhase] = useState<'loading' | 'loaded' | 'failed'>('loading')
  return (
    <View role="group" accessibilityLabel={label} style={[styles.frame, style]}>
      {phase === 'failed' ? (
        <EmbedFallback />
      ) : (
        <LazyWebView
          javaScriptEnabled
          domStorageEnabled
          // The first time the veil below shows that it loads.
          startInLoadingState={phase === 'loaded'}
          {...page}
          onLoadEnd={() => setPhase((now) => (now === 'failed' ? now : 'loaded'))}
          onError={({ nativeEvent }) => {
            log.warn(`[${logTag}] Error loading:`, nativeEvent)
            setPhase('failed')
          }}
        />
      )}
      {phase === 'loading' && (
        <View style={styles.veil}>
          <ActivityIndicator size="small" color={colors.azulIOS} accessibilityLabel="Cargando" />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', overflow: 'hidden', marginVertical: SPACING.sm, backgroundColor: colors.black },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.1)',
  },
})
