/** @jest-environment jsdom */
import { takeBack, watchReader } from './takeBack'

const pressBack = history.back.bind(history)
/** The browser moves turn by turn, however long each takes on a busy machine. */
async function turns(count: number) {
  for (let i = 0; i < count; i++) await new Promise((resolve) => setTimeout(resolve, 1))
}
const settle = () => turns(50)

let shown: string[]
function open(name: string) {
  shown.push(name)
  const end = takeBack(close)
  function close() {
    shown = shown.filter((other) => other !== name)
    end()
  }
  return close
}

beforeAll(watchReader)

beforeEach(() => {
  shown = []
  // As the navigator does.
  history.pushState({ id: 'portada' }, '', '/')
  history.pushState({ id: 'deportes' }, '', '/deportes')
})

it('closes one thing at each step', async () => {
  open('menu')
  open('site')
  pressBack()
  await turns(10)
  pressBack()
  await settle()
  expect([shown, location.pathname]).toEqual([[], '/deportes'])
})

it.each<[string, () => void]>([
  ['the reader', pressBack],
  ['the navigator', () => history.go(-1)],
])('what was closed is no step for %s', async (_, goBack) => {
  const [menu, site] = [open('menu'), open('site')]
  site()
  menu()
  open('menu')()
  goBack()
  await settle()
  expect(location.pathname).toBe('/')
})

it('closes what stayed open while the screen changed', async () => {
  open('sheet')
  history.pushState({ id: 'impreso' }, '', '/impreso')
  pressBack()
  await settle()
  expect([shown, location.pathname]).toEqual([[], '/impreso'])
})

it('keeps the address that the screen took on meanwhile', async () => {
  open('menu')
  history.replaceState({ id: 'deportes' }, '', '/deportes?tema=futbol')
  pressBack()
  await settle()
  expect(location.search).toBe('?tema=futbol')
})
