import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native'
import { Dimensions, StyleSheet } from 'react-native'
import type { Bloque } from '@/domain/entities/notaDetail'
import { makeStory } from '../../../../test/makeStory'
import { placeInWindow } from '../../../../test/placeInWindow'
import { renderInApp } from '../../../../test/renderInApp'
import { RenderBloques } from './RenderBloques'

jest.mock('@/platform/webView', () => ({ WebView: 'WebView' }))

const request = jest.spyOn(globalThis, 'fetch')
jest.spyOn(console, 'error').mockImplementation()

beforeEach(() => {
  request
    .mockReset()
    .mockImplementation(async (url) =>
      String(url).includes('PERDIDA') ? new Response('', { status: 404 }) : Response.json(makeStory({ _id: 'OTRA' })),
    )
})

const show = (contenido: Bloque[], props: Partial<Parameters<typeof RenderBloques>[0]> = {}) =>
  renderInApp(<RenderBloques contenido={contenido} {...props} />)

const texto = (contenido: string): Bloque => ({ tipo: 'texto', contenido })

it('leaves each post as it is when a live article gets a new one on top', () => {
  placeInWindow(0, 300)
  const post = (id: number): Bloque => ({
    tipo: 'oembed',
    contenido: `<blockquote class="twitter-tweet"><a href="https://x.com/ana/status/${id}"></a></blockquote>`,
  })
  show([post(1), post(2), post(2)])
  act(() => jest.advanceTimersByTime(0))
  fireEvent(screen.UNSAFE_getAllByType('WebView' as never)[0]!, 'error', { nativeEvent: {} })
  screen.rerender(<RenderBloques contenido={[post(3), post(1), post(2), post(2)]} />)
  const failed = screen.getAllByLabelText(/^Contenido multimedia/).map((box) => !!within(box).queryByText(/No se pudo/))
  expect(failed).toEqual([false, true, false, false])
})

it('tells where in the article each block stands, pictures counted', () => {
  show([
    { tipo: 'header', contenido: 'Horarios' },
    texto('Abre a las cinco.'),
    { tipo: 'imagen', url: 'https://fotos.test/a.jpg', caption: 'Terminal' },
    { tipo: 'lista', items: ['Lunes', '', 'Martes'] },
  ])
  for (const label of ['Párrafo 2 de 4', 'Lista 4 de 4, 2 elementos', 'Elemento 2 de 2']) {
    expect(screen.getByLabelText(label)).toBeOnTheScreen()
  }
  expect(screen.getByText('Terminal')).toBeOnTheScreen()
})

it('lets a screen reader read the words inside a labelled block, not its label alone', () => {
  show([texto('Abre a las cinco.'), { tipo: 'lista', items: ['Lunes'] }])
  for (const words of ['Abre a las cinco.', 'Lunes']) expect(screen.getByText(words).props.accessible).toBe(true)
})

it('has its subheadings and the titles of live entries found as headings, by their words', () => {
  show([
    { tipo: 'header', contenido: 'Horarios <i>de invierno</i>' },
    { tipo: 'tiempo', titulo: 'Sale el primer tren', contenido: '<p>A las cinco.</p>', timestamp: 0 },
  ])
  expect(screen.getByRole('heading', { name: 'Horarios de invierno' })).toBeOnTheScreen()
  expect(screen.getByRole('heading', { name: 'Sale el primer tren' })).toBeOnTheScreen()
})

it('gives every paragraph and list lines that its letters fit in, at the largest text size', () => {
  show([texto('<p>Párrafo</p><ul><li>Punto</li></ul><h2>Título</h2>')], { fontSizeMultiplier: 1.6 })
  for (const text of ['Párrafo', 'Punto', 'Título']) {
    const { fontSize = 0, lineHeight = 0 } = StyleSheet.flatten(screen.getByText(text).props.style)
    expect(fontSize).toBeGreaterThan(28)
    expect(lineHeight / fontSize).toBeCloseTo(1.5, 1)
  }
})

it('gives a picture the height that fits it, once it is there', () => {
  show([{ tipo: 'imagen', url: 'https://fotos.test/alta.jpg', caption: 'Andén' }])
  const boxHeight = () => {
    let node = screen.getByLabelText('Andén')
    while (!StyleSheet.flatten(node.props.style)?.height) node = node.parent!
    return StyleSheet.flatten(node.props.style).height
  }
  expect(boxHeight()).toBe(200)
  fireEvent(screen.getByLabelText('Andén'), 'load', { nativeEvent: { source: { width: 1200, height: 800 } } })
  expect(boxHeight()).toBe((Dimensions.get('window').width * 800) / 1200)
})

it('shows the articles that it refers to, and says which could not be loaded', async () => {
  const { place } = show([
    { tipo: 'referencia', contenido: 'OTRA' },
    { tipo: 'referencia', contenido: 'PERDIDA' },
  ])
  await waitFor(() => expect(screen.getAllByText('Error al cargar relacionadas.')).toHaveLength(2))
  fireEvent.press(screen.getByText('Ciudad estrena ciclovía de 12 kilómetros'))
  await waitFor(() => expect(place()).toMatchObject({ name: 'NotaA', params: { id: 'OTRA', source: 'RelatedCard' } }))
})

it('opens an article to read next on top of this one, and follows no such link to another site', async () => {
  const link = (address: string, title: string): Bloque => ({
    tipo: 'leetambien',
    contenido: `<b>Lee también:</b> <a href="${address}">${title}</a>`,
  })
  const { place, navigation } = show([
    link('https://otro.test/x/y/', 'De otro sitio'),
    link('/opinion/ana/tren/', 'Tren y ciudad'),
  ])
  fireEvent.press(screen.getByText('De otro sitio'))
  fireEvent.press(screen.getByText('Tren y ciudad'))
  await waitFor(() =>
    expect(place()).toMatchObject({ name: 'NoteOpinionScreen', params: { urlPath: '/opinion/ana/tren' } }),
  )
  expect(navigation.getRootState()?.routes).toHaveLength(2)
})

it('follows a link in the text once when it is tapped twice in a hurry', async () => {
  const { navigation } = show([texto('Lee <a href="/deportes/final/">la final</a>')])
  const moved = jest.fn()
  navigation.addListener('state', moved)
  const link = screen.getByText('la final')
  const tap = () => act(async () => fireEvent.press(link))
  await tap()
  await tap()
  expect(moved).toHaveBeenCalledTimes(1)
  jest.advanceTimersByTime(500)
  await tap()
  expect(moved).toHaveBeenCalledTimes(2)
})

it.each([
  [0, 5, '12:05 AM'],
  [12, 30, '12:30 PM'],
  [13, 7, '1:07 PM'],
])('times a live entry of %i:%i by the reader’s clock', (hours, minutes, time) => {
  const timestamp = new Date(2026, 5, 11, hours, minutes).getTime()
  show([{ tipo: 'tiempo', contenido: '<p>Sale el tren</p>', timestamp }])
  expect(screen.getByText(time)).toBeOnTheScreen()
})
