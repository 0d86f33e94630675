import type { WebViewProps } from '@/platform/webView/types'

interface Page {
  /** The outside page that matters. */
  address: string
  /** The page of ours that shows it. */
  html: string
  baseUrl?: string
}

/** An outside page, shown inside one of ours that fits it to its box. */
export const pageSource = ({ html, baseUrl }: Page): WebViewProps['source'] => ({ html, baseUrl })
