/*
 * A browser's back button can only leave an entry of its history. So each thing that opens over a screen adds one, a copy
 * of the screen's own, and the step back from it closes what opened last. Two quick steps leave two entries, however late
 * a busy page hears of them. What closes in another way leaves its copy to the next thing that opens, and a step that
 * finds nothing to close leads on to the next entry.
 *
 * The navigator tells its entries apart by their id, which the copies share, and hears of no step between them.
 */

interface Entry {
  /** The navigator's. */
  id?: string
  /** Counts all entries, the copies too. */
  place: number
  /** The places of the navigator's own entries up to this one. Kept in each, they are right after any step or reload. */
  screens: number[]
  address?: string | URL | null
}

/** What is open, the last one on top. */
const open: (() => void)[] = []

const pushState = history.pushState.bind(history)
const replaceState = history.replaceState.bind(history)
const go = history.go.bind(history)

const readEntry = (): Entry => ({ place: 0, screens: [0], ...(history.state as Entry | null) })

let here = readEntry()
/** The next screen is the navigator's own wish, not the reader's step. */
let isNavigatorMoving = false

function push(entry: Entry) {
  here = entry
  pushState(here, '', here.address)
}

function replace(entry: Partial<Entry>) {
  const { place, screens } = here
  here = { ...entry, place, screens }
  replaceState(here, '', here.address)
}

function addCopies() {
  while (here.place - here.screens.at(-1)! < open.length) push({ ...here, place: here.place + 1 })
}

/** Must come before the navigator, which hears of a step after those who listened earlier. */
export function watchReader() {
  history.pushState = (entry: object, _title, address) => {
    const place = here.place + 1
    push({ ...entry, address, place, screens: [...here.screens, place] })
    // What stays open while the screen changes.
    addCopies()
  }
  history.replaceState = (entry: object, _title, address) => replace({ ...entry, address })
  // The navigator counts in its own entries, and only ever goes back.
  history.go = (count = 0) => {
    isNavigatorMoving = true
    go((here.screens.at(count - 1) ?? 0) - here.place)
  }
  window.addEventListener('popstate', hearStep)
  window.addEventListener('keydown', ({ key }) => {
    if (key === 'Escape') closeLast()
  })
}

function hearStep(event: Event) {
  const left = here
  here = readEntry()
  if (here.id !== left.id) {
    if (isNavigatorMoving) addCopies()
    else void closeAll()
    isNavigatorMoving = false
    return
  }
  event.stopImmediatePropagation()
  // The screen may have changed its address since the copy was made.
  if (here.address !== left.address) replace({ ...here, address: left.address })
  if (here.place > left.place) go(1)
  else void stepBack(left.place - here.place)
}

async function stepBack(steps: number) {
  for (; steps > 0; steps--) {
    if (!closeLast()) go(-1)
    // React takes away what was closed before the next step looks for it.
    await null
  }
  addCopies()
}

/** For a reader who left the screen by a jump over the copies. */
async function closeAll() {
  for (let count = open.length; count > 0; count--) {
    closeLast()
    await null
  }
  addCopies()
}

function closeLast() {
  const close = open.at(-1)
  close?.()
  return close !== undefined
}

/** Escape and the browser's back button run `onBack`. Gives the function that ends it. */
export function takeBack(onBack: () => void) {
  open.push(onBack)
  addCopies()
  return () => void open.splice(open.indexOf(onBack), 1)
}
