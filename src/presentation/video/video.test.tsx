import { act, fireEvent, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { useVideoStore } from '@/application/video/useVideoStore'
import { orientation } from '@/platform/orientation'
import { parseRuRedezevuvApiVideo, parseVideoToEntry } from '@/shared/utils/parsers/parseVideos'
import { placeInWindow } from '../../../test/placeInWindow'
import { renderInApp } from '../../../test/renderInApp'
import { PortadaVideoPlayer } from './PortadaVideoPlayer'
import { VideoCard } from './VideoCard'
import { VideoPlaybackProvider } from './VideoPlaybackProvider'
import { VideoPlayer } from './VideoPlayer'
import VideoScreen from './VideoScreen'

jest.mock('@/platform/audioPlayer', () => ({ openSound: jest.fn() }))
jest.mock('@/platform/webView', () => ({ WebView: 'WebView' }))
interface ListProps {
  data: unknown[]
  renderItem: (row: object) => ReactNode
  ListFooterComponent: ReactNode
  onEndReached: () => void
}
// Without a layout the real one draws no row.
jest.mock('@shopify/flash-list', () => ({
  FlashList: ({ data, renderItem, ListFooterComponent, onEndReached }: ListProps) => {
    const { createElement } = jest.requireActual<typeof import('react')>('react')
    const { View } = jest.requireActual<typeof import('react-native')>('react-native')
    const rows = data.map((item, index) => renderItem({ item, index }))
    return createElement(View, { testID: 'list', onTouchEnd: onEndReached }, ...rows, ListFooterComponent)
  },
}))

beforeEach(() => useVideoStore.getState().clearVideos())

const request = jest.spyOn(globalThis, 'fetch')
const video = (youtubeId: string) => ({ youtubeId, title: `Video ${youtubeId}`, thumbnail: '', publishedAt: '' })

it('adds page after page, each video once, and asks again for a page that failed', async () => {
  request.mockImplementation(async (url) => {
    const isFirst = !String(url).includes('pageToken=P%202')
    return Response.json(
      isFirst ? { videos: [video('a'), video('b')], nextPageToken: 'P 2' } : { videos: [video('b'), video('c')] },
    )
  })
  renderInApp(VideoScreen, { name: 'VideoScreen' })
  await screen.findByText('Video b')

  const reachEnd = () => fireEvent(screen.getByTestId('list'), 'touchEnd')
  request.mockResolvedValueOnce(new Response('', { status: 500 }))
  reachEnd()
  await screen.findByText('No se pudo cargar más videos')
  fireEvent.press(screen.getByLabelText('Reintentar cargar más videos'))
  await screen.findByText('Video c')
  expect(screen.getAllByText(/^Video/)).toHaveLength(3)

  request.mockClear()
  reachEnd()
  expect(request).not.toHaveBeenCalled()
})

it('does not blame the connection for what the service answers', async () => {
  request.mockImplementation(async () => new Response('', { status: 504, statusText: 'Gateway Timeout' }))
  renderInApp(VideoScreen, { name: 'VideoScreen' })
  await screen.findByText('Error al cargar contenido')
})

it('plays a video when the reader says so, and names a player that does not come', async () => {
  request.mockImplementation(async () => Response.json({ videos: [video('a')] }))
  renderInApp(VideoScreen, { name: 'VideoScreen' })
  fireEvent.press(await screen.findByLabelText('Ver video: Video a'))
  const page = () => screen.UNSAFE_getByType('WebView' as never).props
  expect(page().source.framed).not.toContain('autoplay')
  fireEvent.press(screen.getByLabelText('Reproducir video'))
  expect(page().source.framed).toContain('/embed/a?')
  expect(page().source.framed).toContain('autoplay=1')

  act(() => page().onRenderProcessGone())
  fireEvent.press(screen.getByText('Reintentar'))
  expect(page().source.framed).toContain('autoplay=1')
})

it('a card that is scrolled away ends its video and takes no taps', () => {
  const card = (isActive: boolean) => (
    <VideoCard item={parseVideoToEntry(parseRuRedezevuvApiVideo(video('a'))!)} isActive={isActive} />
  )
  renderInApp(card(true))
  const player = () => screen.UNSAFE_getByType(VideoPlayer).props
  const tap = () => fireEvent.press(screen.getByLabelText('Ver video: Video a'))
  tap()
  expect(player().visible).toBe(true)
  screen.rerender(card(false))
  expect(player().visible).toBe(false)
  tap()
  expect(player().visible).toBe(false)
})

it('a video in full screen turns the phone for as long as it is open', async () => {
  const lock = jest.spyOn(orientation, 'lock').mockRejectedValue(new Error('Not supported'))
  const release = jest.spyOn(orientation, 'release').mockResolvedValue()
  const heard: string[] = []
  renderInApp(
    <VideoCard
      item={{ videoId: 'a', title: 'Video a' }}
      openInFullscreen
      onOpenedFullscreen={({ videoId }) => heard.push(`opened ${videoId}`)}
      onClosedFullscreen={({ videoId }) => heard.push(`closed ${videoId}`)}
    />,
  )
  fireEvent.press(screen.getByLabelText('Ver video: Video a'))
  expect(lock).toHaveBeenCalledWith('landscape')
  expect(release).not.toHaveBeenCalled()
  expect(screen.UNSAFE_getByType(VideoPlayer).props).toMatchObject({ id: 'a', visible: true })
  fireEvent.press(screen.getByLabelText('Cerrar video'))
  expect(release).toHaveBeenCalledTimes(1)
  expect(heard).toEqual(['opened a', 'closed a'])
})

it('a cover video moves only on the screen that is shown', async () => {
  placeInWindow(0, 200)
  const { navigation } = renderInApp(
    <VideoPlaybackProvider>
      <PortadaVideoPlayer url="https://media.test/tren.webm" />
    </VideoPlaybackProvider>,
  )
  const moving = () => screen.UNSAFE_queryAllByType('VideoView' as never).length
  expect(moving()).toBe(0)
  await act(() => jest.advanceTimersByTimeAsync(500))
  expect(moving()).toBe(1)
  act(() => navigation.navigate('VideoScreen'))
  expect(moving()).toBe(0)
})
