import { findAll, parseHtml } from '@/presentation/components/html/parseHtml'
import { embedFor } from './embedFor'

jest.mock('../embeds/RenderIframe', () => ({ RenderIframe: 'frame' }))
jest.mock('../embeds/RenderIframeYouTube', () => ({ RenderIframeYouTube: 'youtube' }))
jest.mock('../embeds/RenderIframeSpotify', () => ({ RenderIframeSpotify: 'spotify' }))
jest.mock('../embeds/RenderIframeAcast', () => ({ RenderIframeAcast: 'acast' }))
jest.mock('../embeds/RenderIframeFacebook', () => ({ RenderIframeFacebook: 'facebook' }))
jest.mock('../embeds/TwitterEmbed', () => ({ TwitterEmbed: 'x' }))
jest.mock('../embeds/InstagramEmbed', () => ({ InstagramEmbed: 'instagram' }))

const embedOf = (html: string, tag: string) => embedFor(findAll(parseHtml(html), tag)[0]!)

it.each([
  ['https://www.youtube.com/embed/abc', 'youtube'],
  ['//youtu.be/abc', 'youtube'],
  ['open.spotify.com/episode/1', 'spotify'],
  ['https://embed.acast.com/x', 'acast'],
  ['https://www.facebook.com/plugins/post.php', 'facebook'],
  ['https://X.com/a/status/1', 'x'],
  ['https://dropbox.com/video', 'frame'],
  ['https://mapas.test/?de=https://www.youtube.com/', 'frame'],
  ['', 'frame'],
])('shows the frame of %s as %s', (src, kind) => {
  expect(embedOf(`<p><iframe src="${src}"></iframe></p>`, 'iframe')).toMatchObject({
    type: kind,
    props: { element: { attributes: { src } } },
  })
})

const POST = 'https://www.instagram.com/p/abc/'

it.each([
  [
    'an X post',
    'twitter-tweet',
    '<a href="https://t.co/1">t</a><a href="https://x.com/ana/status/12?s=20">a</a>',
    'x',
    'https://twitter.com/ana/status/12?s=20',
  ],
  ['an X page', 'Twitter-Tweet dark', '<p><a href="https://www.x.com/ana">a</a></p>', 'x', 'https://www.x.com/ana'],
  ['an Instagram post', 'instagram-media twitter-tweet', `<a href="${POST}">a</a>`, 'instagram', POST],
])('finds the address of %s', (_, mark, links, kind, src) => {
  const embed = embedOf(`<blockquote class="${mark}">${links}</blockquote>`, 'blockquote')
  expect(embed).toMatchObject({ type: kind, props: { element: { attributes: { src } } } })
})

it('leaves ordinary quotations, and posts without an address, as text', () => {
  expect(embedOf('<blockquote>Nadie preguntó</blockquote>', 'blockquote')).toBeUndefined()
  expect(embedOf('<blockquote class="twitter-tweet">Hola</blockquote>', 'blockquote')).toBeUndefined()
})
