import { expect, test } from './fixtures'

test('the sidebar leads to a section and leaves by itself', async ({ page }) => {
  await page.goto('/')
  await page.getByRole('button', { name: 'Abrir menú' }).tap()
  await page.getByRole('button', { name: 'Secciones' }).tap()
  await page.getByRole('link', { name: 'Deportes' }).tap()
  await expect(page).toHaveURL(/\/deportes$/)
  await expect(page.getByRole('dialog', { name: 'Menú' })).toBeHidden()
})

test('the sidebar opens and closes by key and by a swipe of the mouse', async ({ page }) => {
  const sidebar = page.getByRole('dialog', { name: 'Menú' })
  const swipe = async (from: number, to: number, y: number) => {
    await page.mouse.move(from, y)
    await page.mouse.down()
    await page.mouse.move(to, y, { steps: 8 })
    await page.mouse.up()
  }
  await page.goto('/')
  const button = page.getByRole('button', { name: 'Abrir menú' })
  await button.press('Enter')
  await expect(sidebar).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(sidebar).toBeHidden()
  await expect(button).toBeFocused()

  await swipe(5, 150, 25)
  await sidebar.getByRole('button', { name: 'Secciones' }).click()
  // To the right it leaves the group, to the left the sidebar; neither follows the link below.
  const link = sidebar.getByRole('link', { name: 'Deportes' })
  const { y } = (await link.boundingBox())!
  await swipe(80, 200, y + 20)
  await expect(link).toBeHidden()
  await swipe(200, 80, 250)
  await expect(sidebar).toBeHidden()
  await expect(page).toHaveURL(/\/$/)
})

test('the menus of an earlier visit are there when the service is not', async ({ page, demo }) => {
  const openLocales = async () => {
    await page.getByRole('button', { name: 'Abrir menú' }).tap()
    await page.getByRole('button', { name: 'Locales' }).tap()
  }
  await page.goto('/')
  await openLocales()
  await page.getByText('Querétaro').waitFor()

  await demo.answer('/servicios/contenido/navigation', { times: 0, drop: true })
  await page.clock.setSystemTime(Date.now() + 3 * 24 * 3_600_000)
  await page.reload()
  await openLocales()
  await expect(page.getByText('Querétaro')).toBeVisible()
})
