import { colors } from '@/presentation/theme/colors'
import { RADIUS } from '@/presentation/theme/layoutTokens'
import { attribute, pageAddress } from './pageText'
import { createPostStyles, PostFrame } from './PostFrame'
import type { EmbedProps } from './types'

const INITIAL_HEIGHT = 400

/** The room that the page leaves around the post. */
const ROOM = 20

/** The post itself, where the frame shows it through one of the network's plugins. */
export function postAddress(address: string) {
  if (!URL.canParse(address)) return address
  const { pathname, searchParams } = new URL(address)
  const isPlugin = /\/plugins\/(?:post|video|page)\.php/.test(pathname)
  return (isPlugin && pageAddress(searchParams.get('href') ?? '')) || address
}

export function RenderIframeFacebook({ element }: EmbedProps) {
  const address = pageAddress(element.attributes.src)
  return (
    <PostFrame
      name="RenderIframeFacebook"
      logTag="RenderIframeFacebook"
      network="Facebook"
      loadingText="Cargando contenido de Facebook..."
      errorText="No se pudo cargar el contenido de Facebook"
      retryText="Abrir en Facebook"
      primaryColor={colors.facebookPrimary}
      styles={styles}
      initialHeight={INITIAL_HEIGHT}
      fitHeight={(asked) => (asked > 100 && asked < 2000 ? asked + ROOM : undefined)}
      address={postAddress(address)}
      source={{ framed: address, html: pluginPage(address) }}
      scalesPageToFit
    />
  )
}

const pluginPage = (address: string) => `
<!doctype html>
<html lang="es">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, minimum-scale=1">
<style>
* { box-sizing: border-box; margin: 0; padding: 0 }
body { overflow-x: hidden; background: ${colors.facebookBg}; font-family: system-ui, sans-serif }
div { width: 100%; padding: 8px }
iframe { width: 100%; height: ${INITIAL_HEIGHT}px; border: 0 }
</style>
</head>
<body>
<div><iframe src=${attribute(address)} scrolling="no" allowfullscreen allow="autoplay; clipboard-write; encrypted-media; picture-in-picture; web-share"></iframe></div>
<script>
const USUAL_HEIGHT = 450
const frame = document.querySelector('iframe')
const send = (message) => window.ReactNativeWebView?.postMessage(JSON.stringify(message))
const sendHeight = (height) => send({ type: 'resize', height })

addEventListener('error', ({ message }) => send({ type: 'error', message }))
frame.addEventListener('load', () => {
  try {
    const height = frame.contentDocument.body.scrollHeight
    frame.style.height = height + 'px'
    sendHeight(height)
  } catch {
    // Another site's page keeps its height to itself.
    setTimeout(() => sendHeight(USUAL_HEIGHT), 3000)
  }
})
setTimeout(() => {
  if (frame.offsetHeight === ${INITIAL_HEIGHT}) sendHeight(USUAL_HEIGHT)
}, 5000)
</script>
</body>
</html>`

const styles = createPostStyles({
  card: { borderRadius: RADIUS.lg, backgroundColor: colors.facebookBg },
  loadingText: { color: colors.facebookMuted },
  errorBox: { borderColor: colors.danger, borderRadius: RADIUS.lg, backgroundColor: colors.lightPink },
  errorText: { color: colors.danger },
})
