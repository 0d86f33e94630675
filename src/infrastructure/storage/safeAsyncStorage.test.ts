import AsyncStorage from '@react-native-async-storage/async-storage'
import { ASYNC_STORAGE_ENTRY_MAX_BYTES, safeAsyncStorage } from './safeAsyncStorage'

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)

const largest = 'a'.repeat(ASYNC_STORAGE_ENTRY_MAX_BYTES)

it('keeps the last text that fits when a larger one comes', async () => {
  await expect(safeAsyncStorage.setItem('lectura', largest)).resolves.toBe(true)
  await expect(safeAsyncStorage.setItem('lectura', `${largest}a`)).resolves.toBe(false)
  await expect(safeAsyncStorage.getItem('lectura')).resolves.toBe(largest)
})

it('tells a persisted store that its state was not saved', async () => {
  const storage = safeAsyncStorage.createStoreStorage()
  await expect(storage.setItem('video-store', `${largest}a`)).rejects.toThrow('video-store')
})

it('never rejects when the store fails', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation()
  const failure = new Error('QuotaExceeded')
  const { getItem, setItem, removeItem, getAllKeys, clear } = jest.mocked(AsyncStorage)
  for (const operation of [getItem, getItem, setItem, removeItem, getAllKeys, clear])
    operation.mockRejectedValueOnce(failure)

  await expect(safeAsyncStorage.getItem('lectura')).resolves.toBeNull()
  await expect(safeAsyncStorage.setItem('lectura', 'nota')).resolves.toBe(false)
  await expect(safeAsyncStorage.removeItem('lectura')).resolves.toBe(false)
  await expect(safeAsyncStorage.getAllKeys()).resolves.toEqual([])
  await expect(safeAsyncStorage.clear()).resolves.toBe(false)
  expect(report).toHaveBeenCalledWith('[RE1]', '[SafeAsyncStorage] Error escribiendo', {
    key: 'lectura',
    error: failure,
  })
})
