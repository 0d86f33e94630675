import type * as StoreModule from './useVideoStore'

const mockEntries = new Map<string, string>()
jest.mock('@react-native-async-storage/async-storage', () => ({
  getItem: async (key: string) => mockEntries.get(key) ?? null,
  setItem: async (key: string, value: string) => void mockEntries.set(key, value),
}))

const startApp = () => {
  let store!: typeof StoreModule
  jest.isolateModules(() => (store = jest.requireActual('./useVideoStore')))
  return store.useVideoStore
}

it('asks after a restart only for what follows the list, which stays', async () => {
  const request = jest.spyOn(globalThis, 'fetch')
  const answer = (...ids: string[]) => {
    const videos = ids.map((youtubeId) => ({ youtubeId }))
    request.mockResolvedValueOnce(Response.json({ videos, nextPageToken: 'P2' }))
  }
  answer('a')
  await startApp().getState().fetchVideos()

  const store = startApp()
  answer('b', 'a')
  await store.getState().fetchVideos()
  expect(store.getState().videos.map(({ id }) => id)).toEqual(['a'])
  expect(store.getState()).toMatchObject({ hasMore: true, nextPageToken: 'P2' })
  await store.getState().fetchVideos()
  expect(request).toHaveBeenCalledTimes(2)
})
