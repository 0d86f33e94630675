import { openSound } from '.'

const mockHeard = new Set<string>()
const mockAlive = new Set<string>()
const mockListeners = new Map<string, (status: object) => void>()

jest.mock('expo-audio', () => ({
  createAudioPlayer: (url: string) => {
    mockAlive.add(url)
    return {
      addListener: (_event: string, listener: () => void) => mockListeners.set(url, listener),
      removeAllListeners: () => mockListeners.delete(url),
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

it('takes no late report of the old sound for one of the sound in its place', () => {
  const onReport = jest.fn()
  const sound = openSound('https://audio.test/tres.mp3', onReport)
  sound.play()
  sound.replace('https://audio.test/cuatro.mp3')
  mockListeners.get('https://audio.test/tres.mp3')?.({ playbackState: 'ended', currentTime: 99, duration: 99 })
  expect(onReport).not.toHaveBeenCalled()

  sound.play()
  expect([...mockHeard]).toContain('https://audio.test/cuatro.mp3')
})
