import useEffectiveDeviceSize from '@/application/layout/useEffectiveDeviceSize'
import type { VideoEntry } from '@/domain/entities/video'
import { CarouselTrack } from '@/presentation/components/carousels/CarouselTrack'
import { useCarousel } from '@/presentation/components/carousels/useCarousel'
import { getResponsiveVideoCarouselSizes } from '@/shared/utils/dimensions/layoutSizes'
import { VideoCard } from './VideoCard'

const GAP = 12

interface VideoCarouselProps {
  videos: VideoEntry[]
  variant?: string
  label?: string
  openInFullscreen?: boolean
}

/** Videos in a row. */
export function VideoCarousel({ videos, variant, label = 'Videos', openInFullscreen }: VideoCarouselProps) {
  const { width } = useEffectiveDeviceSize()
  const { cardW, cardH, gapPx } = getResponsiveVideoCarouselSizes(width)
  const carousel = useCarousel({ count: videos.length, pitch: cardW + GAP, endless: false, peeking: 1 })
  return (
    <CarouselTrack
      carousel={carousel}
      // In line with the title above.
      sideSpace={2 * gapPx}
      keyOf={(position) => videos[position]!.id}
      aria-label={label}
      renderItem={(position) => (
        <VideoCard
          item={videos[position]!}
          cardWidth={cardW}
          cardHeight={cardH}
          variant={variant}
          openInFullscreen={openInFullscreen}
        />
      )}
    />
  )
}
