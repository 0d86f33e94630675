import AsyncStorage from '@react-native-async-storage/async-storage'
import { create } from 'zustand'
import { readList, readNumber, readText } from '@/shared/utils/read'
import { createGate, keepOnDevice } from './keepOnDevice'

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)

const makeStore = () => create(() => ({ visits: 0, items: [] as string[] }))
const keep = (store: ReturnType<typeof makeStore>) =>
  keepOnDevice(store, 'store', {
    visits: readNumber,
    items: (stored) => readList(stored, (entry) => readText(entry).toLowerCase() || null),
  })

it.each([
  ['{"visits":3,"items":["a"]}', { visits: 3, items: ['a'] }],
  ['{"visits":3}', { visits: 3, items: [] }],
  ['{"visits":{},"items":["a",null,{},"b"]}', { visits: 0, items: ['a', 'b'] }],
  ['{"visits":', { visits: 0, items: [] }],
  ['null', { visits: 0, items: [] }],
])('starts with what the device holds: %s', async (stored, state) => {
  await AsyncStorage.setItem('store', stored)
  const store = makeStore()
  await keep(store)
  expect(store.getState()).toEqual(state)
})

it('gives the next start what was held at the last', async () => {
  const store = makeStore()
  await keep(store)
  store.setState({ visits: 8, items: ['z'] })
  const next = makeStore()
  await keep(next)
  expect(next.getState()).toEqual({ visits: 8, items: ['z'] })
})

it.each([
  ['one failed read costs nothing', 1, '{"visits":4,"items":["a"]}'],
  ['what cannot be read is not written over', 2, '{"visits":3,"items":["a"]}'],
])('%s', async (_, failures, left) => {
  jest.spyOn(console, 'error').mockImplementation()
  await AsyncStorage.setItem('store', '{"visits":3,"items":["a"]}')
  for (let i = 0; i < failures; i++) jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('busy'))
  const store = makeStore()
  await keep(store)
  store.setState(({ visits }) => ({ visits: visits + 1 }))
  expect(await AsyncStorage.getItem('store')).toBe(left)
})

it("a start's first change comes after what the device holds, and later ones happen at once", async () => {
  await AsyncStorage.setItem('store', '{"items":["a"]}')
  const store = makeStore()
  const restored = keep(store)
  const whenRestored = createGate(restored)
  const add = (item: string) => whenRestored(() => store.setState({ items: [...store.getState().items, item] }))
  add('b')
  await restored
  add('c')
  expect(store.getState().items).toEqual(['a', 'b', 'c'])
})
