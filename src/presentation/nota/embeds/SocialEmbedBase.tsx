import { pageAddress } from './pageText'
import { PostFrame, type PostStyles } from './PostFrame'
import type { EmbedProps } from './types'

export interface SocialEmbedConfig {
  name: string
  primaryColor: string
  minHeight: number
  loadingText: string
  errorText: string
  retryText: string
}

interface SocialEmbedBaseProps extends EmbedProps {
  config: SocialEmbedConfig
  styles: PostStyles
  /** The address to load for that of a post. */
  processUrl: (address: string) => string
  /** A page of ours that shows the post instead. */
  buildHtml?: (address: string) => string
  baseUrl?: string
}

export function SocialEmbedBase({ element, config, styles, processUrl, buildHtml, baseUrl }: SocialEmbedBaseProps) {
  const { name, minHeight, ...texts } = config
  const address = pageAddress(element.attributes.src)
  const processedUrl = address && processUrl(address)
  const html = address && buildHtml?.(address)
  return (
    <PostFrame
      {...texts}
      name={`SocialEmbedBase:${name}`}
      logTag={name}
      network={name}
      styles={styles}
      initialHeight={minHeight}
      fitHeight={(asked) => (asked ? Math.min(Math.max(asked, minHeight), 3 * minHeight) : undefined)}
      address={address}
      source={html ? { framed: processedUrl, html, baseUrl } : { uri: processedUrl }}
      scalesPageToFit={false}
    />
  )
}
