import { expect, test } from './fixtures'

test('a reader logs in, is still there after a restart, and leaves nothing behind', async ({ page }) => {
  await page.goto('/login')
  await page.getByLabel('Campo de correo electrónico').fill('socia@example.com')
  await page.keyboard.press('Enter')
  await page.keyboard.type('clave1234')
  await page.keyboard.press('Enter')
  await expect(page).toHaveURL(/\/$/)

  await page.reload()
  await page.getByRole('link', { name: 'Mi cuenta' }).tap()
  await expect(page.getByRole('heading', { name: 'Socorro Villaseñor' })).toBeVisible()
  const stored = await page.evaluate(() => JSON.stringify(localStorage))
  expect(stored).not.toMatch(/clave1234|acc-demo|ref-demo|socia@/)

  await page.getByRole('button', { name: 'Newsletters' }).tap()
  const manana = page.getByRole('switch', { name: 'La mañana' })
  await expect(manana).toBeChecked()
  // The browser's own way back leads from the panel to the menu.
  await page.goBack()
  await page.getByRole('button', { name: 'Cerrar sesión' }).tap()
  await page.getByRole('alert').getByRole('button', { name: 'Cerrar sesión' }).tap()
  await page.getByRole('button', { name: 'OK' }).tap()
  await expect(page.getByText('Invitado')).toBeVisible()
  await page.reload()
  await expect(page.getByText('Invitado')).toBeVisible()
})
