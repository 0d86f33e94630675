/** @jest-environment jsdom */
import { takeBack, watchReader } from './takeBack'

const pressBack = history.back.bind(history)
const pressForward = history.forward.bind(history)
const leap = history.go.bind(history)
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

it('what was closed is no step for the reader', async () => {
  const [menu, site] = [open('menu'), open('site')]
  site()
  menu()
  history.pushState({ id: 'impreso' }, '', '/impreso')
  const visited: string[] = []
  for (const press of [pressBack, pressBack, pressForward, pressForward]) {
    press()
    await settle()
    visited.push(location.pathname)
  }
  expect(visited).toEqual(['/deportes', '/', '/deportes', '/impreso'])
})

it('what was closed is no step for the navigator, and what is open stays', async () => {
  history.pushState({ id: 'cuenta' }, '', '/micuenta')
  pressBack()
  await settle()
  open('menu')()
  history.pushState({ id: 'buscar' }, '', '/buscar')
  open('message')
  history.go(-2)
  await settle()
  expect([shown, location.pathname]).toEqual([['message'], '/'])
  pressBack()
  await settle()
  expect([shown, location.pathname]).toEqual([[], '/'])
})

it('closes what is open when the reader leaps to another screen', async () => {
  open('menu')
  open('site')
  leap(-3)
  await settle()
  expect([shown, location.pathname]).toEqual([[], '/'])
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
