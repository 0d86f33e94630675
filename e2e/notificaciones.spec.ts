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
