import { addSpareEntry, leaveSpareEntry, watchSpareEntry } from './spareEntry'

/** What is open in the browser, the last one on top. */
const open: (() => void)[] = []

/** Who closes something often moves on at once, and that must come first. */
const SETTLE_MS = 100
let timer: ReturnType<typeof setTimeout> | undefined

function settleSoon() {
  clearTimeout(timer)
  timer = setTimeout(() => (open.length ? addSpareEntry() : leaveSpareEntry()), SETTLE_MS)
}

function closeLast() {
  const close = open.at(-1)
  close?.()
  return close !== undefined
}

export function watchReader() {
  watchSpareEntry({
    onBack: () => {
      settleSoon()
      const isTaken = closeLast()
      // What lies below needs its entry before the next press. By then React has taken away what was closed.
      queueMicrotask(() => open.length && addSpareEntry())
      return isTaken
    },
    onTaken: settleSoon,
  })
  window.addEventListener('keydown', ({ key }) => {
    if (key === 'Escape') closeLast()
  })
}

/** Escape and the browser's back button run `onBack`. Gives the function that ends it. */
export function takeBack(onBack: () => void) {
  open.push(onBack)
  addSpareEntry()
  return () => {
    open.splice(open.indexOf(onBack), 1)
    settleSoon()
  }
}
