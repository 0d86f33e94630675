import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { featureFlags } from '@/shared/config/featureFlags'
import { AppErrorBoundary } from './AppErrorBoundary'
import { InsertionEffectErrorBoundary } from './InsertionEffectErrorBoundary'
import { ScreenErrorBoundary } from './ScreenErrorBoundary'
import { ScreenErrorBoundary as SimpleScreenErrorBoundary } from './SimpleScreenErrorBoundary'

let failure: Error | undefined

function Portada() {
  if (failure) throw failure
  return <Text>Portada</Text>
}

const consoleError = jest.spyOn(console, 'error').mockImplementation()
/** Lines of the boundaries' own; React writes others. */
const lines = (ending: string) =>
  consoleError.mock.calls.filter((items) => items.some((item) => String(item).endsWith(ending)))

const press = (label: string) => fireEvent.press(screen.getByText(label))
const canRetry = () => screen.queryByText('Intentar de nuevo') !== null

beforeEach(() => {
  failure = new Error('nota sin titular')
  consoleError.mockClear()
})

describe('a screen that fails', () => {
  const show = (props = {}) =>
    render(
      <ScreenErrorBoundary screenName="Impreso" {...props}>
        <Portada />
      </ScreenErrorBoundary>,
    )

  it('can be drawn again three times, and three more after a reset', () => {
    show()
    for (let retries = 0; retries < 3; retries++) press('Intentar de nuevo')
    expect(canRetry()).toBe(false)
    press('Reiniciar pantalla')
    expect(canRetry()).toBe(true)

    failure = undefined
    press('Intentar de nuevo')
    expect(screen.getByText('Portada')).toBeOnTheScreen()
  })

  it('is reported on two lines that name the attempt', () => {
    show()
    press('Intentar de nuevo')
    const caught = lines('] Screen error caught:').map((items) => items[2])
    const reported = lines('] Error reported:').map((items) => items[1])
    expect(caught).toMatchObject([
      {
        screenName: 'Impreso',
        error: 'nota sin titular',
        retryCount: 0,
        errorId: expect.stringMatching(/^Impreso_\d/),
      },
      { retryCount: 1 },
    ])
    expect(reported.map(({ errorId }) => errorId)).toEqual(caught.map(({ errorId }) => errorId))
    expect(new Set(caught.map(({ errorId }) => errorId)).size).toBe(2)
  })

  it('leads home where a way is given', () => {
    const onGoHome = jest.fn()
    show({ onGoHome })
    press('Ir a inicio')
    expect(onGoHome).toHaveBeenCalled()
    expect(canRetry()).toBe(true)
  })

  it('offers the short boundary’s retry without end', () => {
    render(
      <SimpleScreenErrorBoundary screenName="Home">
        <Portada />
      </SimpleScreenErrorBoundary>,
    )
    for (let retries = 0; retries < 5; retries++) press('Intentar de nuevo')
    expect(canRetry()).toBe(true)
    expect(lines('[ScreenErrorBoundary:Home] Error caught:')).toHaveLength(6)
  })

  it('goes through both boundaries while they are switched off', () => {
    featureFlags.ENABLE_SCREEN_ERROR_BOUNDARIES = false
    const draw = () =>
      render(
        <ScreenErrorBoundary screenName="Home">
          <SimpleScreenErrorBoundary screenName="Home">
            <Portada />
          </SimpleScreenErrorBoundary>
        </ScreenErrorBoundary>,
      )
    expect(draw).toThrow('nota sin titular')
    featureFlags.ENABLE_SCREEN_ERROR_BOUNDARIES = true
  })
})

describe('the whole app', () => {
  const show = () =>
    render(
      <AppErrorBoundary>
        <InsertionEffectErrorBoundary>
          <Portada />
        </InsertionEffectErrorBoundary>
      </AppErrorBoundary>,
    )

  it('is built again three times, and from the start after going home', () => {
    show()
    expect(screen.getByText('¡Oops! Algo salió mal')).toBeOnTheScreen()
    for (let retries = 0; retries < 3; retries++) press('Intentar de nuevo')
    expect(canRetry()).toBe(false)
    press('Ir a inicio')
    expect(canRetry()).toBe(true)
    failure = undefined
    press('Intentar de nuevo')
    expect(screen.getByText('Portada')).toBeOnTheScreen()
  })

  it('says so when the toolkit could not insert its styles', () => {
    failure = new Error('useInsertionEffect must not schedule updates.')
    show()
    expect(screen.getByText('Error de useInsertionEffect detectado')).toBeOnTheScreen()
    expect(screen.getByText('useInsertionEffect must not schedule updates.')).toBeOnTheScreen()
  })
})
