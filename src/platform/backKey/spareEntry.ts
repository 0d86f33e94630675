/*
 * A browser's back button can only leave an entry of the history, and the navigator keeps one for each screen. While
 * something is open over a screen, the screen's entry therefore stands there twice, and the button leaves the spare one.
 * The navigator tells its entries apart by their id, which both have, and hears of no step between the two.
 */

const isSpare = () => Boolean((history.state as { isSpare?: boolean } | null)?.isSpare)

let hasSpare = false
/** While a step of our own is under way: the address to keep after it. */
let steppingFrom: string | undefined
/** New screens that came during that step, which ends below them. */
let waiting: Parameters<typeof history.pushState>[] = []
let listener: Listener

interface Listener {
  /** The reader went back. Tells whether that was meant for something open, and not for the screen. */
  onBack: () => boolean
  /** A new screen has taken the place of the spare entry. */
  onTaken: () => void
}

const push = history.pushState.bind(history)

const pushSpare = () => push({ ...(history.state as object), isSpare: true }, '')

export function addSpareEntry() {
  if (hasSpare) return
  hasSpare = true
  // A step of our own that is under way ends below what is added now, so the entry follows it.
  if (steppingFrom === undefined) pushSpare()
}

export function leaveSpareEntry() {
  if (hasSpare && steppingFrom === undefined) stepBack()
  hasSpare = false
}

/** A step can take this long on a busy device; asked for twice, it would leave the screen too. */
const STEP_MS = 1000

let again: ReturnType<typeof setTimeout>

function stepBack() {
  steppingFrom ??= location.href
  history.back()
  // A page in a frame that is gone leaves steps behind which lead nowhere.
  again = setTimeout(stepBack, STEP_MS)
}

export function watchSpareEntry(newListener: Listener) {
  listener = newListener
  window.addEventListener('popstate', hearStep)
  // Otherwise the spare entry would stay below the new screen's, and cost the reader a step that leads nowhere.
  history.pushState = (...entry) => {
    const isReplaced = hasSpare && steppingFrom === undefined
    if (isReplaced) history.replaceState(...entry)
    else if (steppingFrom === undefined) push(...entry)
    else waiting.push(entry)
    if (!hasSpare) return
    hasSpare = false
    listener.onTaken()
  }
  // The page was loaded again while something was open.
  if (isSpare()) stepBack()
}

function hearStep(event: Event) {
  if (steppingFrom !== undefined) {
    event.stopImmediatePropagation()
    clearTimeout(again)
    // The screen may have changed its address meanwhile.
    history.replaceState(history.state, '', steppingFrom)
    steppingFrom = undefined
    waiting.forEach((entry) => push(...entry))
    waiting = []
    if (hasSpare) pushSpare()
  } else if (hasSpare) {
    event.stopImmediatePropagation()
    hasSpare = false
    if (!listener.onBack()) history.back()
  } else if (isSpare()) {
    // The reader went forward to it.
    event.stopImmediatePropagation()
    stepBack()
  }
}
