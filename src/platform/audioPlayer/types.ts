export type SoundState = 'loading' | 'playing' | 'paused' | 'ended' | 'failed'

/** Times are in seconds; the duration is 0 while it is unknown. */
export interface SoundReport {
  state: SoundState
  position: number
  duration: number
}

export interface Sound {
  /** Also starts again after the end, and tries again after a failure. */
  play(): void
  pause(): void
  seek(position: number): void
  /** Prepares another sound in its place, from the start. */
  replace(url: string): void
  /** The voice keeps its pitch. */
  setRate(rate: number): void
  /** Ends it for good. No report follows. */
  release(): void
}

/** Prepares a sound. Nothing is fetched before it is played. */
export type OpenSound = (url: string, onReport: (report: SoundReport) => void) => Sound
