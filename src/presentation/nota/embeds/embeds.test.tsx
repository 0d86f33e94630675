import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Dimensions, StyleSheet } from 'react-native'
import { openUrl } from '@/platform/openUrl'
import type { WebViewProps } from '@/platform/webView/types'
import { ModalManagerProvider } from '@/application/overlays/ModalManagerProvider'
import { modalManager } from '@/application/overlays/modalManager'
import { placeInWindow } from '../../../../test/placeInWindow'
import { InstagramEmbed } from './InstagramEmbed'
import { RenderIframe } from './RenderIframe'
import { RenderIframeAcast } from './RenderIframeAcast'
import { RenderIframeFacebook } from './RenderIframeFacebook'
import { RenderIframeSpotify } from './RenderIframeSpotify'
import { RenderIframeYouTube } from './RenderIframeYouTube'
import { TwitterEmbed } from './TwitterEmbed'
import type { EmbedProps } from './types'

jest.mock('@/platform/webView', () => ({ WebView: 'WebView' }))
jest.mock('@/platform/openUrl', () => ({ openUrl: { open: jest.fn(async () => {}) } }))

const page = () => screen.UNSAFE_getByType('WebView' as never)
const pageProps = () => page().props as WebViewProps
const html = () => (pageProps().source as { html: string }).html
const sizeOf = (label: string | RegExp) => StyleSheet.flatten(screen.getByLabelText(label).props.style)
const tell = (message: object) => fireEvent(page(), 'message', { nativeEvent: { data: JSON.stringify(message) } })

function show(Embed: React.ComponentType<EmbedProps>, attributes: Record<string, string>) {
  render(<Embed element={{ attributes }} />, { wrapper: ModalManagerProvider })
  act(() => jest.advanceTimersByTime(0))
}

beforeEach(() => {
  jest.useFakeTimers()
  act(() => Dimensions.set({ window: { width: 390, height: 800, scale: 1, fontScale: 1 } }))
  modalManager.dismissAll()
  jest.clearAllMocks()
  placeInWindow(0, 300)
})

const src = 'https://mapas.test/a'

it.each<[Record<string, string>, number, number]>([
  [{}, 390, 219],
  [{ width: '560', height: '315' }, 390, 219],
  [{ width: '300' }, 300, 169],
  [{ height: '400' }, 390, 400],
  [{ width: 'auto', height: '0' }, 390, 219],
  [{ width: '100%', height: '450' }, 390, 450],
])('fits a frame with %j into the window', (attributes, width, height) => {
  show(RenderIframe, { src, title: 'Mapa', ...attributes })
  expect(sizeOf('Mapa')).toMatchObject({ width, height })
})

it('fits players to the window', () => {
  show(RenderIframeSpotify, { src, width: '100%', height: '80' })
  expect(sizeOf(/Spotify/)).toMatchObject({ width: 320, height: 300 })
  show(RenderIframeAcast, { src, height: 'auto' })
  expect(sizeOf(/Acast/)).toMatchObject({ width: 358, height: 210 })
})

const trap = 'https://mapas.test/?a="><script>alert(1)</script>'

it.each([
  ['a frame', RenderIframe],
  ['a Spotify player', RenderIframeSpotify],
  ['an Acast player', RenderIframeAcast],
  ['a Facebook post', RenderIframeFacebook],
  ['an X post', TwitterEmbed],
])('lets no address write into the page of %s', (_name, Embed) => {
  show(Embed, { src: trap })
  expect(html()).toContain('mapas.test')
  expect(html()).not.toContain('<script>alert')
  expect(html()).not.toContain('?a=">')
})

it.each(['javascript:alert(1)', 'data:text/html,hola', ''])('shows an empty frame for the address "%s"', (address) => {
  show(RenderIframe, { src: address })
  expect(html()).toContain('<iframe src=""')
})

it('plays a YouTube video on a page of the newspaper, and shows a list as it is', () => {
  show(RenderIframeYouTube, { src: '//www.youtube.com/watch?v=dQw4w9WgXcQ' })
  expect(html()).toContain('src="https://www.youtube-nocookie.com/embed/dQw4w9WgXcQ?enablejsapi=1&amp;')
  expect(pageProps().source).toMatchObject({ baseUrl: 'https://www.trevandal.test' })

  show(RenderIframeYouTube, { src: 'https://www.youtube.com/embed/videoseries?list=PL1' })
  expect(html()).toContain('src="https://www.youtube.com/embed/videoseries?list=PL1"')
})

it.each([
  ['about:blank', true],
  ['blob:https://embed.acast.com/1', true],
  ['https://shows.acast.com/la-mesa', true],
  ['https://otro.test/?de=acast.com', false],
  ['https://otro.test/?de=data:', false],
  ['intent://acast.com', false],
])('keeps the Acast player where it belongs: %s', (url, mayLoad) => {
  show(RenderIframeAcast, { src: 'https://embed.acast.com/1' })
  expect(pageProps().onShouldStartLoadWithRequest!({ url })).toBe(mayLoad)
})

it.each([
  { network: 'X', Embed: TwitterEmbed, heights: [0, 560, 300, 560, 700, 700, 5000, 1680] },
  { network: 'Instagram', Embed: InstagramEmbed, heights: [0, 600, 300, 600, 5000, 1800] },
  { network: 'Facebook', Embed: RenderIframeFacebook, heights: [0, 400, 100, 400, 2000, 400, 101, 121, 450, 470] },
])('gives a post of $network the height its page asks for, within reason', ({ Embed, heights }) => {
  show(Embed, { src })
  for (let i = 0; i < heights.length; i += 2) {
    tell({ type: 'resize', height: heights[i] })
    expect(StyleSheet.flatten(page().parent!.parent!.props.style).height).toBe(heights[i + 1])
  }
})

it.each([
  [
    'https://www.instagram.com/reel/Ab-1_x/?utm=1',
    'https://www.instagram.com/p/Ab-1_x/embed/captioned/?cr=1&v=14&wp=1080',
  ],
  ['https://www.instagram.com/embed/abc', 'https://www.instagram.com/embed/abc'],
])('shows the Instagram post %s', (address, uri) => {
  show(InstagramEmbed, { src: address })
  expect(pageProps().source).toEqual({ uri })
})

it.each([
  ['https://x.com/ana/status/1234567890?s=20', '"1234567890"'],
  ['https://twitter.com/i/web/status/12', '"12"'],
  ['https://platform.twitter.com/embed/Tweet.html?id=99', '"99"'],
  ['https://x.com/ana', 'null'],
])('asks X for the post %s', (address, id) => {
  show(TwitterEmbed, { src: address })
  expect(html()).toContain(`const id = ${id}\n`)
  expect(html()).toContain(`const address = "${address.replace('//x.com', '//twitter.com')}"`)
})

it.each([
  ['X', TwitterEmbed, 'https://x.com/ana/status/12', 'https://x.com/ana/status/12'],
  ['Instagram', InstagramEmbed, 'https://www.instagram.com/p/a/', 'https://www.instagram.com/p/a/'],
  [
    'Facebook',
    RenderIframeFacebook,
    'https://www.facebook.com/plugins/post.php?href=https%3A%2F%2Fwww.facebook.com%2Fana%2Fposts%2F1&width=500',
    'https://www.facebook.com/ana/posts/1',
  ],
])('offers to open a failed post of %s outside, and asks first', (network, Embed, address, opened) => {
  show(Embed, { src: address })
  fireEvent(page(), 'error', { nativeEvent: { description: 'net::ERR_NAME_NOT_RESOLVED' } })
  expect(screen.getByText(`No se pudo cargar el contenido de ${network}`)).toBeOnTheScreen()

  fireEvent.press(screen.getByRole('button', { name: `Abrir en ${network}` }))
  const [cancel, open] = modalManager.getSnapshot().prompts[0]!.actions
  expect([cancel!.label, open!.label]).toEqual(['Cancelar', 'Abrir'])
  expect(openUrl.open).not.toHaveBeenCalled()
  open!.perform()
  expect(openUrl.open).toHaveBeenCalledWith(opened)
})
