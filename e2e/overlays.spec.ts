import { expect, test } from './fixtures'

test('a question keeps the keyboard inside and leaves with Escape', async ({ page }) => {
  await page.goto('/')
  await page.getByRole('button', { name: 'Menú' }).click()
  await page.getByRole('button', { name: 'Servicios' }).click()
  const entry = page.getByText('Obituarios')
  await entry.click()

  const question = page.getByRole('dialog', { name: 'Salir de la aplicación' })
  await expect(question.getByRole('button', { name: 'Cancelar' })).toBeFocused()
  for (let i = 0; i < 3; i++) await page.keyboard.press('Tab')
  await expect(question.locator(':focus')).toHaveCount(1)
  await page.keyboard.press('Escape')
  await expect(question).toBeHidden()
})

test('a tap beside a question closes it, and presses nothing below', async ({ page }) => {
  await page.goto('/')
  await page.getByRole('button', { name: 'Abrir menú' }).tap()
  await page.getByRole('button', { name: 'Servicios' }).tap()
  await page.getByText('Obituarios').tap()
  await expect(page.getByRole('dialog', { name: 'Menú' })).toBeHidden()

  const { x, y } = (await page.getByText('Ver más').boundingBox())!
  // Once it takes touches.
  await page.getByRole('button', { name: 'Cancelar' }).tap({ trial: true })
  await page.touchscreen.tap(x, y)
  await expect(page.getByRole('dialog', { name: 'Salir de la aplicación' })).toBeHidden()
  // The browser's click follows the touch.
  await page.waitForTimeout(200)
  await expect(page.getByRole('button', { name: 'Ver más', exact: true })).toHaveAttribute('aria-expanded', 'false')
})

test('a double tap does not close the message that it opens', async ({ page }) => {
  await page.clock.install()
  await page.goto('/login')
  const button = page.getByRole('button', { name: 'Iniciar sesión' })
  const { x, y } = (await button.boundingBox())!
  // The second tap comes in time, however busy this machine is.
  await page.clock.pauseAt(Date.now() + 5000)
  await page.touchscreen.tap(x + 5, y + 5)
  await page.clock.runFor(100)
  const message = page.getByRole('alert')
  await expect(message).toBeVisible()
  await page.touchscreen.tap(x + 5, y + 5)
  await page.clock.runFor(1000)
  await expect(message).toBeVisible()
})

test('a double tap does not answer the question that it opens', async ({ page }) => {
  await page.clock.install()
  await page.goto('/notificaciones/preferencias')
  const button = page.getByRole('button', { name: 'Guardar preferencias' })
  await button.tap({ trial: true })
  await page.clock.pauseAt(Date.now() + 5000)
  await button.tap()
  const answer = page.getByRole('alertdialog').getByRole('button', { name: 'Guardar' })
  const { x, y } = (await answer.boundingBox())!
  await page.touchscreen.tap(x + 5, y + 5)
  await page.clock.runFor(1000)
  await expect(answer).toBeVisible()
})

test('an optional update can wait, a compulsory one cannot', async ({ page, demo }) => {
  await demo.setAppVersion({ update_mode: 'soft' })
  await page.goto('/')
  const optional = page.getByRole('dialog', { name: 'Nueva versión disponible' })
  await optional.getByRole('button', { name: 'Actualizar más tarde' }).click()
  await expect(optional).toBeHidden()

  await demo.setAppVersion({ update_mode: 'forced' })
  await page.reload()
  const compulsory = page.getByRole('dialog', { name: 'Actualización requerida' })
  await expect(compulsory.locator(':focus')).toHaveCount(1)
  await page.keyboard.press('Escape')
  await expect(compulsory).toBeVisible()
})
