import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { DeviceEventEmitter } from 'react-native'
import { openUrl } from '@/platform/openUrl'
import type { AppUpdateInfo } from '@/shared/utils/parsers/parseAppUpdateResponse'
import { AppUpdateCard } from './AppUpdateCard'

const onPutOff = jest.fn()

function show(info: Partial<AppUpdateInfo>) {
  onPutOff.mockReset()
  const updateInfo: AppUpdateInfo = {
    updateMode: 'soft',
    minVersion: 3,
    latestVersion: 4,
    currentVersion: 3,
    forceUpdate: false,
    message: '',
    storeUrl: 'https://tienda.test/app',
    ...info,
  }
  render(<AppUpdateCard visible updateInfo={updateInfo} onPutOff={onPutOff} />)
}

const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'))

it('lets the reader put an optional update off', () => {
  show({ message: 'Ya hay crucigrama.' })
  expect(screen.getByText('Ya hay crucigrama.')).toBeOnTheScreen()
  fireEvent.press(screen.getByRole('button', { name: 'Actualizar más tarde' }))
  pressBack()
  expect(onPutOff).toHaveBeenCalledTimes(2)
})

it('insists on a compulsory one, and opens the store', async () => {
  jest.spyOn(openUrl, 'canOpen').mockResolvedValue(true)
  const open = jest.spyOn(openUrl, 'open').mockResolvedValue()
  show({ updateMode: 'force' })
  pressBack()
  expect(onPutOff).not.toHaveBeenCalled()
  expect(screen.queryByText('Ahora no')).toBeNull()

  fireEvent.press(screen.getByRole('button', { name: 'Actualizar la aplicación' }))
  await waitFor(() => expect(open).toHaveBeenCalledWith('https://tienda.test/app'))
})
