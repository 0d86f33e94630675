import { openSound } from '@/platform/audioPlayer'
import type { SoundReport } from '@/platform/audioPlayer/types'

/** In place of the device's player. Mock `@/platform/audioPlayer` with `{ openSound: jest.fn() }`. */
export interface FakeSound {
  url: string
  play: jest.Mock
  pause: jest.Mock
  seek: jest.Mock
  replace: jest.Mock
  setRate: jest.Mock
  release: jest.Mock
  /** What the device says. */
  report: (report: Partial<SoundReport>) => void
}

/** Every sound that the app opens from now on, in order. */
export function listenToSounds(): FakeSound[] {
  const sounds: FakeSound[] = []
  jest.mocked(openSound).mockImplementation((url, onReport) => {
    const report = (news: Partial<SoundReport>) => onReport({ state: 'playing', position: 0, duration: 100, ...news })
    const sound = {
      url,
      play: jest.fn(),
      pause: jest.fn(),
      seek: jest.fn(),
      replace: jest.fn(),
      setRate: jest.fn(),
      release: jest.fn(),
      report,
    }
    sounds.push(sound)
    return sound
  })
  return sounds
}
