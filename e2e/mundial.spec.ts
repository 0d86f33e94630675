import { expect, test } from './fixtures'

test('a live match moves by itself, on every tab and after a lost connection', async ({ page, context, demo }) => {
  await demo.setClock(new Date('2026-06-11T20:10:00Z'))
  await page.clock.install()
  await page.goto('/mundial')
  const matches = page.getByLabel('México vs Sudáfrica')
  await expect(matches).toHaveCount(2, { timeout: 20_000 })
  await expect(matches.first()).toContainText('1 - 0')

  await matches.first().tap()
  await expect(page).toHaveURL(/\/mundial\/partido\/501$/)
  await expect(page.getByText("23'")).toBeVisible()
  await demo.setClock(new Date('2026-06-11T20:15:00Z'))
  await page.clock.runFor(31_000)
  await expect(page.getByText('2 - 0').last()).toBeVisible()
  await expect(page.getByText("55'")).toBeVisible()

  await page.getByLabel('Regresar').tap()
  await expect(matches.first()).toContainText('2 - 0')
  // Canada's match is over: it stands under "Hoy" alone.
  await expect(page.getByLabel('Canadá vs Bosnia y Herzegovina')).toHaveCount(1)

  await context.setOffline(true)
  await demo.setClock(new Date('2026-06-11T21:30:00Z'))
  await page.clock.runFor(31_000)
  await context.setOffline(false)
  await expect(matches).toHaveCount(1)
  await expect(matches).toContainText('2 - 1')
  await page.getByRole('tab', { name: 'Grupos' }).tap()
  await expect(page.getByText('+1').first()).toBeVisible()
})

test('a link to a match leads back to the hub', async ({ page }) => {
  await page.goto('/mundial/partido/501')
  await page.getByLabel('Regresar').tap()
  await expect(page).toHaveURL(/\/mundial$/)
})
