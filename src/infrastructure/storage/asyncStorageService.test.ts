import AsyncStorage from '@react-native-async-storage/async-storage'
import { asyncStorageService } from './asyncStorageService'

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)

beforeEach(async () => {
  jest.useFakeTimers()
  await AsyncStorage.clear()
  await asyncStorageService.storeData('menu', ['Nación'])
})
afterEach(() => jest.useRealTimers())

it('gives a value until it is older than asked, then removes it', async () => {
  jest.advanceTimersByTime(1000)
  await expect(asyncStorageService.getData('menu', 1000)).resolves.toEqual(['Nación'])
  jest.advanceTimersByTime(1)
  await expect(asyncStorageService.getData('menu')).resolves.toEqual(['Nación'])
  await expect(asyncStorageService.getData('menu', 1000)).resolves.toBeNull()
  await expect(asyncStorageService.getAllKeys()).resolves.toEqual([])
})

it('gives nothing for an old value that cannot be removed', async () => {
  jest.advanceTimersByTime(1)
  jest.mocked(AsyncStorage.removeItem).mockRejectedValueOnce(new Error('locked'))
  await expect(asyncStorageService.getData('menu', 0)).resolves.toBeNull()
})

it('keeps the older value when the new one is too large', async () => {
  await asyncStorageService.storeData('menu', 'a'.repeat(1_500_000))
  await expect(asyncStorageService.getData('menu')).resolves.toEqual(['Nación'])
})
