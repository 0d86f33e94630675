/** @jest-environment jsdom */
import { createElement, useState, type ReactNode } from 'react'

const { createRoot } = jest.requireActual<{
  createRoot: (place: Element) => { render: (content: ReactNode) => void }
}>('react-dom/client')

/** A busy browser knows at once where a step leads, and takes this long to get there. */
const STEP_MS = 60

let setOpen: (count: number) => void
let shown = 0
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms))
const pressBack = () => history.go(-1)

beforeAll(async () => {
  let pushes = 0
  const push = history.pushState.bind(history)
  history.pushState = (...entry) => {
    pushes++
    push(...entry)
  }
  history.back = () => {
    const before = pushes
    setTimeout(() => history.go(before - pushes - 1), STEP_MS)
  }
  const { useBackKey } = jest.requireActual<typeof import('./index.web')>('./index.web')
  function Layers() {
    const [open, set] = useState(0)
    setOpen = set
    shown = open
    useBackKey(open > 0, () => set(open - 1))
    return null
  }
  createRoot(document.createElement('div')).render(createElement(Layers))
  await wait(50)
})

beforeEach(() => {
  history.pushState({ id: 'portada' }, '', '/')
  history.pushState({ id: 'deportes' }, '', '/deportes')
})

it('closes two layers at two quick steps back', async () => {
  setOpen(2)
  await wait(50)
  pressBack()
  await wait(40)
  pressBack()
  await wait(200)
  expect([shown, location.pathname]).toEqual([0, '/deportes'])
})

it('closes what opened while the browser still took back the entry of what was closed before', async () => {
  setOpen(1)
  await wait(50)
  setOpen(0)
  await wait(130)
  setOpen(1)
  await wait(100)
  pressBack()
  await wait(200)
  expect([shown, location.pathname]).toEqual([0, '/deportes'])
})

it('takes each entry back once, also when another was taken back a second ago', async () => {
  for (const pause of [970, 500]) {
    setOpen(1)
    await wait(50)
    setOpen(0)
    await wait(pause - 50)
  }
  expect(location.pathname).toBe('/deportes')
})
