import type { Page } from '@playwright/test'
import { expect, keepsOnDevice, test } from './fixtures'

const PORTADA = '/servicios/contenido/collections*4W4RIWJ6ERFLPH7GOGIVSDJA2A'

const block = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })

/** Every headline of the page, once its last block is drawn. */
async function readPage(page: Page) {
  await block(page, 'Minuto x Minuto').waitFor()
  return page.getByRole('heading').allTextContents()
}

test('shows the notes of the day with their pictures', async ({ page }) => {
  await page.goto('/')
  await expect(page.getByRole('heading').nth(2)).toBeVisible()

  const picture = page.locator('img').first()
  await expect(picture).toBeVisible()
  await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(100)
})

test('a picture that found no connection comes when there is one', async ({ page, context }) => {
  await page.route('**/resizer/**', (route) => route.abort())
  const failed = page.waitForEvent('requestfailed', (request) => request.url().includes('/resizer/'))
  await page.goto('/')
  const picture = page.locator(`img[src$="${(await failed).url().split('/resizer/')[1]}"]`).first()
  await expect(picture).toHaveCount(0)

  await context.setOffline(true)
  await page.unroute('**/resizer/**')
  await context.setOffline(false)
  await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(100)
})

test('says so when the services are down, and recovers', async ({ page, demo }) => {
  await demo.answer('/servicios', { status: 503, times: 0 })
  await page.clock.install()
  await page.goto('/')
  await page.clock.runFor(31_000)
  await expect(page.getByText('Tiempo de carga muy largo')).toBeVisible()

  // Nobody has to press anything: the page goes on asking by itself.
  await demo.recover()
  await expect(page.getByRole('heading').nth(2)).toBeVisible()
})

test('shows the whole page of the last visit while the services do not answer', async ({ page, demo }) => {
  await page.goto('/')
  const before = await readPage(page)
  await keepsOnDevice(page, '"slug":"tendencias"')

  await demo.answer('/servicios', { drop: true, times: 0 })
  await page.clock.setSystemTime(Date.now() + 3 * 3_600_000)
  await page.reload()
  // The neighbours of a carousel's note are drawn when there is time.
  const hasAll = () => expect.poll(() => readPage(page)).toEqual(expect.arrayContaining(before))
  await hasAll()

  const notice = page.getByText('Estás viendo la última versión guardada')
  await expect(notice).toBeVisible({ timeout: 15_000 })
  await hasAll()

  await demo.recover()
  await page.getByRole('button', { name: 'Reintentar actualización' }).click()
  await expect(notice).toBeHidden()
})

test('one unreadable note does not take the others with it', async ({ page, demo }) => {
  await demo.answer(PORTADA, {
    change: { credits: 7, promo_items: '{"basic":', display_date: {}, headlines_basic: [] },
  })
  await page.goto('/')
  await expect(page.getByRole('link', { name: /^Artículo 1 de \d+/ })).toBeVisible()
  await expect(block(page, 'Sección: Principales')).toBeVisible()
  await expect(block(page, 'Más noticias')).toBeVisible()
})

test('nothing jumps while a page opens by its address', async ({ page }) => {
  await page.addInitScript(() => {
    const shifts: string[] = []
    Object.assign(window, { shifts })
    new PerformanceObserver((list) => {
      for (const { value, startTime } of list.getEntries() as (PerformanceEntry & { value: number })[])
        if (value > 0.001) shifts.push(`${value.toFixed(3)} after ${Math.round(startTime)} ms`)
    }).observe({ type: 'layout-shift', buffered: true })
  })
  for (const address of ['/', '/deportes', '/nacion/escuelas-estrenan-bebederos/', '/buscar']) {
    await page.goto(address)
    // The last to come.
    await expect(page.getByText('[Publicidad]').first()).toBeVisible()
    expect(await page.evaluate(() => (window as unknown as { shifts: string[] }).shifts), address).toEqual([])
  }
})
