import { expect, test } from './fixtures'

test('shows the notes of the day with their pictures', async ({ page }) => {
  await page.goto('/')
  await expect(page.getByRole('heading').nth(2)).toBeVisible()

  const picture = page.locator('img').first()
  await expect(picture).toBeVisible()
  await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(100)
})

test('says so when the services are down, and recovers', async ({ page, demo }) => {
  await demo.answer('/servicios', { status: 503, times: 0 })
  await page.goto('/')
  const retry = page.getByText('Intentar de nuevo')
  await expect(retry).toBeVisible({ timeout: 20_000 })

  await demo.recover()
  await retry.click()
  await expect(page.getByRole('heading').nth(2)).toBeVisible()
})
