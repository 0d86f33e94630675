import type { Page } from '@playwright/test'
import { idOf, notaNamed } from '../demo/content'
import { expect, test } from './fixtures'

const calls = (page: Page) => page.evaluate(() => globalThis.analyticsCalls ?? [])

/** Opens a page and waits until analytics may collect: what happens before is lost on purpose. */
async function open(page: Page, address: string) {
  await page.goto(address)
  await expect.poll(() => calls(page)).toContainEqual(['setCollectionEnabled', true])
}

test('analytics hears what the reader opens, searches and plays, and who they are', async ({ page }) => {
  const hears = (...call: unknown[]) => expect.poll(() => calls(page)).toContainEqual(call)
  const sees = (name: string, more = {}) =>
    hears('logEvent', 'screen_view', { screen_name: name, screen_class: name, ...more })

  await open(page, '/')
  await page.getByRole('tab', { name: 'Estados' }).tap()
  await sees('Seccion', { section: 'estados' })
  await page.getByRole('button', { name: 'Buscar' }).tap()
  await page.getByLabel('Campo de búsqueda').fill(' tren ligero ')
  await page.keyboard.press('Enter')
  await hears('logEvent', 'search', { search_term: 'tren ligero' })
  await page.getByRole('link', { name: /Abre la nueva línea del tren ligero/ }).tap()
  await sees('NotaA')
  const id = idOf(notaNamed('tren-ligero-abre-nueva-linea'))
  const article = { content_type: 'nota', content_id: id, item_id: id, section: 'Metrópoli' }
  await hears('logEvent', 'select_content', article)

  await open(page, '/podcast/sobremesa-cafe-de-olla')
  await page.getByRole('button', { name: 'Reproducir' }).tap()
  const episode = {
    episode_id: 'sobremesa-cafe-de-olla',
    show_title: 'Sobremesa',
    episode_title: 'El café de olla',
  }
  await hears('logEvent', 'podcast_episode_play', episode)

  await open(page, '/login')
  await page.getByLabel('Campo de correo electrónico').fill('socia@example.com')
  await page.getByLabel('Campo de contraseña').fill('clave1234')
  await page.keyboard.press('Enter')
  await hears('logEvent', 'login', { method: 'piano' })
  await hears('setUserProperty', 'user_type', 'registrado')
})
