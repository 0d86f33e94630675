/*
 * Prints pages end to end: both halves of a double page must come out at the size of a single one,
 * or a tenth of it when asked small, and an archive's front page must yield a PNG of some weight.
 */
import sharp from 'sharp'
import { imprimir } from '.'
import { edicionDeArchivo, edicionDelDia } from './edicion'

test('every page can be printed, the halves of the double one apart', async () => {
  const today = edicionDelDia('2026-03-05', '2026-03-05')
  expect(today.filter(({ esDoble }) => esDoble).map(({ referencia }) => referencia)).toEqual(['A12', 'A13', 'G1', 'G2'])

  const [left, right] = today.slice(11)
  for (const { pagina, hoja } of [left!, right!]) {
    expect(await sharp(await imprimir(pagina, hoja)).metadata()).toMatchObject({ width: 1000, height: 1600 })
    expect(await sharp(await imprimir(pagina, hoja, true)).metadata()).toMatchObject({ width: 100, height: 160 })
  }
  const [front] = edicionDeArchivo('1916-10-01')
  expect((await imprimir(front!.pagina)).length).toBeGreaterThan(10_000)
})
