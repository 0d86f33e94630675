import type { OpenSound, SoundState } from './types'

const EVENTS = ['playing', 'pause', 'waiting', 'seeking', 'seeked', 'timeupdate', 'durationchange', 'ended', 'error']

const stateOf = ({ error, ended, paused, readyState }: HTMLAudioElement): SoundState => {
  if (error) return 'failed'
  if (ended) return 'ended'
  if (paused) return 'paused'
  return readyState < HTMLMediaElement.HAVE_FUTURE_DATA ? 'loading' : 'playing'
}

/** The page's own element is all it takes. */
export const openSound: OpenSound = (url, onReport) => {
  const element = new Audio()
  element.preload = 'none'
  element.src = url

  const report = () => {
    const { currentTime: position, duration } = element
    onReport({ state: stateOf(element), position, duration: Number.isFinite(duration) ? duration : 0 })
  }
  const released = new AbortController()
  for (const event of EVENTS) element.addEventListener(event, report, { signal: released.signal })

  return {
    play() {
      if (element.error) {
        const { currentTime } = element
        element.load()
        element.currentTime = currentTime
      }
      // A browser refuses sound that nobody asked for, and a pause ends a start that is still under way.
      element.play().catch(() => released.signal.aborted || report())
    },
    pause: () => element.pause(),
    seek: (position) => {
      element.currentTime = position
    },
    replace(next) {
      element.src = next
    },
    setRate(rate) {
      element.playbackRate = rate
      element.defaultPlaybackRate = rate
    },
    release() {
      released.abort()
      element.pause()
      // Ends the download.
      element.removeAttribute('src')
      element.load()
    },
  }
}
