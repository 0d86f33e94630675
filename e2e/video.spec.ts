import { expect, test } from './fixtures'

test('a cover video moves while it is seen', async ({ page }) => {
  await page.goto('/metropoli/tren-ligero-abre-nueva-linea/')
  const video = page.locator('video')
  await expect(video).toHaveJSProperty('paused', false)
  const headline = page.getByRole('heading', { level: 1 })
  await headline.hover()
  await page.mouse.wheel(0, 2000)
  await expect(video).toHaveCount(0)
  await headline.scrollIntoViewIfNeeded()
  await expect(video).toHaveJSProperty('paused', false)
})
