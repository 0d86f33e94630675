import { takeBack } from '../backKey/takeBack'
import type { Dialog, DialogButton } from './types'

const SECOND_TAP_MS = 300

const FONT = 'font-family: system-ui, sans-serif; color: #1a1a1a;'
const BOX = `${FONT} box-sizing: border-box; max-width: min(360px, 100vw - 48px); border: 0; border-radius: 12px; padding: 20px;`
const BUTTON = `${FONT} min-height: 48px; padding: 0 12px; border: 0; background: none; font-size: 16px; font-weight: 600;`

function append<Tag extends keyof HTMLElementTagNameMap>(parent: HTMLElement, tag: Tag, text: string, style: string) {
  const element = document.createElement(tag)
  element.textContent = text
  element.style.cssText = style
  parent.append(element)
  return element
}

/** Takes the second of two taps, which is meant neither for what the first has opened nor for what it has uncovered. */
function shield(parent: HTMLElement) {
  const cover = append(parent, 'div', '', 'position: fixed; inset: 0;')
  // A browser presses what lies there when the touch ends, and the cover may be gone by then.
  cover.ontouchstart = (event) => event.preventDefault()
  setTimeout(() => cover.remove(), SECOND_TAP_MS)
}

export const dialog: Dialog = {
  alert(title, message = '', buttons = [{ text: 'OK' }]) {
    // The browser's own modal element keeps the focus inside and closes on Escape.
    const box = append(document.body, 'dialog', '', BOX)
    box.setAttribute('role', 'alertdialog')
    box.ariaLabel = title
    append(box, 'h2', title, 'margin: 0 0 8px; font-size: 18px;')
    append(box, 'p', message, 'margin: 0 0 12px; font-size: 15px; white-space: pre-line;')
    const row = append(box, 'div', '', 'display: flex; flex-wrap: wrap; justify-content: flex-end;')

    let chosen: DialogButton | undefined = buttons.find(({ style }) => style === 'cancel')
    for (const button of buttons) {
      const colour = button.style === 'destructive' ? '#b3261e' : '#00639b'
      append(row, 'button', button.text, `${BUTTON} color: ${colour}`).onclick = () => {
        chosen = button
        box.close()
      }
    }
    const release = takeBack(() => box.close())
    box.onclose = () => {
      release()
      box.remove()
      shield(document.body)
      chosen?.onPress?.()
    }
    shield(box)
    box.showModal()
  },
}
