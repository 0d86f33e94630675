/** A cover video that may be the one that moves. */
interface AutoplayCandidate {
  /** Nothing but the others keeps it from moving. */
  canAutoplay: boolean
  /** The share of it that is seen. */
  visibleRatio: number
  /** Where it begins in the window. */
  top: number
  setActive: (isActive: boolean) => void
}

export const PORTADA_VIDEO_AUTOPLAY_VISIBILITY_THRESHOLD = 0.8

/** In the order in which they came. */
const candidates = new Map<string, AutoplayCandidate>()
let active: AutoplayCandidate | undefined

/** Of all the cover videos that may move, one does: `setActive` tells each whether it is the one. */
export function registerPortadaVideoAutoplayCandidate(id: string, setActive: AutoplayCandidate['setActive']) {
  candidates.set(id, { canAutoplay: false, visibleRatio: 0, top: Infinity, setActive })
  setActive(false)
  recomputeActiveCandidate()
}

export function updatePortadaVideoAutoplayCandidate(id: string, news: Omit<AutoplayCandidate, 'setActive'>) {
  const candidate = candidates.get(id)
  if (!candidate) return
  Object.assign(candidate, news)
  recomputeActiveCandidate()
}

export function unregisterPortadaVideoAutoplayCandidate(id: string) {
  if (candidates.get(id) === active) active = undefined
  candidates.delete(id)
  recomputeActiveCandidate()
}

const isEligible = ({ canAutoplay, visibleRatio }: AutoplayCandidate) =>
  canAutoplay && visibleRatio >= PORTADA_VIDEO_AUTOPLAY_VISIBILITY_THRESHOLD

type Sight = Pick<AutoplayCandidate, 'visibleRatio' | 'top'>

export const bestSeenFirst = (a: Sight, b: Sight) => b.visibleRatio - a.visibleRatio || a.top - b.top

/** The one that moves goes on while it is seen, however well others are. */
function recomputeActiveCandidate() {
  if (active && isEligible(active)) return
  const before = active
  active = [...candidates.values()].filter(isEligible).sort(bestSeenFirst)[0]
  before?.setActive(false)
  active?.setActive(true)
}
