import { View } from 'react-native'
import type { GestureRootComponent } from './types'

/** A browser recognises gestures without a root, and the library would double the first script. */
export const GestureRoot: GestureRootComponent = ({ style, ...props }) => (
  <View ref={keepSwipes} style={[{ flex: 1 }, style]} {...props} />
)

/** Farther than this the mouse has swiped, not clicked. */
const SWIPE = 10

/** On a link or a picture, a browser would end a swipe of the mouse by carrying the thing away, or by a click. */
function keepSwipes(view: View | null) {
  const element = view as unknown as HTMLElement | null
  let pressedAt = 0

  const stop = (event: Event) => {
    event.preventDefault()
    event.stopPropagation()
  }
  element?.addEventListener('dragstart', stop)
  element?.addEventListener('mousedown', (event) => (pressedAt = event.clientX), true)
  // The keyboard's clicks have no place and count no presses.
  const isSwipe = ({ detail, clientX }: MouseEvent) => detail > 0 && Math.abs(clientX - pressedAt) > SWIPE
  element?.addEventListener('click', (event) => isSwipe(event) && stop(event), true)
}
