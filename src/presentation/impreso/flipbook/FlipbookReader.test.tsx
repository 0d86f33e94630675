import { act, configure, fireEvent, screen } from '@testing-library/react-native'
import { createRef, useEffect, useState, type ReactElement } from 'react'
import type { PageData } from '@/domain/entities/flipbook'
import { renderInApp } from '../../../../test/renderInApp'
import { FlipbookReader } from './FlipbookReader'
import type { NativeFlipbookViewHandle } from './NativeFlipbookView'

// Jest fetches no code on demand.
jest.mock('@/presentation/overlays/overlayOnDemand', () => ({
  ...jest.requireActual('@/presentation/overlays/overlayOnDemand'),
  useOnDemand: () => jest.requireActual('./NativeFlipbookView'),
}))
jest.spyOn(console, 'error').mockImplementation()

// The pages beside the open one are there, but not for a screen reader.
configure({ defaultIncludeHiddenElements: true })

const MESSAGES = { loading: 'Cargando…', empty: 'No hay páginas.', loadError: 'No se pudo cargar.' }
const EDITION = { visible: true, sourceKey: 'hoy', messages: MESSAGES }
const page = (id: number, url = `https://crm.test/${id}.jpg`): PageData => ({ id, url, urlt: '', doble: '0' })
const PAGES = [1, 2, 3].map((id) => page(id))

const load = (name: string) =>
  fireEvent(screen.getByLabelText(name).children[0] as never, 'load', { source: { width: 1000, height: 1600 } })
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

it('shows the first page while the others are on their way', async () => {
  let finish = (_pages: PageData[]) => {}
  renderInApp(
    <FlipbookReader
      {...EDITION}
      loadPages={({ onPagesLoaded }) => {
        onPagesLoaded(PAGES)
        return new Promise((resolve) => (finish = resolve))
      }}
    />,
  )
  expect(screen.getByText('1 / 3')).toBeOnTheScreen()
  await act(async () => finish(PAGES))
  expect(screen.getByLabelText('Página 1')).toBeOnTheScreen()
})

it('says of a page alone that it failed, and takes it back when the page comes after all', async () => {
  const onError = jest.fn()
  renderInApp(<FlipbookReader {...EDITION} loadPages={async () => PAGES} nativeFlipbookProps={{ onError }} />)
  await pass(0)
  // Until the first page has had its chance, no other takes the connection from it.
  expect(screen.queryByLabelText('Página 2')).toBeNull()
  await pass(3000)
  expect(screen.getByText('Error al cargar página 1')).toBeOnTheScreen()
  load('Página 2')
  fireEvent(screen.getByLabelText('Página 3').children[0] as never, 'error', { error: '404' })
  await pass(3000)
  expect(screen.queryByText('Error al cargar página 2')).toBeNull()
  expect(onError.mock.calls.map(([error]) => error.message)).toEqual([
    'Timed out loading page 1',
    'Failed to load page 3',
  ])
  const retries = screen.getAllByRole('button', { name: 'Reintentar', includeHiddenElements: false })
  expect(retries).toHaveLength(1)

  load('Página 1')
  expect(screen.queryByText('Error al cargar página 1')).toBeNull()
  load('Página 3')
  expect(screen.getByText('Error al cargar página 3')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Reintentar'))
  await pass(0)
  load('Página 3')
  expect(screen.queryByText('Error al cargar página 3')).toBeNull()
})

it.each([
  ['a failure', () => Promise.reject(new Error('500')), MESSAGES.loadError],
  ['no pages', () => Promise.resolve([]), MESSAGES.empty],
])('tells %s', async (_, loadPages, message) => {
  renderInApp(<FlipbookReader {...EDITION} loadPages={loadPages} />)
  await pass(0)
  expect(screen.getByText(message)).toBeOnTheScreen()
})

it('loads by itself once the connection is back', async () => {
  const loadPages = jest.fn(async () => PAGES).mockRejectedValueOnce(new Error('Network request failed'))
  const { setOnline } = renderInApp(<FlipbookReader {...EDITION} loadPages={loadPages} />, { online: false })
  await pass(0)
  expect(screen.getByText(MESSAGES.loadError)).toBeOnTheScreen()
  setOnline(true)
  await pass(0)
  expect(screen.getByText('1 / 3')).toBeOnTheScreen()
})

it('brings a page that failed without a connection once that is back', async () => {
  const { setOnline } = renderInApp(<FlipbookReader {...EDITION} loadPages={async () => PAGES} />)
  await pass(0)
  load('Página 1')
  setOnline(false)
  fireEvent(screen.getByLabelText('Página 2').children[0] as never, 'error', { error: 'Failed to fetch' })
  expect(screen.getByText('Error al cargar página 2')).toBeOnTheScreen()
  setOnline(true)
  await pass(0)
  load('Página 2')
  expect(screen.queryByText('Error al cargar página 2')).toBeNull()
})

it('asks for the address of the page on the screen, and forgets those of the others', async () => {
  const refreshPage = jest.fn(async ({ id }: PageData) => page(id, `https://firma.test/${id}?sig=1`))
  renderInApp(
    <FlipbookReader
      {...EDITION}
      retainHydratedPages={false}
      nativeFlipbookProps={{ preloadPages: 0 }}
      loadPages={async () => [page(1), page(2, ''), page(3, '')]}
      refreshPage={refreshPage}
    />,
  )
  await pass(0)
  load('Página 1')
  fireEvent.press(screen.getByLabelText('Página siguiente'))
  await pass(0)
  expect(screen.getByLabelText('Página 2')).toBeOnTheScreen()
  fireEvent.press(screen.getByLabelText('Página anterior'))
  await pass(0)
  expect(refreshPage.mock.calls.map(([{ id }]) => id)).toEqual([2, 1])
})

it('loads another edition afresh, after what belongs to the last one has gone', async () => {
  const steps: string[] = []
  const edition = (sourceKey: string, visible = true) => (
    <FlipbookReader
      {...EDITION}
      visible={visible}
      sourceKey={sourceKey}
      onReset={() => steps.push('reset')}
      loadPages={async () => {
        steps.push(sourceKey)
        return PAGES
      }}
    />
  )
  let show = (_edition: ReactElement) => {}
  const Editions = () => {
    const [shown, setShown] = useState(edition('hoy'))
    useEffect(() => {
      show = setShown
    }, [])
    return shown
  }
  renderInApp(<Editions />)
  await act(async () => show(edition('ayer')))
  await act(async () => show(edition('ayer', false)))
  expect(steps).toEqual(['reset', 'hoy', 'reset', 'ayer', 'reset'])
  expect(screen.queryByText('1 / 3')).toBeNull()
})

it('is moved from outside, within its pages', async () => {
  const view = createRef<NativeFlipbookViewHandle>()
  const nativeFlipbookProps = { ref: view, initialPage: 1 }
  renderInApp(<FlipbookReader {...EDITION} loadPages={async () => PAGES} nativeFlipbookProps={nativeFlipbookProps} />)
  await pass(0)
  expect(screen.getByText('2 / 3')).toBeOnTheScreen()
  const reached = [-1, 3, 0].map((index) => {
    act(() => view.current!.goToPage(index))
    return view.current!.getCurrentPage()
  })
  expect(reached).toEqual([1, 1, 0])
  act(() => view.current!.nextPage())
  expect(screen.getByText('2 / 3')).toBeOnTheScreen()
})
