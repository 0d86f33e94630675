import { expect, test } from './fixtures'

test('today’s printed edition opens, turns its pages and says alone which one failed', async ({ page, demo }) => {
  await demo.answer('/servicios/crm/pages/*-003', { status: 500 })
  await page.goto('/impreso')
  await page.getByRole('button', { name: 'Abrir edición impresa' }).click()
  const reader = page.getByRole('dialog', { name: 'Edición impresa' })
  await expect(reader.getByRole('slider', { name: 'Flipbook, página 1 de 23' })).toBeFocused()
  await expect(reader.getByRole('img', { name: 'Página 1' }).locator('img')).toHaveJSProperty('naturalWidth', 1000)

  await page.keyboard.press('ArrowRight')
  await expect(reader.getByRole('slider', { name: 'Flipbook, página 2 de 23' })).toBeAttached()
  await page.keyboard.press('ArrowRight')
  await expect(reader.getByText('Error al cargar página 3')).toBeVisible()
  await reader.getByRole('button', { name: 'Reintentar' }).click()
  await expect(reader.getByText('Error al cargar página 3')).toBeHidden()
  // The button that was pressed is gone, and the keys go on turning.
  await page.keyboard.press('ArrowLeft')
  await expect(reader.getByRole('slider', { name: 'Flipbook, página 2 de 23' })).toBeFocused()

  await page.goBack()
  await page.getByRole('button', { name: 'Cerrar edición', exact: true }).click()
  await expect(reader).toBeHidden()
  await expect(page).toHaveURL(/\/impreso$/)
})

test('a tap on the page where the thumbnails have faded turns none', async ({ page }) => {
  await page.clock.install()
  await page.goto('/impreso')
  await page.getByRole('button', { name: 'Abrir edición impresa' }).tap()
  const reader = page.getByRole('dialog', { name: 'Edición impresa' })
  await expect(reader.getByRole('img', { name: 'Página 1' }).locator('img')).toHaveJSProperty('naturalWidth', 1000)
  const thumbnail = reader.getByRole('button', { name: 'Ir a página 4' })
  const { x, y } = (await thumbnail.boundingBox())!

  await page.clock.runFor(5000)
  await expect(reader.getByRole('button', { name: 'Mostrar miniaturas' })).toBeVisible()
  await page.touchscreen.tap(x + 20, y + 20)
  await page.clock.runFor(1000)
  await expect(reader.getByRole('slider', { name: 'Flipbook, página 1 de 23' })).toBeAttached()
  await thumbnail.tap()
  await page.clock.runFor(1000)
  await expect(reader.getByRole('slider', { name: 'Flipbook, página 4 de 23' })).toBeAttached()
})
