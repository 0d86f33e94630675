import { expect, keepsOnDevice, test } from './fixtures'

test.use({ hasDecidedOnAds: false })

test('the reader accepts only the essential cookies, and changes their mind in the menu', async ({ page, demo }) => {
  const question = page.getByRole('region', { name: 'Privacidad y Cookies' })
  // It hides nothing from a reader who would rather go on first.
  await demo.answer('/servicios/contenido', { status: 404, times: 0 })
  await page.goto('/deportes')
  const retry = page.getByRole('button', { name: 'Intentar de nuevo' })
  await expect(retry).toBeVisible()
  await demo.recover()
  await retry.click()
  await expect(question).toBeVisible()
  await page.getByRole('button', { name: 'Ver más' }).click()
  await page.getByRole('link', { name: 'Fotos', exact: true }).click()
  await expect(page).toHaveURL(/fotos/)

  await question.getByRole('button', { name: 'Solo cookies esenciales' }).click()
  await expect(question).toBeHidden()
  await keepsOnDevice(page, 'rejected')

  await page.reload()
  await page.getByRole('button', { name: 'Abrir menú' }).click()
  await page.getByRole('button', { name: 'Configurar privacidad' }).click()
  await expect(question).toBeHidden()
  const settings = page.getByRole('dialog', { name: 'Configuración de Privacidad' })
  await settings.getByRole('switch', { name: 'Publicidad Personalizada' }).click()
  await settings.getByRole('button', { name: 'Guardar Configuración' }).click()
  await expect(settings).toBeHidden()
  expect(await page.evaluate(() => localStorage.getItem('ads-personalization-consent'))).toBe('accepted')
})
