import { act, configure, fireEvent, screen } from '@testing-library/react-native'
import { featureFlags } from '@/shared/config/featureFlags'
import { routeNamed } from '@/presentation/navigation/routes'
import { renderInApp } from '../../../test/renderInApp'
import HemerotecaScreen from './HemerotecaScreen'

const mockOpened = jest.fn((_props: { dateIso: string }) => null)
jest.mock('./HemerotecaFlipbookView', () => ({
  HemerotecaFlipbookView: (props: { dateIso: string }) => mockOpened(props),
}))

// What the phone itself fades in stays clear here.
configure({ defaultIncludeHiddenElements: true })

const type = (day: string, month: string, year: string) => {
  fireEvent.changeText(screen.getByLabelText('Día'), day)
  fireEvent.changeText(screen.getByLabelText('Mes'), month)
  fireEvent.changeText(screen.getByLabelText('Año'), year)
}
const valueOf = (label: string) => screen.getByLabelText(label).props.value as string

it('is a place of the app only where the build has it', () => {
  expect(routeNamed('Hemeroteca')!.isEnabled!()).toBe(false)
  jest.replaceProperty(featureFlags, 'ENABLE_HEMEROTECA_SECTION', true)
  expect(routeNamed('Hemeroteca')!.isEnabled!()).toBe(true)
})

it('opens the date that is typed, or says for three seconds why not', async () => {
  renderInApp(HemerotecaScreen, { name: 'Hemeroteca' })
  const consult = () => fireEvent.press(screen.getByText('Consultar edición'))

  type('31', '02', '1950')
  consult()
  expect(screen.getByText('Ingresa una fecha válida.')).toBeOnTheScreen()
  type('1', '1', '2001')
  consult()
  expect(screen.getByText(/disponible del 01\/10\/1916 al 31\/12\/2000/)).toBeOnTheScreen()
  await act(() => jest.advanceTimersByTimeAsync(3000))
  expect(screen.queryByText(/disponible del/)).toBeNull()
  expect(mockOpened).not.toHaveBeenCalled()

  type('7', '3', '1950')
  consult()
  await act(() => jest.advanceTimersByTimeAsync(0))
  expect(mockOpened.mock.lastCall![0]).toMatchObject({ dateIso: '1950-03-07' })
})

it('follows the calendar to the months beside, and no farther than the archive', () => {
  renderInApp(HemerotecaScreen, { name: 'Hemeroteca' })
  expect(screen.getByLabelText('Mes siguiente')).toBeDisabled()
  expect(screen.getByLabelText('Seleccionar 2001-01-01')).toBeDisabled()
  fireEvent.press(screen.getByLabelText('Seleccionar 2000-11-30'))
  expect(screen.getByText('Noviembre De 2000')).toBeOnTheScreen()
  expect([valueOf('Día'), valueOf('Mes'), valueOf('Año')]).toEqual(['30', '11', '2000'])
})
