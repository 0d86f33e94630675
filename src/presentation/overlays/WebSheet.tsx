import type { ReactNode } from 'react'
import type { WebViewProps } from '@/platform/webView/types'
import { overlayOnDemand } from './overlayOnDemand'

export interface WebSheetProps {
  visible: boolean
  onClose: () => void
  /** What a screen reader calls it. */
  label: string
  bar: {
    color: string
    /** A button that leads back to the newspaper, or one that closes. */
    exit: 'back' | 'close'
    hasLightButton?: boolean
  }
  /** The page. While there is none, the children stand in its place. */
  source?: WebViewProps['source']
  /** Keeps the page's trackers and consent questions away. */
  isPrivate?: boolean
  children?: ReactNode
}

/** A web page over the whole app. Going back leads back in the page first, then closes it. */
export const WebSheet = overlayOnDemand<WebSheetProps>(() =>
  import('./WebSheetContent').then((unit) => unit.WebSheetContent),
)
