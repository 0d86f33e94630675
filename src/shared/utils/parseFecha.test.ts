import { parseFecha } from './parseFecha'

it.each([
  ['2024-03-05T16:30:00Z', '05/03/2024 | 10:30'],
  // Summer time, which ended in 2022.
  ['2022-07-01T05:00:00Z', '01/07/2022 | 00:00'],
  ['2026-01-01T00:10:00-06:00', '01/01/2026 | 00:10'],
  ['2026-06-11', '11/06/2026 | 00:00'],
  ['Publicado el 5 de Marzo de 2024 a las 10:00', '05/03/2024 | 00:00'],
  ['1 de julio de 2022', '01/07/2022 | 00:00'],
])('reads %s', (text, formatted) => {
  const fecha = parseFecha(text)
  expect(fecha.formatted).toBe(formatted)
  expect(parseFecha(new Date(fecha.timestamp))).toEqual(fecha)
})

it.each([undefined, '', 'ayer', '31 de febrero de 2026', '32 de marzo de 2024', '2026-02-31', new Date(NaN)])(
  'finds no date in %s',
  (date) => {
    expect(parseFecha(date)).toEqual({
      day: '',
      month: '',
      year: 0,
      hours: '',
      minutes: '',
      formatted: '',
      timestamp: 0,
    })
  },
)
