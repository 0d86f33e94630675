import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { modalManager } from '@/application/overlays/modalManager'
import { share } from '@/platform/share'
import { makeElemento } from '../../../test/makeNota'
import { makeStory } from '../../../test/makeStory'
import { renderInApp } from '../../../test/renderInApp'
import NotaScreenA from './NotaScreenA'

jest.mock('@/platform/webView', () => ({ WebView: 'WebView' }))

const request = jest.spyOn(globalThis, 'fetch')
for (const level of ['error', 'warn'] as const) jest.spyOn(console, level).mockImplementation()

const withPicture = (_id: string, headlines_basic: string) => makeElemento({ _id, headlines_basic })

/** What the content service answers: the article, its section and everything else. */
let story: () => Promise<Response>
const section = [
  withPicture('NOTACICLOVIA', 'La que se está leyendo'),
  withPicture('OTRA', 'Más ciclovías'),
  makeElemento({ _id: 'SINFOTO', headlines_basic: 'Sin foto', promo_items: {} }),
]

beforeEach(() => {
  story = async () => Response.json(makeStory())
  request.mockImplementation((url) =>
    String(url).includes('/stories') ? story() : Promise.resolve(Response.json({ content_elements: section })),
  )
})

const open = ({ online = true } = {}) =>
  renderInApp(NotaScreenA, { online, name: 'NotaA', params: { id: 'NOTACICLOVIA' } })

it('offers other articles of the section that have a picture, never the one being read', async () => {
  open()
  await waitFor(() => expect(screen.getByText('Más de Metrópoli')).toBeOnTheScreen())
  expect(screen.getByLabelText(/^Carrusel de artículos: Más de Metrópoli, 1 artículos/)).toBeOnTheScreen()
  expect(screen.getAllByText('Más ciclovías').length).toBeGreaterThan(0)
})

it('says that an article does not exist', async () => {
  story = async () => new Response('', { status: 404 })
  open()
  await waitFor(() => expect(screen.getByText('Error cargando la nota')).toBeOnTheScreen())
})

it('names the missing connection, and opens by itself when it is back', async () => {
  const { setOnline } = open({ online: false })
  expect(await screen.findByText('Sin conexión a internet', {}, { timeout: 20_000 })).toBeOnTheScreen()
  setOnline(true)
  expect(await screen.findByText('El tramo une tres barrios')).toBeOnTheScreen()
})

it('asks again when the connection was too slow', async () => {
  story = () => Promise.reject(new Error('Request timeout after 15000ms'))
  open()
  const retry = await screen.findByText('Intentar de nuevo')
  story = async () => Response.json(makeStory())
  fireEvent.press(retry)
  await waitFor(() => expect(screen.getByText('El tramo une tres barrios')).toBeOnTheScreen())
})

it.each([
  ['the sheet fails', () => Promise.reject(new Error('no sheet')), 'share.nativeUnavailable'],
  ['the link was copied', async () => ({ channel: 'copy-link', status: 'success' }) as const, 'share.copySuccess'],
  ['the reader closes the sheet', async () => ({ channel: 'system-sheet', status: 'cancel' }) as const, undefined],
])('when %s, the reader is told what they cannot see', async (_case, outcome, prompt) => {
  jest.spyOn(share, 'share').mockImplementation(outcome)
  open()
  const button = await screen.findByLabelText('Compartir articulo')
  await act(async () => fireEvent.press(button))
  expect(share.share).toHaveBeenCalled()
  expect(modalManager.getSnapshot().prompts[0]?.type).toBe(prompt)
})
