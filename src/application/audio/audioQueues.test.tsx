import AsyncStorage from '@react-native-async-storage/async-storage'
import { renderHook, waitFor } from '@testing-library/react-native'
import { makeNota } from '../../../test/makeNota'
import { QueryProvider } from '../contenido/QueryProvider'
import { queryClient } from '../contenido/queryClient'
import { useAudioTracksStore } from './useAudioTracksStore'
import { useHomeAudio } from './useHomeAudio'
import { useSectionAudioFetch } from './useSectionAudioFetch'

const request = jest.spyOn(globalThis, 'fetch')
jest.spyOn(console, 'error').mockImplementation()

const offered = (path: string) =>
  useAudioTracksStore.getState().queues[path]?.tracks.map(({ id, audioUrl }) => [id, audioUrl])
const open = (hook: () => void) => renderHook(hook, { wrapper: QueryProvider })

beforeEach(() => {
  jest.useFakeTimers()
  request.mockReset()
})
afterEach(() => queryClient.clear())

it('takes the sound that the notes carry, without asking for more', () => {
  const notas = [makeNota({ id: 'MUDA' }), makeNota({ id: 'SONORA', audioUrl: '/sonora.mp3' })]
  open(() => useHomeAudio(notas))
  expect(offered('__home__')).toEqual([['SONORA', '/sonora.mp3']])
  expect(request).not.toHaveBeenCalled()
})

it('asks for the latest sound once, and offers what belongs to the page', async () => {
  const audios = [
    { idarticulo: 'AJENA', urlaudio: '/ajena.mp3' },
    { idarticulo: 'B', urlaudio: '', audiofile: '/b.mp3' },
    { urlaudio: '/sin-id.mp3' },
    'rota',
  ]
  request.mockImplementation(async () => Response.json({ status: 0, audios }))
  const notas = [makeNota({ id: 'A' }), makeNota({ id: 'B' })]
  open(() => useHomeAudio(notas))
  await waitFor(() => expect(offered('__home__')).toEqual([['B', '/b.mp3']]))
  expect(request.mock.calls.map(([url]) => url)).toEqual([
    'https://audio.trevandal.test/audios?site=ruredezevuv&limit=25',
  ])
})

it('offers nothing when the service fails', async () => {
  request.mockImplementation(async () => new Response('', { status: 404 }))
  const notas = [makeNota()]
  open(() => useSectionAudioFetch('deportes', notas))
  await waitFor(() => expect(request).toHaveBeenCalled())
  expect(request.mock.calls[0]![0]).toContain('section=%2Fdeportes&offset=0&limit=10')
  expect(offered('/deportes')).toEqual([])
  await waitFor(() => expect(useAudioTracksStore.getState().hasSectionFetchError('/deportes')).toBe(true))
})

it('a download made before the last start is read back takes none of the others away', async () => {
  jest.useRealTimers()
  const stored = { trackId: 'A', localPath: '/a.mp3', sizeBytes: 100, isComplete: true }
  await AsyncStorage.setItem('nota-audio-storage', JSON.stringify({ downloads: { A: stored, B: { trackId: 'B' } } }))
  let fresh!: typeof import('./useAudioTracksStore')
  jest.isolateModules(() => {
    fresh = jest.requireActual('./useAudioTracksStore')
  })
  const { addDownload, getLocalPath, getTotalDownloadSize, removeDownload } = fresh.useAudioTracksStore.getState()
  addDownload('C', 'https://audio.test/c.mp3', '/c.mp3', 20)
  await fresh.audioTracksRestored
  expect(['A', 'B', 'C'].map(getLocalPath)).toEqual(['/a.mp3', null, '/c.mp3'])
  expect(getTotalDownloadSize()).toBe(120)
  removeDownload('A')
  expect(getLocalPath('A')).toBeNull()
})
