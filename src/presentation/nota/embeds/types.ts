import type { HtmlElement } from '@/presentation/components/html/parseHtml'

export interface EmbedProps {
  /** The frame as the article has it, or what stands for a post: its address is the attribute `src`. */
  element: Pick<HtmlElement, 'attributes'>
}
