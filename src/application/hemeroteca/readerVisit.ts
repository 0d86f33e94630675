/** How the reader uses one opened edition, for analytics. Pages count from 1. */
export function startVisit() {
  const startedAtMs = Date.now()
  const pagesViewed = new Set<number>()
  let maxPageReached = 0
  let totalPages = 0
  let zoomUsed = false
  let thumbnailUsed = false

  const see = (index: number, count = totalPages) => {
    pagesViewed.add(index + 1)
    maxPageReached = Math.max(maxPageReached, index + 1)
    totalPages = Math.max(totalPages, count)
  }
  return {
    see,
    zoom(scale: number) {
      zoomUsed ||= scale > 1.01
    },
    pickThumbnail(index: number) {
      thumbnailUsed = true
      see(index)
    },
    /** Null when no page was ever shown. */
    summary: () =>
      totalPages
        ? {
            duration_sec: Math.max(0, Math.round((Date.now() - startedAtMs) / 1000)),
            pages_viewed: pagesViewed.size,
            max_page_reached: maxPageReached,
            total_pages: totalPages,
            zoom_used: zoomUsed,
            thumbnail_used: thumbnailUsed,
          }
        : null,
  }
}
