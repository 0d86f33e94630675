import type { Page } from '@playwright/test'
import { expect, keepsOnDevice, test } from './fixtures'

const ARTICLE = '/nacion/escuelas-estrenan-bebederos/'
const SERVICE = '/servicios/contenido/stories'

const headline = (page: Page) => page.getByRole('heading', { name: /^Título del artículo/, level: 1 })

test('a card opens its article under the article’s own address, and back leads to the front page', async ({ page }) => {
  await page.goto('/')
  const card = page.locator('a[href^="/nacion/"]:not([role=tab])').first()
  const address = (await card.getAttribute('href'))!
  await card.click()
  await expect(headline(page)).toBeVisible()
  await expect(page).toHaveURL(address)

  await page.reload()
  await expect(headline(page)).toBeVisible()
  await page.getByRole('button', { name: 'Regresar' }).click()
  await expect(page).toHaveURL(/\/$/)
})

test('an article read once opens again without a connection', async ({ page, context }) => {
  await page.goto('/')
  const card = page.locator('a[href^="/nacion/"]:not([role=tab])').first()
  await card.click()
  await expect(headline(page)).toBeVisible()
  await page.goBack()

  await context.setOffline(true)
  await card.click()
  await expect(headline(page)).toBeVisible()
})

test('a refresh that fails leaves the stored article in place', async ({ page, demo }) => {
  await page.goto(ARTICLE)
  await expect(headline(page)).toBeVisible()
  await keepsOnDevice(page, 'bebederos')

  await demo.answer(SERVICE, { status: 404, times: 0 })
  const refused = page.waitForResponse((response) => response.url().includes(SERVICE) && response.status() === 404)
  await page.clock.setSystemTime(Date.now() + 10 * 60_000)
  await page.reload()
  await refused
  await expect(headline(page)).toBeVisible()
  await expect(page.getByText('Error cargando la nota')).toBeHidden()
})

test('what is read stays where it is when a live article goes on above it, and with larger letters', async ({
  page,
  demo,
}) => {
  const answered = page.waitForResponse((response) => response.url().includes(SERVICE))
  await page.goto('/nacion/lluvias-en-vivo/')
  const [{ content_elements: blocks }] = await (await answered).json()
  // A phone has no such thing.
  await page.addStyleTag({ content: '* { overflow-anchor: none !important }' })
  const read = page.getByRole('heading', { name: 'El tren ligero circula a velocidad reducida' })
  await read.evaluate((element) => element.scrollIntoView({ block: 'center' }))
  const place = await read.boundingBox()

  const newest = blocks.findIndex(({ subtype }: { subtype?: string }) => subtype === 'tiempo')
  const entry = structuredClone(blocks[newest])
  entry.embed.config.title = 'Vuelve a llover'
  await demo.answer(SERVICE, { times: 0, change: { content_elements: blocks.toSpliced(newest, 0, entry) } })
  await page.clock.setSystemTime(Date.now() + 10 * 60_000)
  await page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value })
      document.dispatchEvent(new Event('visibilitychange'))
    }
  })
  await expect(page.getByRole('heading', { name: 'Vuelve a llover' })).toBeAttached()
  expect(await read.boundingBox()).toEqual(place)

  await page.getByRole('button', { name: 'Cambiar tamaño de texto' }).click()
  await expect(page.getByText('Letra Grande')).toBeVisible()
  await expect(read).toBeInViewport()
})

test('a premium article is dark again when the reader comes back to it', async ({ page }) => {
  const bar = page.getByRole('navigation', { name: 'Navegación principal' })
  await page.goto('/kestramo/elogio-de-la-sobremesa/')
  await expect(bar).toHaveCSS('background-color', 'rgb(0, 0, 0)')
  await page.getByRole('button', { name: /^Ver perfil de/ }).click()
  await expect(bar).toHaveCSS('background-color', 'rgb(255, 255, 255)')
  await page.goBack()
  await expect(bar).toHaveCSS('background-color', 'rgb(0, 0, 0)')
})

test('the reader enlarges the text and copies the link', async ({ page, context, baseURL }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await page.goto(ARTICLE)
  const sizeOf = () => headline(page).evaluate((element) => Number.parseFloat(getComputedStyle(element).fontSize))
  await expect(headline(page)).toBeVisible()
  const before = await sizeOf()
  await page.getByRole('button', { name: 'Cambiar tamaño de texto' }).click()
  await expect(page.getByText('Letra Grande')).toBeVisible()
  expect(await sizeOf()).toBeGreaterThan(before)

  await page.getByRole('button', { name: 'Compartir articulo' }).click()
  await expect(page.getByText('Enlace copiado')).toBeVisible()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(baseURL + ARTICLE)
})
