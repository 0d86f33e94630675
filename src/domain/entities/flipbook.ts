/** A page of any edition, before it is known which pages lie side by side. */
export interface FlipbookSourcePage {
  id: number
  pageNumber: number
  imageUrl: string
  thumbnailUrl: string
  /** One half of a double page. */
  isDoublePage: boolean
  reference?: string
}

/** One page as the page-flip reader is handed it. */
export interface PageData {
  id: number
  /** The full page; "" while its address is not known. */
  url: string
  /** Its thumbnail. */
  urlt: string
  /** "1" for one half of a double page. */
  doble: '0' | '1'
  /** Whether it may lie side by side with its neighbour. */
  spreadBehavior?: 'combine' | 'single'
  referencia?: string
}

/** What lies on the screen at once: a page, or two that belong together. */
export interface FlipbookViewItem extends PageData {
  isDoubleCombined?: boolean
  /** The right half of two. */
  urlRight?: string
}
