import { openSound } from '.'

const mockHeard = new Set<string>()
const mockAlive = new Set<string>()

jest.mock('expo-audio', () => ({
  createAudioPlayer: (url: string) => {
    mockAlive.add(url)
    return {
      addListener: jest.fn(),
      removeAllListeners: jest.fn(),
      setPlaybackRate: jest.fn(),
      play: () => mockHeard.add(url),
      pause: () => mockHeard.delete(url),
      // As on the phone: neither ends the sound at once.
      remove: jest.fn(),
      release: () => mockAlive.delete(url),
    }
  },
}))

it('is silent when it is left, so that the next sound is heard alone', () => {
  const first = openSound('https://audio.test/uno.mp3', jest.fn())
  first.play()
  first.release()
  openSound('https://audio.test/dos.mp3', jest.fn()).play()
  expect([...mockHeard]).toEqual(['https://audio.test/dos.mp3'])
  expect([...mockAlive]).toEqual(['https://audio.test/dos.mp3'])
})
