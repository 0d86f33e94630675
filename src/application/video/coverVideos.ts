/** Where a video stands in the window. */
export interface Sight {
  left: number
  top: number
  /** The share of it that is seen. */
  ratio: number
}

interface CoverVideo {
  look: () => Promise<Sight>
  setPlaying: (isPlaying: boolean) => void
}

interface Watched extends CoverVideo {
  sight?: Sight
  /** It was at the same place the last time. */
  isStill: boolean
}

const LOOK_MS = 250
const SEEN_ENOUGH = 0.8

/** In the order in which they came. */
const videos = new Set<Watched>()
let playing: Watched | undefined
let timer: ReturnType<typeof setInterval> | undefined

/**
 * Of all the cover videos that may play, one does: the first that is seen well enough. It begins only when the page has
 * come to rest, so that no scroll waits for it. Gives the function that takes the video out.
 */
export function watchCoverVideo(video: CoverVideo) {
  const watched: Watched = { ...video, isStill: false }
  videos.add(watched)
  timer ??= setInterval(() => void lookAtAll(), LOOK_MS)
  return () => {
    videos.delete(watched)
    if (playing === watched) playing = undefined
    if (videos.size) return
    clearInterval(timer)
    timer = undefined
  }
}

async function lookAtAll() {
  const looks = [...videos].map(async (video) => {
    const { sight: before } = video
    const sight = await video.look()
    Object.assign(video, { sight, isStill: before?.top === sight.top && before.left === sight.left })
  })
  await Promise.all(looks)
  choose()
}

const isSeen = ({ sight }: Watched) => sight !== undefined && sight.ratio >= SEEN_ENOUGH

/** The one that plays goes on while it is seen, however well others are. */
function choose() {
  if (playing && isSeen(playing)) return
  const [best] = [...videos]
    .filter((video) => isSeen(video) && video.isStill)
    .sort((a, b) => b.sight!.ratio - a.sight!.ratio || a.sight!.top - b.sight!.top)
  playing?.setPlaying(false)
  playing = best
  best?.setPlaying(true)
}
