import { act, fireEvent, screen, within } from '@testing-library/react-native'
import { makeFixture } from '../../../test/makeFixture'
import { renderInApp } from '../../../test/renderInApp'
import { useMundialLiveStore as store } from '@/application/mundial/useMundialLiveStore'
import { mundialApiService as service } from '@/infrastructure/api/mundialApiService'
import MundialHubScreen from './MundialHubScreen'

jest.mock('@shopify/flash-list', () => jest.requireActual('../../../test/flashList'))
const request = jest.spyOn(globalThis, 'fetch')
const byDate = jest.spyOn(service, 'getFixtures')
const all = jest.spyOn(service, 'getAllFixtures')
const live = jest.spyOn(service, 'getLiveFixtures')
const ofMexico = jest.spyOn(service, 'getMexicoFixtures')
jest.spyOn(service, 'getRounds').mockResolvedValue(['Group Stage - 1', 'Final'])

const opening = makeFixture({ id: 501, status: '2H', elapsed: 52, goals: [1, 0] })
const final = makeFixture({
  id: 604,
  home: 0,
  away: 0,
  round: 'Final',
  timestamp: Date.parse('2026-07-19T19:00:00Z') / 1000,
})

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

async function open() {
  const app = renderInApp(MundialHubScreen, { name: 'MundialHub' })
  await pass(1)
  return app
}

beforeEach(() => {
  jest.setSystemTime(new Date('2026-06-11T20:10:00Z'))
  store.setState(store.getInitialState(), true)
  request.mockReset().mockImplementation(async () => Response.json({ items: [] }))
  byDate.mockReset().mockResolvedValue([opening])
  all.mockReset().mockResolvedValue([opening, final])
  live.mockReset().mockResolvedValue([opening])
})

it('shows a match of today in play twice, both moving with the score, and opens it', async () => {
  const { place } = await open()
  live.mockResolvedValue([{ ...opening, elapsed: 55, goals: { home: 2, away: 0 } }])
  await pass(30)
  const cards = screen.getAllByLabelText('México vs Sudáfrica')
  expect(cards).toHaveLength(2)
  for (const card of cards) expect(within(card).getByText('2 - 0')).toBeOnTheScreen()

  fireEvent.press(cards[1]!)
  expect(place()).toEqual({ name: 'MundialMatchCenter', params: { fixtureId: 501 } })
})

it("follows Mexico's match from its kickoff on", async () => {
  jest.setSystemTime(new Date('2026-06-11T18:55:00Z'))
  ofMexico.mockResolvedValue([makeFixture()])
  await open()
  fireEvent.press(screen.getByRole('tab', { name: 'México' }))
  await pass(1)
  expect(screen.getByText('13:00')).toBeOnTheScreen()

  ofMexico.mockResolvedValue([opening])
  await pass(5 * 60)
  expect(screen.getByText('1 - 0')).toBeOnTheScreen()
  ofMexico.mockResolvedValue([{ ...opening, goals: { home: 2, away: 0 } }])
  await pass(30)
  expect(screen.getByText('2 - 0')).toBeOnTheScreen()
})

it('does not take a failure for a day without matches, and tries again when asked', async () => {
  byDate.mockRejectedValue(new Error('HTTP 500'))
  all.mockRejectedValue(new Error('HTTP 500'))
  live.mockResolvedValue([])
  request.mockImplementation(async () => new Response('', { status: 500 }))
  await open()
  expect(screen.queryByText(/No hay partidos/)).toBeNull()
  await pass(10)
  expect(screen.getByText('No pudimos cargar los partidos de hoy.')).toBeOnTheScreen()

  byDate.mockImplementation(async (date) => (date === '2026-07-19' ? [final] : []))
  all.mockResolvedValue([opening, final])
  request.mockImplementation(async () => Response.json({ items: [{ title: 'Lista la sede', link: '/deportes/sede' }] }))
  fireEvent.press(screen.getByText('Intentar de nuevo'))
  await pass(1)
  expect(screen.getByText('Lista la sede')).toBeOnTheScreen()
  expect(screen.getByText('No hay partidos programados para hoy.')).toBeOnTheScreen()
  expect(screen.getByText('Próximos Partidos')).toBeOnTheScreen()
})

it('lists a round of the calendar, its teams still open', async () => {
  await open()
  fireEvent.press(screen.getByRole('tab', { name: 'Calendario' }))
  fireEvent.press(screen.getByText('Por ronda'))
  await pass(1)
  expect(screen.getByText('1 - 0')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Final'))
  await pass(1)
  expect(screen.getAllByText('Por definir')).toHaveLength(2)
  expect(screen.getByText(/dom.* 19 .*jul/)).toBeOnTheScreen()
  expect(screen.queryByText('1 - 0')).toBeNull()
})
