import type { FlipbookViewItem, PageData } from '@/domain/entities/flipbook'

const combines = ({ spreadBehavior, doble }: PageData) =>
  spreadBehavior ? spreadBehavior === 'combine' : doble === '1'

/** What lies on the screen one after the other: two neighbours that both combine lie there together. */
export function toViewItems(pages: readonly PageData[]): FlipbookViewItem[] {
  const items: FlipbookViewItem[] = []
  for (let i = 0; i < pages.length; i++) {
    const page = pages[i]!
    const next = pages[i + 1]
    if (next && combines(page) && combines(next)) {
      items.push({ ...page, urlRight: next.url, isDoubleCombined: true })
      i++
    } else {
      items.push(page)
    }
  }
  return items
}
