import { expect, keepsOnDevice, test } from './fixtures'

const SECTIONS = '/servicios/contenido/search/published'
const SEARCH = '/servicios/buscador'

test('a section opens from the strip, and its notes stay when the next refresh fails', async ({ page, demo }) => {
  await page.goto('/')
  await page.getByRole('tab', { name: 'Estados' }).tap()
  await expect(page).toHaveURL(/\/estados$/)
  const principales = page.getByRole('heading', { name: 'Principales' }).last()
  await expect(principales).toBeVisible()

  await demo.answer(SECTIONS, { times: 0, status: 404 })
  await page.getByRole('button', { name: 'Actualizar' }).last().tap()
  await expect(page.getByRole('alert').filter({ hasText: 'última versión guardada' })).toBeVisible()
  await expect(principales).toBeVisible()

  await demo.recover()
  await page.getByRole('button', { name: 'Reintentar actualización' }).tap()
  await expect(page.getByRole('alert')).toBeHidden()
})

test('a section without a connection says which one, unless it was read before', async ({ page, demo }) => {
  await page.goto('/cultura')
  await expect(page.getByRole('heading', { name: 'Principales' })).toBeVisible()
  await keepsOnDevice(page, '"slug":"cultura"')

  await demo.answer('/servicios', { times: 0, drop: true })
  await page.reload()
  await expect(page.getByRole('heading', { name: 'Principales' })).toBeVisible()

  await page.goto('/mundo')
  await expect(page.getByText('el contenido de la sección mundo')).toBeVisible({ timeout: 20_000 })
  await demo.recover()
  await page.getByText('Intentar de nuevo').tap()
  await expect(page.getByRole('heading', { name: 'Principales' })).toBeVisible()
})

test('a section that nobody writes for shows what the website has about it', async ({ page }) => {
  await page.goto('/seccion/tren-ligero')
  await expect(page.getByRole('heading', { name: 'TREN LIGERO', exact: true })).toBeVisible()
  await page.getByRole('link', { name: /Abre la nueva línea del tren ligero/ }).tap()
  await expect(page).toHaveURL(/abre-nueva-linea/)
  await page.goBack()
  await expect(page.getByRole('heading', { name: 'TREN LIGERO', exact: true })).toBeVisible()
})

test('the search finds by word, and says when it finds nothing or fails', async ({ page, demo }) => {
  const results = page.getByRole('link', { name: /tren ligero/ })
  const search = async (text: string) => {
    await page.getByLabel('Campo de búsqueda').fill(text)
    await page.getByRole('button', { name: 'Buscar' }).tap()
  }
  await page.goto('/')
  await page.getByRole('button', { name: 'Buscar' }).tap()
  await expect(page.getByText('Lo más hablado de hoy')).toBeVisible()

  await search('tren ligero')
  await expect(results.first()).toBeVisible()

  await search('zzzz')
  await expect(page.getByText('No se encontraron resultados.')).toBeVisible()
  await expect(results).toHaveCount(0)

  await search('lluvia')
  await expect(page.getByRole('link', { name: /lluvia/i }).first()).toBeVisible()
  await demo.answer(SEARCH, { times: 3, status: 503 })
  await search('tren ligero nuevo')
  await expect(page.getByText('No se pudo completar la búsqueda')).toBeVisible()
  await expect(page.getByRole('link', { name: /lluvia/i })).toHaveCount(0)

  await search('tren ligero')
  await expect(results.first()).toBeVisible()
  await page.getByRole('button', { name: 'Cerrar búsqueda' }).tap()
  await expect(page).toHaveURL(/\/$/)
})

test('a topic lists its notes, again after a lost connection', async ({ page, demo }) => {
  await demo.answer(SEARCH, { times: 0, drop: true })
  await page.goto('/tag/tren-ligero')
  await expect(page.getByText('los resultados para "tren ligero"')).toBeVisible()
  await demo.recover()
  await page.getByText('Intentar de nuevo').tap()
  await expect(page.getByRole('heading', { name: 'Resultados para: "tren ligero"' })).toBeVisible()
  await expect(page.getByRole('link', { name: /tren ligero/ }).first()).toBeVisible()
})
