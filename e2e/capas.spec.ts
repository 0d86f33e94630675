import { idOf, notaNamed } from '../demo/content'
import { expect, test } from './fixtures'

test('the back button closes what is open over a screen, and leaves the screen alone', async ({ page }) => {
  const menu = page.getByRole('dialog', { name: 'Menú' })
  const question = page.getByRole('dialog', { name: 'Salir de la aplicación' })
  await page.goto('/')
  await page.getByRole('tab', { name: 'Deportes' }).click()
  await expect(page).toHaveURL(/\/deportes$/)

  await page.getByRole('button', { name: 'Abrir menú' }).click()
  await menu.getByRole('button', { name: 'Servicios' }).click()
  await menu.getByText('Obituarios').click()
  await expect(question).toBeVisible()
  await page.goBack()
  await expect(question).toBeHidden()

  const site = page.getByRole('dialog', { name: 'Butaca Roja' })
  await page.getByRole('button', { name: 'Abrir menú' }).click()
  await menu.getByRole('button', { name: 'Nuestros sitios' }).click()
  await menu.getByText('Butaca Roja').click()
  await expect(site).toBeVisible()
  await page.goBack()
  await expect(site).toBeHidden()
  await expect(menu).toBeVisible()

  // Two quick steps, of which a busy page hears at the same moment.
  await menu.getByText('Butaca Roja').click()
  await expect(site).toBeVisible()
  await Promise.all([page.goBack(), page.waitForTimeout(100).then(() => page.goBack())])
  await expect(site).toBeHidden()
  await expect(menu).toBeHidden()
  await expect(page).toHaveURL(/\/deportes$/)

  // What was closed, or led on, leaves no step behind.
  await page.getByRole('button', { name: 'Abrir menú' }).click()
  await page.keyboard.press('Escape')
  await expect(menu).toBeHidden()
  await page.getByRole('button', { name: 'Abrir menú' }).click()
  await menu.getByRole('button', { name: 'Buscar' }).click()
  await expect(page).toHaveURL(/\/buscar$/)
  await page.goBack()
  await expect(page).toHaveURL(/\/deportes$/)
  await page.goBack()
  await expect(page).toHaveURL(/\/$/)
})

test('a tapped notification opens its article in front of whatever was open', async ({ page }) => {
  const tapOn = async (slug: string) => {
    const content = { title: 'Nación', body: slug, data: { id: idOf(notaNamed(slug)) } }
    const detail = { isDefaultAction: true, notification: { request: { identifier: slug, content } } }
    // The services that hear of it arrive after the first screen.
    await expect(async () => {
      await page.evaluate((tap) => window.dispatchEvent(new CustomEvent('push-tapped', { detail: tap })), detail)
      await expect(page).toHaveURL(new RegExp(slug), { timeout: 1000 })
    }).toPass()
    await expect(page.getByRole('dialog')).toHaveCount(0)
  }
  await page.goto('/deportes')
  await page.getByRole('button', { name: 'Abrir menú' }).click()
  await page.getByRole('button', { name: 'Aviso de privacidad' }).click()
  await expect(page.getByRole('dialog', { name: 'Política de privacidad' })).toBeVisible()
  await tapOn('tren-ligero-abre-nueva-linea')
  await page.getByRole('button', { name: 'Ver más' }).click()
  await tapOn('diputados-aprueban-ley-archivos-comunitarios')

  await page.goBack()
  await expect(page).toHaveURL(/tren-ligero-abre-nueva-linea/)
  await page.goBack()
  await expect(page).toHaveURL(/\/deportes$/)
})
