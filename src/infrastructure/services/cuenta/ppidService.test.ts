import AsyncStorage from '@react-native-async-storage/async-storage'
import { ppidService } from './ppidService'

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)

it('names an installation once, and anew when its name was cleared', async () => {
  expect(await ppidService.hasPPID()).toBe(false)
  const [id, same] = await Promise.all([ppidService.getPPID(), ppidService.getPPID()])
  expect(same).toBe(id)
  expect(await AsyncStorage.getItem('user_ppid')).toBe(id)

  jest.spyOn(console, 'error').mockImplementation()
  jest.mocked(AsyncStorage.removeItem).mockRejectedValueOnce(new Error('broken'))
  await expect(ppidService.clearPPID()).rejects.toThrow('broken')
  expect(ppidService.getCached()).toBe(id)
  await ppidService.clearPPID()
  expect(await ppidService.hasPPID()).toBe(false)
  expect(await ppidService.getPPID()).not.toBe(id)
})
