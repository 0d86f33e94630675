import { StyleSheet, useWindowDimensions } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { RADIUS, SHADOWS, SPACING } from '@/presentation/theme/layoutTokens'
import { isHostOf } from '@/shared/config/embedHosts'
import { EmbedFrame } from './EmbedFrame'
import { MOBILE_BROWSER } from './mobileBrowser'
import { attribute, pageAddress } from './pageText'
import type { EmbedProps } from './types'

const DEFAULT_HEIGHT = 210

/** Our own page around the player loads as "about:". */
const staysAtAcast = (url: string) =>
  /^(?:about|blob|data):/i.test(url) || (/^https?:/i.test(url) && isHostOf('acast', url))

export function RenderIframeAcast({ element }: EmbedProps) {
  const width = useWindowDimensions().width - 2 * SPACING.md
  const { src, height, title } = element.attributes
  const address = pageAddress(src)
  return (
    <EmbedFrame
      name="RenderIframeAcast"
      logTag="WebView Acast"
      label={title || 'Reproductor de Acast'}
      style={[styles.card, { width, height: parseInt(height ?? '', 10) || DEFAULT_HEIGHT }]}
      webViewStyle={styles.page}
      source={{ framed: address, html: playerPage(address) }}
      onShouldStartLoadWithRequest={({ url }) => staysAtAcast(url)}
      userAgent={MOBILE_BROWSER}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      mixedContentMode="compatibility"
      scrollEnabled={false}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
    />
  )
}

const playerPage = (address: string) => `
<!doctype html>
<html lang="es">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>
* { box-sizing: border-box }
html, body { width: 100%; height: 100%; margin: 0; padding: 0; overflow: hidden; background: #fff; font-family: system-ui, sans-serif }
div { display: flex; align-items: center; justify-content: center; width: 100%; height: 100%; overflow: hidden; border-radius: 12px }
iframe { width: 100%; height: 100%; border: 0; border-radius: 12px }
</style>
</head>
<body><div><iframe src=${attribute(address)} allowfullscreen scrolling="no" allow="autoplay; encrypted-media; microphone" sandbox="allow-scripts allow-same-origin allow-popups allow-forms"></iframe></div></body>
</html>`

const styles = StyleSheet.create({
  card: {
    ...SHADOWS.card,
    margin: SPACING.md,
    borderWidth: 1,
    borderColor: colors.gris10,
    borderRadius: RADIUS.xl,
    backgroundColor: colors.white,
  },
  page: { borderRadius: RADIUS.xl, backgroundColor: colors.white },
})
