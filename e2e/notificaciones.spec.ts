import { idOf, notaNamed } from '../demo/content'
import { expect, test } from './fixtures'

test('what the newspaper sends waits under the bell, stays read, and opens the app at its article', async ({
  page,
}) => {
  await page.goto('/micuenta')
  await page.getByRole('switch', { name: 'Notificaciones' }).tap()
  await page.getByRole('button', { name: 'Notificaciones, 10 sin leer' }).tap()
  await page.getByRole('button', { name: /Diputados aprueban/ }).tap()
  await expect(page).toHaveURL(/ley-archivos-comunitarios/)

  const aviso = {
    identifier: 'aviso-1',
    content: {
      title: 'Metrópoli',
      body: 'Abre el tren',
      data: { id: idOf(notaNamed('tren-ligero-abre-nueva-linea')) },
    },
  }
  await page.addInitScript((request) => {
    Object.assign(window, { pushLaunchTap: { isDefaultAction: true, notification: { request } } })
  }, aviso)
  await page.goto('/')
  await expect(page).toHaveURL(/tren-ligero-abre-nueva-linea/)
  await page.goBack()
  // One read, one new.
  await expect(page.getByRole('button', { name: 'Notificaciones, 10 sin leer' })).toBeVisible()
})

test('the article of a notification stays, though the reader left the app at an ad', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('simulated-interstitials', 'on'))
  await page.clock.install()
  await page.goto('/')
  const goBack = () => page.getByRole('button', { name: 'Regresar' }).last().tap()
  // An ad comes after some reading.
  await page
    .getByRole('link', { name: /Diputados aprueban/ })
    .first()
    .tap()
  await expect(page).toHaveURL(/ley-archivos-comunitarios/)
  await page.clock.fastForward(20_000)
  await goBack()
  await page
    .getByRole('link', { name: /Diputados aprueban/ })
    .first()
    .tap()
  await expect(page).toHaveURL(/ley-archivos-comunitarios/)
  await goBack()
  await expect(page.getByRole('alertdialog', { name: 'Publicidad' })).toBeVisible()

  await page.evaluate(
    (id) => {
      const request = { identifier: 'aviso-2', content: { title: 'Metrópoli', body: 'Abre el tren', data: { id } } }
      window.dispatchEvent(
        new CustomEvent('push-tapped', { detail: { isDefaultAction: true, notification: { request } } }),
      )
      document.dispatchEvent(new Event('visibilitychange'))
    },
    idOf(notaNamed('tren-ligero-abre-nueva-linea')),
  )
  await expect(page).toHaveURL(/tren-ligero-abre-nueva-linea/)
  await page.clock.runFor(3000)
  await expect(page).toHaveURL(/tren-ligero-abre-nueva-linea/)
})
