import type { ComponentType } from 'react'
import { findAll, type HtmlElement } from '@/presentation/components/html/parseHtml'
import { EMBED_DOMAINS, isHostOf, type EmbedService } from '@/shared/config/embedHosts'
import type { EmbedProps } from '../embeds/types'
import { InstagramEmbed } from '../embeds/InstagramEmbed'
import { RenderIframe } from '../embeds/RenderIframe'
import { RenderIframeAcast } from '../embeds/RenderIframeAcast'
import { RenderIframeFacebook } from '../embeds/RenderIframeFacebook'
import { RenderIframeSpotify } from '../embeds/RenderIframeSpotify'
import { RenderIframeYouTube } from '../embeds/RenderIframeYouTube'
import { TwitterEmbed } from '../embeds/TwitterEmbed'

const FRAMES: [EmbedService, ComponentType<EmbedProps>][] = [
  ['youtube', RenderIframeYouTube],
  ['spotify', RenderIframeSpotify],
  ['acast', RenderIframeAcast],
  ['facebook', RenderIframeFacebook],
  ['x', TwitterEmbed],
]

const onDomain = (domains: readonly string[]) => `https?://(?:www\\.)?(?:${domains.join('|').replaceAll('.', '\\.')})`
const X = onDomain(EMBED_DOMAINS.x.slice(0, 2))
const X_POST = new RegExp(`${X}/[^\\s"']+/status/\\d+`, 'i')
const X_PAGE = new RegExp(`${X}(?:[/?#]|$)`, 'i')
const INSTAGRAM_PAGE = new RegExp(`${onDomain(EMBED_DOMAINS.instagram)}(?:[/?#]|$)`, 'i')

/** The address of the post that a marked quotation stands for. */
function findPost(quote: HtmlElement) {
  const marks = (quote.attributes.class || quote.attributes.classname || '').toLowerCase().split(/\s+/)
  const links = findAll(quote, 'a').map((link) => link.attributes.href ?? '')
  if (marks.includes('instagram-media')) {
    const permalink = quote.attributes['data-instgrm-permalink']
    const src = permalink || links.find((link) => INSTAGRAM_PAGE.test(link))
    return { Post: InstagramEmbed, src, attributes: permalink ? { src, 'data-instgrm-permalink': src } : { src } }
  }
  if (marks.includes('twitter-tweet')) {
    const link = links.find((link) => X_POST.test(link)) ?? links.find((link) => X_PAGE.test(link))
    // The service's embed pages know posts by its former domain.
    const src = link?.replace(/https?:\/\/x\.com/i, 'https://twitter.com')
    return { Post: TwitterEmbed, src, attributes: { src } }
  }
}

/** The player or post that an element of an article stands for, if any. */
export function embedFor(element: HtmlElement) {
  if (element.tag === 'iframe') {
    const { src = '' } = element.attributes
    const [, Frame] = FRAMES.find(([service]) => isHostOf(service, src)) ?? ['', RenderIframe]
    return <Frame element={element} />
  }
  if (element.tag === 'blockquote') {
    const post = findPost(element)
    if (post?.src) return <post.Post element={{ attributes: post.attributes }} />
  }
}
