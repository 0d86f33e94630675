import { makeNota } from '../../../../test/makeNota'
import { parsePortadaImpresa } from './parsePortadaImpresa'

const portada = (day: number, image = `/portadas/${day}.jpg`) =>
  makeNota({ id: String(day), thumbnailUrl: image, fullSizeUrl: '', displayDate: `2026-03-0${day}T02:00:00Z` })

it('takes the six editions before the first, without filling gaps', () => {
  const notas = [9, 8, 7, 6, 5, 4, 3, 2].map((day) => portada(day, day === 6 ? '' : undefined))
  const { portadaImage, previousPortadas } = parsePortadaImpresa(notas)!
  expect(portadaImage).toBe('/portadas/9.jpg')
  expect(previousPortadas.map(({ date }) => date)).toEqual([
    '8 de marzo de 2026',
    '7 de marzo de 2026',
    '5 de marzo de 2026',
    '4 de marzo de 2026',
    '3 de marzo de 2026',
  ])
})

it('gives nothing without a picture of the first, and no date for what is none', () => {
  expect(parsePortadaImpresa([])).toBeNull()
  expect(parsePortadaImpresa([portada(9, ''), portada(8)])).toBeNull()
  const undated = { ...portada(8), displayDate: 'ayer' }
  expect(parsePortadaImpresa([portada(9), undated])!.previousPortadas[0]!.date).toBe('')
})
