import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

/** A finger moves across the screen. */
async function swipe(page: Page, from: number, to: number, y: number) {
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y }] })
  await touch('touchStart', from)
  for (let step = 1; step <= 15; step++) await touch('touchMove', from + (step / 15) * (to - from))
  // Lifted at full speed, it would throw the carousel as far as the machine happens to be fast.
  await page.waitForTimeout(100)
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
    // Nobody's finger is faster, and the browser needs to have stopped at one note to stay at the next.
    await page.keyboard.press('Tab', { delay: 100 })
  }
  expect(await inFocus()).toBe('Anterior artículo')
  await expect(page.getByRole('link', { name: `Artículo ${count} de ${count}` })).toBeInViewport({ ratio: 0.5 })

  await swipe(page, 350, 50, 300)
  await expect(first).toBeInViewport({ ratio: 0.5 })

  // Nor does a swipe from the arrow lead out of the newspaper.
  const arrow = (await page.getByRole('button', { name: 'Anterior artículo' }).boundingBox())!
  await swipe(page, arrow.x + 20, 300, arrow.y + 20)
  await expect(page.getByRole('link', { name: `Artículo ${count} de ${count}` })).toBeInViewport({ ratio: 0.5 })
})
