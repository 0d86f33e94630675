/*
 * Draws a newspaper page as one PNG. Each text is printed to an image of its own first, because
 * only its measured size tells where it and its neighbours go. Images gather in one list and
 * coloured bars in another, and nothing is joined until the end, when the bars become the sheet
 * beneath the images. A vertical position runs down the page: the head returns where the first
 * note may start, a note returns where the next one may, and what is left at the foot goes to
 * teasers or a notice.
 */
import sharp, { type OverlayOptions } from 'sharp'
import { autorNamed } from '../content'
import { SECCIONES } from '../content/colecciones'
import type { Nota } from '../content/types'
import { renderPicture } from '../pictures'
import { flow, place, print, type Printed } from './letras'

export const ANCHO = 1000
export const ALTO = 1600
const MARGEN = 48
const CALLE = 20

/** What tells today's newspaper from our grandparents'. */
export interface Estilo {
  papel: string
  tinta: string
  acento: string
  columnas: number
  fotosEnGris?: boolean
}

export interface Pagina {
  numero: number
  seccion: string
  fecha: string
  notas: Nota[]
  estilo: Estilo
  /** In pixels, where it is not that of the others. */
  alto?: number
  /** Two sheets side by side, drawn as one. */
  doble?: boolean
  /** Makes it a front page: stands under the newspaper's name. */
  lema?: string
}

/**
 * Only the plain paragraphs are set; blocks of other kinds are dropped. The em space after each
 * line break indents the paragraphs from the second on, so the first starts flush.
 */
const textOf = ({ cuerpo }: Nota) => cuerpo.filter((bloque) => typeof bloque === 'string').join('\n\u2003')

/** The page as a PNG: its head, as many notes as fit, and in what is left something of the newspaper's own. */
export async function dibujarPagina(pagina: Pagina): Promise<Buffer> {
  const { numero, seccion, fecha, notas, estilo, alto = ALTO, doble, lema } = pagina
  const { papel, tinta, acento } = estilo
  const width = doble ? ANCHO * 2 : ANCHO
  const columns = doble ? estilo.columnas * 2 : estilo.columnas
  const inner = width - 2 * MARGEN
  const bottom = alto - MARGEN
  // Rounded down so that the columns never outgrow the inner width. Four columns on a single
  // sheet: inner is 1000 - 96 = 904, and (904 - 60) / 4 gives 211.
  const columnWidth = Math.floor((inner - (columns - 1) * CALLE) / columns)
  const leftOf = (column: number) => MARGEN + column * (columnWidth + CALLE)
  // Counts the gaps inside the span too, so two columns of 211 make 442. Meant for a span of one
  // or more.
  const widthOf = (span: number) => span * columnWidth + (span - 1) * CALLE

  const drawn: OverlayOptions[] = []
  const boxes: string[] = []
  // A text that came out without height is left out, as there is nothing to lay over the sheet.
  const put = (printed: Printed, left: number, top: number) => {
    if (printed.height) drawn.push(place(printed, left, top))
  }
  // Bars run the full inner width. They belong to the sheet itself, so texts and photographs lie
  // on top of them whatever the order of the calls.
  const box = (top: number, height: number, colour: string, opacity = 1) =>
    boxes.push(
      `<rect x="${MARGEN}" y="${top}" width="${inner}" height="${height}" fill="${colour}" opacity="${opacity}"/>`,
    )

  // The note must have a photograph; both callers make sure of it beforehand. The picture is
  // fitted to exactly wide by high, and its position is rounded because sharp places overlays on
  // whole pixels only.
  async function photograph({ foto }: Nota, left: number, top: number, wide: number, high: number) {
    const picture = sharp(await renderPicture(foto!, wide)).resize(wide, high)
    if (estilo.fotosEnGris) picture.greyscale().tint(papel)
    drawn.push({ input: await picture.toBuffer(), left: Math.round(left), top: Math.round(top) })
  }

  async function innerHead() {
    const number = await print(String(numero), { face: 'titular', size: 92, colour: acento })
    const section = await print(seccion, { face: 'titular', size: 46, colour: tinta })
    const date = await print(fecha, { size: 16, colour: tinta })
    // Section and date stand on the bottom edge of the big number, hence the subtraction of their
    // own heights below.
    const foot = MARGEN + number.height
    put(number, MARGEN, MARGEN)
    put(section, MARGEN + number.width + 24, foot - section.height)
    if (doble) {
      const next = await print(String(numero + 1), { face: 'titular', size: 92, colour: acento })
      put(next, width - MARGEN - next.width, MARGEN)
    }
    // Measured from the width of one sheet even when the page is double, so the date stays on the
    // left half and the right corner is free for the second number.
    put(date, ANCHO - MARGEN - date.width, foot - date.height)
    box(foot + 16, 4, acento)
    return foot + 40
  }

  async function frontHead(motto: string) {
    const name = await print('EL TREVANDAL', { face: 'titular', size: 92, colour: acento })
    const number = await print(String(numero), { face: 'titular', size: 60, colour: acento })
    const date = await print(fecha, { size: 16, colour: tinta })
    const words = await print(motto, { size: 16, colour: tinta })
    // Top of the strip with date, motto and number, held between two rules 68 pixels apart. It
    // hangs from the height of the name, so a taller name pushes down all that follows.
    const strip = MARGEN + name.height + 22
    put(name, (width - name.width) / 2, MARGEN)
    box(strip, 2, tinta)
    put(date, MARGEN, strip + 26)
    put(words, (width - words.width) / 2, strip + 26)
    put(number, width - MARGEN - number.width, strip + 12)
    box(strip + 68, 2, tinta)
    return strip + 90
  }

  async function note(nota: Nota, order: number, top: number) {
    const isLead = order === 0
    const size = isLead ? (lema ? 58 : 46) : 32
    const headline = await print(nota.titulo, { face: 'titular', size, width: inner, colour: tinta })
    const summary = await print(nota.resumen, { size: isLead ? 21 : 17, width: inner, colour: tinta })
    const names = nota.autores.map((id) => autorNamed(id).nombre).join(' y ') || 'Redacción'
    const byline = await print(names.toUpperCase(), { face: 'negrita', size: 12, colour: acento })
    // The fixed 58 pixels hold the gap of 16 under the headline and the byline, which sits 24
    // above the body text.
    const start = top + headline.height + summary.height + 58
    put(headline, MARGEN, top)
    put(summary, MARGEN, top + headline.height + 16)
    put(byline, MARGEN, start - 24)

    // The photograph of a double page crosses the fold; the others change sides from note to note.
    const span = !nota.foto ? 0 : !isLead ? 2 : doble ? columns : lema ? columns - 1 : Math.ceil(columns / 2)
    // Even notes have their photograph at the right, odd ones at the left. With five columns and a
    // span of three, the lead's picture starts at column 2. A span of zero puts this past the last
    // column, so no column counts as covered.
    const first = order % 2 ? 0 : columns - span
    let below = start
    if (span) {
      // Height follows from the width, 442 giving 265, but is cut back where the foot of the page
      // is near.
      const high = Math.min(Math.round(widthOf(span) * (doble && isLead ? 0.34 : 0.6)), bottom - start - 24)
      const caption = await print(nota.pie ?? '', { size: 12, width: widthOf(span), colour: tinta })
      await photograph(nota, leftOf(first), start, widthOf(span), high)
      put(caption, leftOf(first), start + high + 8)
      below = start + high + caption.height + 24
    }
    // Covered columns take text from beneath the caption and the others from beside the picture,
    // which makes the text run round it.
    const room = Array.from({ length: columns }, (_, i) => {
      const isCovered = i >= first && i < first + span
      return { left: leftOf(i), top: isCovered ? below : start }
    })
    const { parts, end } = await flow(textOf(nota), room, columnWidth, bottom, tinta)
    drawn.push(...parts)
    // The text may end higher than the photograph, so the lower of the two decides where the next
    // note can start.
    return Math.max(end, below) + 18
  }

  /** What else the newspaper brings, on its front page. */
  async function teasers(others: Nota[], top: number) {
    const wide = Math.floor((inner - (others.length - 1) * CALLE) / others.length)
    // The 150 pixels kept back are for the section name above the picture and the headline below
    // it. The caller asks for more than 260, which leaves the picture over 110.
    const high = Math.min(wide, bottom - top - 150)
    box(top, 4, acento)
    for (const [i, nota] of others.entries()) {
      const left = MARGEN + i * (wide + CALLE)
      const section = await print((SECCIONES[nota.seccion] ?? '').toUpperCase(), {
        face: 'negrita',
        size: 14,
        colour: acento,
      })
      const headline = await print(nota.titulo, { face: 'titular', size: 21, width: wide, colour: tinta })
      put(section, left, top + 18)
      await photograph(nota, left, top + 42, wide, high)
      put(headline, left, top + high + 54)
    }
  }

  async function notice(top: number) {
    // A quarter of the free height, up to 40: a gap of 100 pixels gives size 25.
    const size = Math.min(40, Math.round((bottom - top) / 4))
    const words = await print('El Trevandal\ntodas las mañanas en su casa', {
      face: 'titular',
      size,
      align: 'center',
      colour: acento,
    })
    box(top, bottom - top, acento, 0.12)
    put(words, (width - words.width) / 2, top + (bottom - top - words.height) / 2)
  }

  let y = await (lema ? frontHead(lema) : innerHead())
  const [lead, ...others] = notas
  // A front page prints its lead alone in full and keeps the rest for the teasers, so it needs at
  // least one note.
  const inFull = lema ? [lead!] : notas
  for (const [order, nota] of inFull.entries()) {
    // Less would hold a headline and hardly a line.
    if (bottom - y < 400) break
    // From the second note on, a thin rule parts it from the one above, and the note starts 18
    // pixels below that rule.
    if (order) box(y - 4, 1, tinta)
    y = await note(nota, order, order ? y + 14 : y)
  }
  // Notes without a photograph are filtered out before the cut to three, since a teaser cannot be
  // drawn without one.
  if (lema && bottom - y > 260) await teasers(others.filter(({ foto }) => foto).slice(0, 3), y)
  else if (bottom - y > 90) await notice(y)

  const sheet = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${alto}"><rect width="100%" height="100%" fill="${papel}"/>${boxes.join('')}</svg>`
  // The paper covers the whole sheet, so transparency carries nothing and is removed. The low
  // compression level gives a larger file in less time.
  return sharp(Buffer.from(sheet)).composite(drawn).removeAlpha().png({ compressionLevel: 1 }).toBuffer()
}
