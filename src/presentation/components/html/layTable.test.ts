import { layTable } from './layTable'
import { parseHtml, textOf, type HtmlElement } from './parseHtml'

const lay = (rows: string) =>
  layTable(parseHtml(`<table>${rows}</table>`).children[0] as HtmlElement).map((places) =>
    places.map(({ cell, start, end }) => `${start}-${end} ${cell ? textOf(cell) : ''}`.trim()).join(', '),
  )

it('leaves room below a cell that reaches down, so that every figure stands under its heading', () => {
  expect(
    lay(`
      <tr><th rowspan="2">Estado</th><th colspan="2">Casos</th></tr>
      <tr><th>2025</th><th>2026</th></tr>
      <tr><td>Oaxaca</td><td>120</td><td rowspan="2">98</td></tr>
      <tr><td>Puebla</td><td>14</td></tr>
      <tr><td colspan="100%">Fuente: Salud</td></tr>`),
  ).toEqual([
    '0-1 Estado, 1-3 Casos',
    '0-1, 1-2 2025, 2-3 2026',
    '0-1 Oaxaca, 1-2 120, 2-3 98',
    '0-1 Puebla, 1-2 14, 2-3',
    '0-100 Fuente: Salud',
  ])
})
