import type { FlipbookSourcePage, PageData } from '@/domain/entities/flipbook'

interface SpreadRule {
  /** Whether a page may lie side by side with its neighbour. */
  getSpreadBehavior?: (page: FlipbookSourcePage) => 'combine' | 'single'
}

/** What the page-flip reader shows, in reading order. */
export const parseFlipbookSourcePagesToPageData = (
  pages: readonly FlipbookSourcePage[],
  { getSpreadBehavior = ({ isDoublePage }) => (isDoublePage ? 'combine' : 'single') }: SpreadRule = {},
): PageData[] =>
  sortFlipbookSourcePagesByNumber(pages).map((page) => ({
    id: page.id,
    url: page.imageUrl,
    urlt: page.thumbnailUrl,
    doble: page.isDoublePage ? '1' : '0',
    spreadBehavior: getSpreadBehavior(page),
    ...(page.reference !== undefined && { referencia: page.reference }),
  }))

export const sortFlipbookSourcePagesByNumber = (pages: readonly FlipbookSourcePage[]) =>
  [...pages].sort((a, b) => a.pageNumber - b.pageNumber)
