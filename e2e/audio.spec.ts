import { expect, test } from './fixtures'

test('an article is heard from the front page, and goes on when the full player is closed', async ({ page }) => {
  await page.goto('/')
  await page.getByRole('button', { name: 'Reproducir audio' }).click()
  await page.getByRole('button', { name: 'Abrir reproductor completo' }).click()
  const player = page.getByRole('dialog', { name: 'Reproductor de audio' })
  const progress = player.getByRole('slider')
  await expect(progress).not.toHaveAttribute('aria-valuenow', '0')

  await player.getByRole('button', { name: 'Cerrar reproductor' }).click()
  await page.getByRole('button', { name: 'Pausar audio' }).click()
  await expect(page.getByRole('button', { name: 'Reproducir audio' })).toBeVisible()
})

test('a podcast seeks, and after its end the next episode follows', async ({ page }) => {
  await page.goto('/podcast/show/sobremesa')
  await page.getByRole('button', { name: 'Escuchar recientes' }).click()
  const player = page.getByRole('dialog', { name: 'Reproductor de audio' })
  await expect(player.getByRole('heading', { name: 'Título: El café de olla' })).toBeVisible()
  const progress = player.getByRole('slider')
  await expect(progress).not.toHaveAttribute('aria-valuenow', '0')

  await progress.press('ArrowRight')
  await expect.poll(async () => Number(await progress.getAttribute('aria-valuenow'))).toBeGreaterThan(25)
  for (let i = 0; i < 3; i++) await progress.press('ArrowRight')
  await expect(player.getByRole('heading', { name: 'Título: Un mole de dos días' })).toBeVisible()
  await expect(player.getByRole('button', { name: 'Pausar' })).toBeVisible()

  await page.keyboard.press('Escape')
  await expect(player).toBeHidden()
  await expect(page).toHaveURL(/sobremesa/)
})
