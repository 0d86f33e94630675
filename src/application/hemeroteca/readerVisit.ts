/** How the reader uses one opened edition, for analytics. Pages count from 1. */
export function startVisit() {
  const startedAt = Date.now()
  const pagesViewed = new Set<number>()
  let totalPages = 0
  let zoomUsed = false
  let thumbnailUsed = false

  return {
    see(index: number, count = totalPages) {
      pagesViewed.add(index + 1)
      totalPages = Math.max(totalPages, count)
    },
    zoom(scale: number) {
      zoomUsed ||= scale > 1.01
    },
    pickThumbnail(index: number) {
      thumbnailUsed = true
      this.see(index)
    },
    /** Null when no page was ever shown. */
    summary: () =>
      totalPages
        ? {
            duration_sec: Math.max(0, Math.round((Date.now() - startedAt) / 1000)),
            pages_viewed: pagesViewed.size,
            max_page_reached: Math.max(...pagesViewed),
            total_pages: totalPages,
            zoom_used: zoomUsed,
            thumbnail_used: thumbnailUsed,
          }
        : null,
  }
}
