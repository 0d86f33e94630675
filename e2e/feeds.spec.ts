import type { Page } from '@playwright/test'
import { COLLECTIONS_FOTOGALERIAS, COLLECTIONS_KESTRAMO_ID } from '../src/shared/config/collections'
import { expect, keepsOnDevice, test } from './fixtures'

async function swipeUp(page: Page) {
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 200, y }] })
  await touch('touchStart', 650)
  for (let y = 620; y >= 170; y -= 30) await touch('touchMove', y)
  await touch('touchEnd')
}

test('a swipe turns one page of the feed, and the way back from an article leads to the same page', async ({
  page,
}) => {
  await page.goto('/explorar')
  const hint = page.getByText('SIGUE DESLIZANDO')
  await expect(hint).toBeInViewport()
  const headlines = page.getByRole('heading', { level: 2 })
  const [second, third] = [headlines.nth(1), headlines.nth(2)]
  await expect(third).toBeAttached()
  const name = (await second.textContent())!

  await swipeUp(page)
  await expect(second).toBeInViewport({ ratio: 1 })
  await expect(third).not.toBeInViewport()
  await expect(hint).not.toBeInViewport()

  await second.click()
  await expect(page).not.toHaveURL(/explorar/)
  await page.goBack()
  await expect(page.getByRole('heading', { level: 2, name })).toBeInViewport({ ratio: 1 })
})

test('the premium section and the galleries open from the device when the services are down', async ({
  page,
  demo,
}) => {
  const places = [
    ['/kestramo', page.getByText('El Trev Explica'), COLLECTIONS_KESTRAMO_ID],
    ['/fotos/todas', page.getByRole('link', { name: /^Fotogalería: / }).first(), COLLECTIONS_FOTOGALERIAS],
  ] as const
  for (const [address, content, list] of places) {
    await page.goto(address)
    await expect(content).toBeVisible()
    await keepsOnDevice(page, list)
  }

  await demo.answer('/servicios/contenido', { times: 0, drop: true })
  await page.clock.setSystemTime(Date.now() + 3_600_000)
  for (const [address, content] of places) {
    await page.goto(address)
    await expect(content).toBeVisible()
  }
  await page.goto('/kestramo')
  await expect(page.getByText('Estás viendo la última versión guardada')).toBeVisible({ timeout: 15_000 })
  await expect(places[0][1]).toBeVisible()

  await demo.recover()
  await page.getByRole('button', { name: 'Reintentar actualización' }).click()
  await expect(page.getByText('Estás viendo la última versión guardada')).toBeHidden()
})

test('says why there are no galleries, and fetches them when asked again', async ({ page, demo }) => {
  await demo.answer('/servicios/contenido/collections', { times: 0, status: 404 })
  await page.goto('/fotos/todas')
  const retry = page.getByRole('button', { name: 'Intentar de nuevo' })
  await expect(page.getByText('No se pudieron cargar las fotogalerías')).toBeVisible()
  await demo.recover()
  await retry.click()
  await expect(page.getByRole('link', { name: /^Fotogalería: / }).first()).toBeVisible()
})
