import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

/** A finger moves from right to left across the screen. */
async function swipeOn(page: Page) {
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: 300 }] })
  await touch('touchStart', 350)
  for (let x = 330; x >= 50; x -= 20) await touch('touchMove', x)
  await touch('touchEnd')
}

test('the opening has each note once for the keyboard, and begins again under the finger', async ({ page }) => {
  await page.goto('/')
  const opening = (await page
    .getByRole('link', { name: /^Artículo 1 de/ })
    .first()
    .getAttribute('aria-label'))!
  const first = page.getByRole('link', { name: opening })
  const count = Number(/de (\d+)/.exec(opening)![1])
  await first.focus()

  const inFocus = () => page.evaluate(() => document.activeElement?.getAttribute('aria-label')?.split(':')[0])
  for (let place = 1; place <= count; place++) {
    expect(await inFocus()).toBe(`Artículo ${place} de ${count}`)
    await page.keyboard.press('Tab')
  }
  expect(await inFocus()).toBe('Anterior artículo')
  await expect(page.getByRole('link', { name: `Artículo ${count} de ${count}` })).toBeInViewport({ ratio: 0.5 })

  await swipeOn(page)
  await expect(first).toBeInViewport({ ratio: 0.5 })
})
