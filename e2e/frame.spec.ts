import { expect, test } from './fixtures'

test('the strip of sections follows the reader and never hides the active tab', async ({ page }) => {
  const active = page.getByRole('tab', { selected: true })
  await page.goto('/')
  await expect(active).toHaveText('Lo Último')

  await page.getByRole('tab', { name: 'Destinos' }).click()
  await expect(active).toHaveText('Destinos')
  await expect(active).toBeInViewport({ ratio: 1 })

  await page.getByRole('link', { name: 'Inicio' }).click()
  await expect(active).toHaveText('Lo Último')
  await expect(active).toBeInViewport({ ratio: 1 })

  // A section below another has only its path for a name.
  await page.getByRole('tab', { name: 'Puebla' }).click()
  await page.reload()
  await expect(active).toHaveText('Puebla')
  await expect(active).toBeInViewport({ ratio: 1 })
})

test('sections that did not come are asked for again, also after a move and once the connection is back', async ({
  page,
  context,
  demo,
}) => {
  const menu = '/servicios/sitio/menu/lista'
  const section = page.getByRole('tab', { name: 'Nación' })
  const startWithout = async () => {
    await page.evaluate(() => localStorage.clear())
    await demo.answer(menu, { status: 503, times: 0 })
    const refused = page.waitForResponse((response) => response.url().endsWith(menu) && !response.ok())
    await page.goto('/')
    await refused
  }

  // The articles are there before it fails.
  await demo.answer(menu, { status: 503, delay: 2000 })
  await page.goto('/')
  await expect(section).toBeVisible()

  await startWithout()
  await context.setOffline(true)
  await page.getByText('Sin conexión a internet').first().waitFor()
  await demo.recover()
  await context.setOffline(false)
  await expect(section).toBeVisible()

  await startWithout()
  await page.getByRole('link', { name: 'Impreso' }).click()
  await expect(page).toHaveURL(/impreso/)
  await demo.recover()
  await page.getByRole('link', { name: 'Inicio' }).click()
  await expect(section).toBeVisible()
})

test('a tab and a button of the bottom bar open in a new tab like any link', async ({ page, context }) => {
  await page.goto('/')
  for (const [link, address] of [
    [page.getByRole('tab', { name: 'Deportes' }), /\/deportes$/],
    [page.getByRole('link', { name: 'Impreso' }), /\/impreso$/],
  ] as const) {
    const opened = context.waitForEvent('page')
    await link.click({ modifiers: ['ControlOrMeta'] })
    await expect(await opened).toHaveURL(address)
  }
  await expect(page).toHaveURL(/\/$/)
})

test('"Ver más" leads on by keyboard, and keeps it out of the covered screen', async ({ page }) => {
  await page.goto('/')
  const button = page.getByRole('button', { name: 'Ver más', exact: true })
  const sheet = page.getByRole('dialog', { name: 'Ver más' })
  const closeButton = sheet.getByRole('button', { name: 'Cerrar menú Ver más' })
  await button.press('Enter')
  await expect(closeButton).toBeFocused()
  await page.keyboard.press('Shift+Tab')
  await expect(page.locator('[role=tab]:focus')).toHaveCount(0)
  await closeButton.press('Enter')
  await expect(button).toBeFocused()

  await button.press('Enter')
  await sheet.getByRole('link', { name: 'Videos' }).press('Enter')
  await expect(page).toHaveURL(/\/videos?\b/)
  await expect(sheet).toBeHidden()
})

test('the premium section darkens the bars, and the way back lights them again', async ({ page }) => {
  const bar = page.getByRole('navigation', { name: 'Navegación principal' })
  await page.goto('/')
  await page.getByRole('tab', { name: 'Kestramo' }).click()
  await expect(bar).toHaveCSS('background-color', 'rgb(0, 0, 0)')
  await page.goBack()
  await expect(bar).toHaveCSS('background-color', 'rgb(255, 255, 255)')
})

test('tells when the connection is lost, and no longer when it is back', async ({ page, context }) => {
  await page.goto('/')
  await page.getByRole('tab', { name: 'Nación' }).waitFor()
  const banner = page.getByText('Sin conexión a internet')
  await expect(banner).toBeHidden()
  await context.setOffline(true)
  await expect(banner).toBeVisible()
  await context.setOffline(false)
  await expect(banner).toBeHidden({ timeout: 1000 })
})
