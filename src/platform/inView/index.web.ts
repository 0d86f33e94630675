import type { WhileInView } from './types'

/** The browser knows without measuring, which would hold up a scroll. */
export const whileInView: WhileInView = (view, begin) => {
  let end: (() => void) | undefined
  const stop = () => {
    end?.()
    end = undefined
  }
  const observer = new IntersectionObserver((entries) => {
    if (!entries.at(-1)?.isIntersecting) stop()
    else end ??= begin()
  })
  if (view) observer.observe(view as unknown as Element)
  return () => {
    observer.disconnect()
    stop()
  }
}
