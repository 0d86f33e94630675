import { act, screen } from '@testing-library/react-native'
import { useAutorStore } from '@/application/autores/useAutorStore'
import { mapAutorData } from '@/shared/utils/mappers/mapAutorData'
import { makeElemento, makeNota } from '../../../test/makeNota'
import { renderInApp } from '../../../test/renderInApp'
import ColumnistaScreen from './ColumnistaScreen'

const profile = { slug: 'beatriz', byline: 'Beatriz Lozada', role: 'Columnista' }

const answerWith = (notas: unknown[]) =>
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (url) => Response.json(String(url).includes('author-service') ? profile : notas))

it('shows at once what the device has of a columnist, and then what they wrote since', async () => {
  const held = { ...mapAutorData(profile), notas: [makeNota({ headline: 'La columna de agosto' })] }
  // The last refresh failed, which is no reason to leave it at that.
  useAutorStore.setState({ autores: { beatriz: held }, error: { beatriz: 'Network request failed' } })
  answerWith([makeElemento({ headlines_basic: 'La columna de hoy' })])
  renderInApp(ColumnistaScreen, { name: 'ColumnistaScreen', params: { columnistaId: 'beatriz' } })
  expect(screen.getByText('La columna de agosto')).toBeOnTheScreen()
  expect(await screen.findByText('La columna de hoy')).toBeOnTheScreen()
})

it('asks again for notes that came empty when the reader comes back', async () => {
  answerWith([])
  const { navigation } = renderInApp(ColumnistaScreen, {
    name: 'ColumnistaScreen',
    params: { columnistaId: 'elena' },
  })
  expect(await screen.findByText(/no tiene artículos/)).toBeOnTheScreen()

  answerWith([makeElemento({ headlines_basic: 'La columna de hoy' })])
  act(() => navigation.navigate('SearchScreen'))
  act(() => navigation.goBack())
  expect(screen.getByText(/no tiene artículos/)).toBeOnTheScreen()
  expect(await screen.findByText('La columna de hoy')).toBeOnTheScreen()
})
