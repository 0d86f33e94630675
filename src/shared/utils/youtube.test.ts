import { buildYouTubeEmbedUrl, extractYouTubeId } from './youtube'

it.each([
  ['https://www.youtube.com/watch?list=PL1&v=dQw4w9WgXcQ&t=30', 'dQw4w9WgXcQ'],
  ['https://youtu.be/dQw4w9WgXcQ?si=abc', 'dQw4w9WgXcQ'],
  ['//m.youtube.com/shorts/dQw4w9WgXcQ', 'dQw4w9WgXcQ'],
  ['https://www.youtube-nocookie.com/embed/dQw4w9WgXcQ', 'dQw4w9WgXcQ'],
  ['youtube.com/live/dQw4w9WgXcQ', 'dQw4w9WgXcQ'],
  ['yt:video:dQw4w9WgXcQ', 'dQw4w9WgXcQ'],
  [' dQw4w9WgXcQ ', 'dQw4w9WgXcQ'],
  ['https://www.youtube.com/embed/videoseries?list=PLabcdefghijklmnop', null],
  ['https://www.youtube.com/playlist?list=PLabcdefghijklmnop', null],
  ['https://www.youtube.com/embed/live_stream?channel=UCabcdefghijklmnop', null],
  ['corto', null],
  ['', null],
  [undefined, null],
])('finds the video of %s', (text, id) => expect(extractYouTubeId(text)).toBe(id))

it('tells the player which website shows it, and starts nothing unasked', () => {
  const settings = 'enablejsapi=1&playsinline=1&rel=0&modestbranding=1&origin=https%3A%2F%2Fwww.trevandal.test'
  expect(buildYouTubeEmbedUrl('a')).toBe(`https://www.youtube-nocookie.com/embed/a?${settings}`)
  expect(buildYouTubeEmbedUrl('a', { autoplay: true })).toBe(
    `https://www.youtube-nocookie.com/embed/a?${settings}&autoplay=1`,
  )
})
