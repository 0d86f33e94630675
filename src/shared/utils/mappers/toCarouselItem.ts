import type { CarouselItem } from '@/domain/entities/carouselItem'
import type { NotaSummary } from '@/domain/entities/nota'

/** A note as a slide of the front page's large carousels. */
export const toCarouselItem = (nota: NotaSummary): CarouselItem => ({
  id: nota.id,
  image: { uri: nota.fullSizeUrl || nota.thumbnailUrl },
  title: nota.headline,
  subtitle: nota.subheadline,
  displayDate: nota.displayDate,
  credits: nota.credits,
  section: nota.section,
  portadaVideoUrl: nota.portadaVideoUrl,
  url: nota.url,
})
