import { secureStore } from '@/platform/secureStore'
import { showBottomToast } from '@/shared/utils/showBottomToast'
import { selectFontSizeMultiplier, selectLineHeightMultiplier, useFontSizeStore } from './useFontSizeStore'

const mockCopies = new Map<string, string>()
jest.mock('@/platform/keyValue', () => ({
  keyValue: {
    getItem: async (key: string) => mockCopies.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockCopies.set(key, value),
  },
}))
jest.mock('@/platform/secureStore', () => ({ secureStore: { getItem: jest.fn(async () => null), setItem: jest.fn() } }))
jest.mock('@/shared/utils/showBottomToast', () => ({ showBottomToast: jest.fn() }))

const store = jest.mocked(secureStore)
const { cycleFontSize, loadFontSizeFromStorage, setFontSize } = useFontSizeStore.getState()

beforeEach(() => {
  jest.clearAllMocks()
  mockCopies.clear()
  useFontSizeStore.setState({ fontSize: 'normal', isLoaded: false })
})

test.each([
  ['the stored choice', async () => 'large', 'large', 1.6, 1.5],
  ['the default for an unknown text', async () => 'LARGE', 'normal', 1.3, 1.4],
  ['the default when nothing can be read', () => Promise.reject(new Error('locked')), 'normal', 1.3, 1.4],
])('starts with %s', async (_, read, fontSize, multiplier, lineHeight) => {
  store.getItem.mockImplementationOnce(read)
  await loadFontSizeFromStorage()
  const state = useFontSizeStore.getState()
  expect(state).toMatchObject({ fontSize, isLoaded: true })
  expect([selectFontSizeMultiplier(state), selectLineHeightMultiplier(state)]).toEqual([multiplier, lineHeight])
})

test('a start does not wait for the secure store', async () => {
  store.getItem.mockReturnValueOnce(new Promise(() => {}))
  void loadFontSizeFromStorage()
  await new Promise((resolve) => setTimeout(resolve))
  expect(useFontSizeStore.getState().isLoaded).toBe(true)

  await setFontSize('large')
  useFontSizeStore.setState({ fontSize: 'normal', isLoaded: false })
  await loadFontSizeFromStorage()
  expect(useFontSizeStore.getState()).toMatchObject({ fontSize: 'large', isLoaded: true })
})

test('the last choice counts, though a full device kept the copy of an older one', async () => {
  mockCopies.set('font_size_preference', 'small')
  store.getItem.mockResolvedValueOnce('large')
  await loadFontSizeFromStorage()
  expect(useFontSizeStore.getState().fontSize).toBe('large')
  expect(mockCopies.get('font_size_preference')).toBe('large')
})

test('hurried presses end with the last one stored, though the first write is slow', async () => {
  let onDisk = ''
  const waits = [30, 0, 0]
  store.setItem.mockImplementation(async (_, value) => {
    await new Promise((resolve) => setTimeout(resolve, waits.shift()))
    onDisk = value
  })

  cycleFontSize()
  cycleFontSize()
  cycleFontSize()
  expect(useFontSizeStore.getState().fontSize).toBe('normal')
  expect(jest.mocked(showBottomToast).mock.calls).toEqual([['Letra Grande'], ['Letra Chica'], ['Letra Mediana']])

  await setFontSize('large')
  expect(onDisk).toBe('large')
})

test('a failed write keeps the size for this run and does not stop the next write', async () => {
  store.setItem.mockRejectedValueOnce(new Error('full'))
  await setFontSize('small')
  expect(useFontSizeStore.getState().fontSize).toBe('small')
  await setFontSize('large')
  expect(store.setItem).toHaveBeenLastCalledWith('font_size_preference', 'large')
})
