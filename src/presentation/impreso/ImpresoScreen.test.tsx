import { act, configure, fireEvent, screen } from '@testing-library/react-native'
import { contentListQueryKeys } from '@/application/contenido/contentLists'
import { impresoStore } from '@/application/impreso/ImpresoStore'
import { calculateImpresoDate } from '@/shared/utils/impresoDates'
import { makeElemento, makeNota } from '../../../test/makeNota'
import { renderInApp } from '../../../test/renderInApp'
import ImpresoScreen from './ImpresoScreen'

// What the phone itself fades in stays clear here.
configure({ defaultIncludeHiddenElements: true })

const getImpreso = jest.spyOn(impresoStore, 'getImpreso').mockResolvedValue({ fecha: '', paginacion: [] })

const request = jest.spyOn(globalThis, 'fetch')
beforeEach(() => request.mockReset().mockReturnValue(new Promise(() => {})))

const open = (notas: ReturnType<typeof makeNota>[]) =>
  renderInApp(ImpresoScreen, {
    name: 'Impreso',
    stored: [{ key: contentListQueryKeys.section('portada-impresa'), data: { notas } }],
  })
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000))

it('opens the edition of the day that was chosen, and asks before it closes', async () => {
  open(
    [5, 4].map((day) => makeNota({ id: `${day}`, thumbnailUrl: '/p.jpg', displayDate: `2026-03-0${day}T02:00:00Z` })),
  )
  fireEvent.press(screen.getByLabelText('Abrir edición del 4 de marzo de 2026'))
  await settle()
  expect(calculateImpresoDate(getImpreso.mock.lastCall![0]!)).toBe('20260304')

  fireEvent.press(screen.getByLabelText('Solicitar cierre de edición impresa'))
  await settle()
  fireEvent.press(screen.getByText('Continuar leyendo'))
  await settle()
  expect(screen.getByText('No hay paginas disponibles para esta edicion.')).toBeOnTheScreen()
  fireEvent.press(screen.getByLabelText('Solicitar cierre de edición impresa'))
  await settle()
  fireEvent.press(screen.getByText('Cerrar edición'))
  await settle()
  expect(screen.queryByText('No hay paginas disponibles para esta edicion.')).toBeNull()
})

it('shows yesterday’s front page only until today’s has come', async () => {
  let answer: (reply: Response) => void = () => {}
  request.mockReturnValue(new Promise((resolve) => (answer = resolve)))
  open([4, 3].map((day) => makeNota({ id: `${day}`, displayDate: `2026-03-0${day}T12:00:00Z` })))
  await settle()
  expect(screen.getByLabelText('Abrir edición del 3 de marzo de 2026')).toBeOnTheScreen()
  answer(Response.json([5, 4].map((day) => makeElemento({ _id: `${day}`, display_date: `2026-03-0${day}T12:00:00Z` }))))
  await settle()
  expect(screen.getByLabelText('Abrir edición del 4 de marzo de 2026')).toBeOnTheScreen()
})

it('opens today’s edition also when its front page has no picture', async () => {
  open([makeNota({ thumbnailUrl: '' })])
  expect(screen.getByText('No hay imagen de portada disponible')).toBeOnTheScreen()
  fireEvent.press(screen.getByLabelText('Ver edición impresa'))
  await settle()
  expect(screen.getByText('No hay paginas disponibles para esta edicion.')).toBeOnTheScreen()
})
