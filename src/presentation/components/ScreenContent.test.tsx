import { NavigationContainer } from '@react-navigation/native'
import { onlineManager } from '@tanstack/react-query'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { Text } from 'react-native'
import { renderInApp } from '../../../test/renderInApp'
import { ScreenContent } from './ScreenContent'

type Props = ComponentProps<typeof ScreenContent>

const content = <Text>Las noticias de hoy</Text>
const view = (props: Partial<Props>) => (
  <NavigationContainer>
    <ScreenContent
      loading={false}
      error={null}
      onRetry={() => {}}
      failure="No se pudo leer la sección."
      empty={<Text>No hay nada todavía</Text>}
      {...props}
    />
  </NavigationContainer>
)

afterEach(() => act(() => onlineManager.setOnline(true)))

it.each<[string, Partial<Props>, RegExp, RegExp?]>([
  ['nothing came and nothing failed', {}, /No hay nada todavía/],
  ['the service failed', { error: new Error('HTTP 500') }, /No se pudo leer la sección. Intenta de nuevo/, /conexión/],
  ['the connection failed', { error: 'Network request failed' }, /No se pudo leer la sección. Verifica tu conexión/],
  ['content is there', { children: content, loading: true }, /Las noticias de hoy/, /versión guardada/],
  ['its refresh failed', { children: content, error: new Error('HTTP 500') }, /última versión guardada/, /conexión/],
  ['a refresh failed that nobody tells', { children: content, error: 'x', staleBanner: false }, /de hoy/, /guardada/],
])('names the state when %s', (_case, props, shown, missing = /Las noticias de ayer/) => {
  render(view(props))
  expect(screen.getByText(shown)).toBeOnTheScreen()
  expect(screen.queryByText(missing)).toBeNull()
})

it('keeps the failure in place while it is tried again', async () => {
  let end = () => {}
  const onRetry = jest.fn(() => new Promise<void>((resolve) => (end = resolve)))
  render(view({ error: new Error('HTTP 500'), onRetry }))
  fireEvent.press(screen.getByText('Intentar de nuevo'))
  screen.rerender(view({ loading: true, onRetry }))
  expect(screen.getByText('Error al cargar contenido')).toBeOnTheScreen()
  expect(screen.getByText('Cargando...')).toBeOnTheScreen()

  screen.rerender(view({ children: content, onRetry }))
  act(end)
  expect(await screen.findByText('Las noticias de hoy')).toBeOnTheScreen()
  await waitFor(() => expect(screen.queryByText(/versión guardada/)).toBeNull())
})

it('tries again by itself when the connection is back, but only without content', async () => {
  const onRetry = jest.fn()
  act(() => onlineManager.setOnline(false))
  render(view({ onRetry }))
  expect(screen.getByText('Sin conexión a internet')).toBeOnTheScreen()
  await act(async () => onlineManager.setOnline(true))
  expect(onRetry).toHaveBeenCalledTimes(1)

  screen.rerender(view({ onRetry, children: content }))
  await act(async () => {
    onlineManager.setOnline(false)
    onlineManager.setOnline(true)
  })
  expect(onRetry).toHaveBeenCalledTimes(1)
})

it('asks at each visit for what is missing, and for nothing else', async () => {
  const onRetry = jest.fn()
  for (const [children, calls] of [
    [content, 0],
    [null, 1],
  ] as const) {
    const { navigation } = renderInApp(
      <ScreenContent loading={false} error={null} onRetry={onRetry}>
        {children}
      </ScreenContent>,
    )
    await act(async () => {})
    onRetry.mockClear()
    await act(async () => navigation.navigate('Impreso'))
    await act(async () => navigation.goBack())
    expect(onRetry).toHaveBeenCalledTimes(calls)
    screen.unmount()
  }
})
