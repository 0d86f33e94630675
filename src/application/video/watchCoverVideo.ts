import {
  bestSeenFirst,
  registerPortadaVideoAutoplayCandidate,
  unregisterPortadaVideoAutoplayCandidate,
  updatePortadaVideoAutoplayCandidate,
} from './portadaVideoAutoplay'

/** Where a video stands in the window. */
export interface Sight {
  left: number
  top: number
  /** The share of it that is seen. */
  visibleRatio: number
}

interface Watched {
  id: string
  look: () => Promise<Sight>
  sight?: Sight
  isActive: boolean
}

const LOOK_MS = 250

const videos = new Set<Watched>()
let count = 0
let timer: ReturnType<typeof setInterval> | undefined

/**
 * Lets a cover video move while it is the one to do so. It begins only when the page has come to rest, so that no scroll
 * waits for it. Gives the function that ends it.
 */
export function watchCoverVideo(look: Watched['look'], setActive: (isActive: boolean) => void) {
  const video: Watched = { id: `portada-video-${++count}`, look, isActive: false }
  const tell = (isActive: boolean) => {
    video.isActive = isActive
    setActive(isActive)
  }
  videos.add(video)
  registerPortadaVideoAutoplayCandidate(video.id, tell)
  timer ??= setInterval(() => void lookAtAll(), LOOK_MS)
  return () => {
    videos.delete(video)
    unregisterPortadaVideoAutoplayCandidate(video.id)
    tell(false)
    if (videos.size) return
    clearInterval(timer)
    timer = undefined
  }
}

async function lookAtAll() {
  const looks = [...videos].map(async (video) => {
    const { id, sight: before } = video
    const sight = await video.look()
    video.sight = sight
    const isStill = before?.top === sight.top && before.left === sight.left
    return { id, canAutoplay: isStill || video.isActive, visibleRatio: sight.visibleRatio, top: sight.top }
  })
  const news = await Promise.all(looks)
  // The first to be told of begins.
  for (const { id, ...seen } of news.sort(bestSeenFirst)) updatePortadaVideoAutoplayCandidate(id, seen)
}
