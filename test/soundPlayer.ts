import { openSound } from '@/platform/audioPlayer'
import type { SoundReport } from '@/platform/audioPlayer/types'

/** In place of the device's player. Mock `@/platform/audioPlayer` with `{ openSound: jest.fn() }`. */
export interface FakeSound {
  url: string
  play: jest.Mock
  pause: jest.Mock
  seek: jest.Mock
  setRate: jest.Mock
  release: jest.Mock
  /** What the device says. */
  report: (report: Partial<SoundReport>) => void
}

/** Every sound that the app opens from now on, in order. */
export function listenToSounds(): FakeSound[] {
  const sounds: FakeSound[] = []
  jest.mocked(openSound).mockImplementation((url, onReport) => {
    const [play, pause, seek, setRate, release] = Array.from({ length: 5 }, () => jest.fn()) as [
      jest.Mock,
      jest.Mock,
      jest.Mock,
      jest.Mock,
      jest.Mock,
    ]
    const report = (news: Partial<SoundReport>) => onReport({ state: 'playing', position: 0, duration: 100, ...news })
    const sound = { url, play, pause, seek, setRate, release, report }
    sounds.push(sound)
    return sound
  })
  return sounds
}
