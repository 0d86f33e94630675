import { expect, test } from './fixtures'

test('an address opens its place on a fresh start, and reloading keeps it', async ({ page }) => {
  for (const [address, name, title] of [
    [
      '/metropoli/tren-ligero-abre-nueva-linea/',
      'Abre la nueva línea del tren ligero',
      /^Abre la nueva .* El Trevandal$/,
    ],
    ['/cuenta-que-no-existe/', 'Error cargando la nota', 'El Trevandal'],
    ['/perfil', 'Mi perfil', 'Mi perfil | El Trevandal'],
  ] as const) {
    await page.goto(address)
    await expect(page.getByText(name).first()).toBeVisible({ timeout: 15_000 })
    await page.reload()
    await expect(page.getByText(name).first()).toBeVisible({ timeout: 15_000 })
    expect(new URL(page.url()).pathname).toBe(address)
    await expect(page).toHaveTitle(title)
  }
})

test('a screen whose code did not arrive says so, alone, and comes with the retry', async ({ page }) => {
  await page.route('**/MiPerfilScreen-*.js', (route) => route.abort())
  await page.goto('/perfil')
  await expect(page.getByText('No se pudo abrir esta sección')).toBeVisible()
  await expect(page.getByRole('navigation', { name: 'Navegación principal' })).toBeVisible()

  await page.unroute('**/MiPerfilScreen-*.js')
  await page.getByRole('button', { name: 'Intentar de nuevo' }).click()
  await expect(page.getByText('Mi perfil')).toBeVisible()
})

test('a screen opens although its code did not arrive ahead of time', async ({ page }) => {
  await page.route('**/SearchScreen-*.js', (route) => route.abort())
  const failed = page.waitForEvent('requestfailed', (request) => request.url().includes('SearchScreen'))
  await page.goto('/')
  await failed
  await page.unroute('**/SearchScreen-*.js')
  await page.getByRole('button', { name: 'Buscar' }).click()
  await expect(page.getByText('Lo más hablado de hoy')).toBeVisible()
})

test('a link to another site asks before it leaves, and one in an unsafe scheme does nothing', async ({
  page,
  context,
  demo,
}) => {
  const links = '<a href="https://otro.example/guia">una guía</a> y <a href="javascript:window.ran=1">un truco</a>'
  await demo.answer('/servicios/contenido/stories', {
    body: JSON.stringify({
      _id: 'ENLACES',
      headlines_basic: 'Enlaces',
      canonical_url: '/nacion/enlaces/',
      content_elements: [{ type: 'text', content: `Lee ${links}.` }],
    }),
  })
  await context.route('https://otro.example/**', (route) => route.fulfill({ body: 'La guía' }))
  await page.goto('/nacion/enlaces/')
  await page.getByText('una guía').click()
  await expect(page.getByText('Salir de la aplicación')).toBeVisible()
  const opened = context.waitForEvent('page')
  await page.getByRole('button', { name: 'Abrir enlace' }).click()
  expect((await opened).url()).toContain('otro.example')

  await page.waitForTimeout(600)
  await page.getByText('un truco').click()
  const open = page.getByRole('button', { name: 'Abrir enlace' })
  if (await open.isVisible()) await open.click()
  expect(await page.evaluate(() => 'ran' in window)).toBe(false)
})
