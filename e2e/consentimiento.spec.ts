import { expect, keepsOnDevice, test } from './fixtures'

test.use({ hasDecidedOnAds: false })

test('the reader accepts only the essential cookies, and changes their mind in the menu', async ({ page }) => {
  await page.goto('/')
  const question = page.getByRole('region', { name: 'Privacidad y Cookies' })
  await expect(question).toBeVisible()
  // It hides nothing from a reader who would rather go on first.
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
