import AsyncStorage from '@react-native-async-storage/async-storage'
import { create } from 'zustand'
import { keepOnDevice } from './keepOnDevice'

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)

it.each([
  ['{"visits":3,"items":["a"]}', { visits: 3, items: ['a'] }],
  ['{"visits":3}', { visits: 3, items: [] }],
  ['{"visits":', { visits: 0, items: [] }],
  ['null', { visits: 0, items: [] }],
])('starts with what the device holds: %s', async (stored, state) => {
  await AsyncStorage.setItem('store', stored)
  const store = create(() => ({ visits: 0, items: [] as string[] }))
  await keepOnDevice(store, 'store', ['visits', 'items'])
  expect(store.getState()).toEqual(state)
})
