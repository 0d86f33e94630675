import { expect, test } from './fixtures'

const ARTICLE = '/nacion/guia-eclipse-en-mapas-y-videos/'
const POST = 'https://twitter.com/ejemplo/status/1234567890123456789'

test('a player keeps its own origin and cannot reach ours', async ({ page }) => {
  await page.route(/youtube/, (route) => route.fulfill({ contentType: 'text/html', body: 'Video' }))
  await page.goto(ARTICLE)
  const player = page.getByLabel('Video de YouTube')
  await player.scrollIntoViewIfNeeded()
  await expect(player.frameLocator('iframe').getByText('Video')).toBeVisible()

  const frame = page.frames().find((each) => each.url().includes('/embed/AAAAAAAAAAA?'))!
  expect(await frame.evaluate(() => self.origin)).toBe('https://www.youtube-nocookie.com')
  await expect(frame.evaluate(() => parent.localStorage.length)).rejects.toThrow('cross-origin')
})

test('what cannot be reached says so, and a post may be opened outside', async ({ page, context }) => {
  await context.route(/spotify|twitter/, (route) => route.abort())
  await context.route(POST, (route) => route.fulfill({ body: 'X' }))
  await page.goto(ARTICLE)
  const player = page.getByLabel('Reproductor de Spotify')
  await player.scrollIntoViewIfNeeded()
  await expect(player).toHaveText('No se pudo cargar este contenido.')

  await page.getByLabel('Publicación de X').scrollIntoViewIfNeeded()
  await page.getByRole('button', { name: 'Abrir en X' }).click()
  const opened = page.waitForEvent('popup')
  await page.getByRole('button', { name: 'Abrir', exact: true }).click()
  await expect(await opened).toHaveURL(POST)
})
