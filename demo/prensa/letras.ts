/*
 * Sets text as raw RGBA pictures and turns them into overlays for sharp to composite. Long text is
 * rendered once, as a single strip of one column's width, and then cut by rows into pieces, one
 * for each column that gets lines. Cutting and placing both count on four bytes a pixel.
 */
import { join } from 'node:path'
import sharp, { type OverlayOptions } from 'sharp'

const face = (font: string, file: string) => ({ font, fontfile: join(__dirname, '../../assets/fonts', file) })

/** The app's own typefaces, so that a machine without any prints the same newspaper. */
const FACES = {
  titular: face('Besley Bold', 'Ionic/Ionic-Bold.ttf'),
  texto: face('Libre Franklin', 'DuplicateSans/RedudavarAzov-Adazidi.ttf'),
  negrita: face('Libre Franklin Bold', 'DuplicateSans/DuplicateSans-Bold.ttf'),
}

export interface TypeOptions {
  face?: keyof typeof FACES
  size: number
  /** Where lines break. */
  width?: number
  colour?: string
  align?: 'left' | 'center' | 'right'
  justify?: boolean
}

export interface Printed {
  data: Buffer
  width: number
  height: number
}

/**
 * The result goes into Pango markup, where a bare ampersand is a syntax error.
 */
const escaped = (text: string) => text.replace(/<[^>]+>/g, '').replaceAll('&', '&amp;')

const NOTHING: Printed = { data: Buffer.alloc(0), width: 0, height: 0 }

/** A text as a picture with a clear ground. */
export async function print(text: string, { face = 'texto', size, width, colour = '#161616', ...more }: TypeOptions) {
  if (!text.trim()) return NOTHING
  const { font, fontfile } = FACES[face]
  // The display face stands too far apart for headlines.
  const spacing = face === 'titular' ? Math.round(size * -0.5) : 0
  // At 72 dpi a point is a pixel, so `size` counts pixels.
  const { data, info } = await sharp({
    text: {
      text: `<span foreground="${colour}">${escaped(text)}</span>`,
      font: `${font} ${size}`,
      fontfile,
      ...(width && { width: Math.floor(width) }),
      ...more,
      spacing,
      rgba: true,
      dpi: 72,
    },
  })
    .raw()
    .toBuffer({ resolveWithObject: true })
  return { data, width: info.width, height: info.height } satisfies Printed
}

export const place = ({ data, width, height }: Printed, left: number, top: number): OverlayOptions => ({
  input: data,
  raw: { width, height, channels: 4 },
  left: Math.round(left),
  top: Math.round(top),
})

const BODY_SIZE = 15
const LINE = 19
/** Accents of capitals reach above their line. */
const ACCENT = 3

interface Column {
  left: number
  top: number
}

/** Runs a text through columns and levels their ends, none below `bottom`. */
export async function flow(text: string, columns: Column[], width: number, bottom: number, colour?: string) {
  const strip = await print(text, { size: BODY_SIZE, width, colour, justify: true })
  const lines = Math.ceil(strip.height / LINE)
  const linesAbove = (end: number) => columns.map(({ top }) => Math.max(0, Math.floor((end - top) / LINE)))
  const total = (counts: number[]) => counts.reduce((sum, count) => sum + count, 0)

  // The common end moves down a line at a time until the columns hold all lines or `bottom` stops
  // it; lines left over then are not printed. With tops 100 and 138 and six lines it stops at 176:
  // four lines and two.
  let end = Math.min(...columns.map(({ top }) => top))
  while (end + LINE <= bottom && total(linesAbove(end)) < lines) end += LINE

  const parts: OverlayOptions[] = []
  let line = 0
  for (const [i, count] of linesAbove(end).entries()) {
    // Each cut after the first lines starts ACCENT rows early and is placed as much higher, so
    // accents stay with their letters and the lines keep their grid. After four lines the next
    // piece starts at row 73, not 76.
    const from = Math.max(0, line * LINE - ACCENT)
    const height = Math.min(strip.height, (line + count) * LINE - ACCENT) - from
    line += count
    // A column without lines gets no picture.
    if (height <= 0) continue
    const stride = strip.width * 4
    const data = strip.data.subarray(from * stride, (from + height) * stride)
    const { left, top } = columns[i]!
    parts.push(place({ data, width: strip.width, height }, left, from ? top - ACCENT : top))
  }
  return { parts, end }
}
