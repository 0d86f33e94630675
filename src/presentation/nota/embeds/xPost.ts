import { isHostOf } from '@/shared/config/embedHosts'
import { log } from '@/shared/lib/log'
import { literal } from './pageText'

/** Where X keeps its embed pages and the library that draws posts. */
export const X_PLATFORM = 'https://platform.twitter.com'
const EMBED_HOSTS = [new URL(X_PLATFORM).hostname, 'syndication.twitter.com']
const LOOK = { theme: 'light', dnt: 'true' }

export function postIdOf(address: string) {
  const given = URL.canParse(address) ? new URL(address).searchParams.get('id') : null
  const id =
    /\/status\/(\d+)/i.exec(address)?.[1] ??
    (given && /^\d+$/.test(given) ? given : /\/(\d{10,})(?:[/?]|$)/.exec(address)?.[1])
  if (!id) log.warn('[TwitterEmbed] Could not extract tweet ID from:', address)
  return id
}

/** The embed page that shows the post of an address. */
export function xEmbedAddress(address: string) {
  if (URL.canParse(address) && EMBED_HOSTS.includes(new URL(address).hostname)) {
    const page = new URL(address)
    const settings = { ...LOOK, hide_thread: 'false', width: '100%' }
    Object.entries(settings).forEach(([key, value]) => page.searchParams.set(key, value))
    return page.href
  }
  const id = postIdOf(address)
  if (!id && !isHostOf('x', address)) return address
  const query: Record<string, string> = id
    ? { id, theme: 'light', width: '100%', dnt: 'true', hide_thread: 'false', lang: 'es' }
    : { url: address, ...LOOK, lang: 'es' }
  return `${X_PLATFORM}/embed/index.html?${new URLSearchParams(query).toString()}`
}

/** A page that lets X's library draw the post, and tells how high it came out. */
export function xPostPage(address: string) {
  const id = postIdOf(address) ?? null
  // The library knows posts by the network's former domain.
  const page = address.replace('://x.com', '://twitter.com').replace('://www.x.com', '://www.twitter.com')
  return `
<!doctype html>
<html lang="es">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<meta name="color-scheme" content="light">
<style>
html, body { margin: 0; background: #fff }
#root { display: flex; justify-content: center; width: 100vw }
#post { width: 100%; max-width: 550px }
</style>
</head>
<body>
<div id="root"><div id="post"></div></div>
<script>
const id = ${literal(id)}
const address = ${literal(page)}
const root = document.getElementById('root')
const post = document.getElementById('post')
let observer

function send(message) {
  try {
    window.ReactNativeWebView?.postMessage(JSON.stringify(message))
  } catch {}
}
function sendHeight() {
  const heights = [document.documentElement, document.body].flatMap((part) => [part.scrollHeight, part.offsetHeight])
  send({ type: 'resize', height: Math.max(...heights) })
}
function observe() {
  observer?.disconnect()
  if (!window.ResizeObserver) return
  observer = new ResizeObserver(sendHeight)
  observer.observe(root)
}
function draw() {
  const { widgets } = window.twttr ?? {}
  if (!widgets) return
  post.replaceChildren()
  const look = { align: 'center', conversation: 'none', theme: 'light', dnt: true, lang: 'es' }
  const drawing = id ? widgets.createTweet(id, post, look) : widgets.createTweetFromUrl(address, post, look)
  drawing.then(() => setTimeout(() => { sendHeight(); observe() }, 50), () => {})
}

const library = document.createElement('script')
library.async = true
library.src = ${literal(`${X_PLATFORM}/widgets.js`)}
library.onload = () => setTimeout(draw)
library.onerror = () => send({ type: 'error', message: 'widgets.js' })
document.head.append(library)
setTimeout(sendHeight, 200)
setTimeout(sendHeight, 1000)
</script>
</body>
</html>`
}
