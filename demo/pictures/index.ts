import { createHash } from 'node:crypto'
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import sharp, { type Sharp } from 'sharp'
import { cartones } from './cartones'
import { PICTURES, type PictureName } from './names'
import { photographs } from './photographs'
import { retratos } from './retratos'
import { cultura } from './scenes/cultura'
import { deportes } from './scenes/deportes'
import { destinos } from './scenes/destinos'
import { estados } from './scenes/estados'
import { mundo } from './scenes/mundo'
import { nacion } from './scenes/nacion'

const CACHE = join(__dirname, '../../.cache/pictures')
const WIDTHS = [200, 400, 800, 1200]

const drawings: Partial<Record<PictureName, () => string>> = {
  ...nacion,
  ...estados,
  ...mundo,
  ...deportes,
  ...cultura,
  ...destinos,
  ...cartones,
  ...retratos,
}

interface Source {
  /** Changes when the picture does. */
  key: string
  width: number
  height: number
  open: () => Sharp
}

const sources = new Map<PictureName, Source>()

function sourceOf(name: PictureName): Source {
  const known = sources.get(name)
  if (known) return known
  const source = readSource(name)
  sources.set(name, source)
  return source
}

function readSource(name: PictureName): Source {
  const hash = (text: string) => createHash('sha1').update(text).digest('hex').slice(0, 12)
  const photograph = photographs[name]
  if (photograph) {
    const { file, ...area } = photograph
    return { ...area, key: hash(JSON.stringify(photograph)), open: () => sharp(require.resolve(file)).extract(area) }
  }
  const svg = drawings[name]?.()
  if (!svg) throw new Error(`No drawing for the picture ${name}`)
  const [width = 0, height = 0] = svg.match(/\d+(?=" (height|viewBox))/g)?.map(Number) ?? []
  return { key: hash(svg), width, height, open: () => sharp(Buffer.from(svg)) }
}

const widthsOf = ({ width }: Source) => [...WIDTHS.filter((step) => step < width), width]
const fileOf = (name: PictureName, { key }: Source, width: number) => join(CACHE, `${name}-${key}-${width}.jpg`)

/** Drawing costs far more than scaling, so one drawing fills the cache with every size. */
async function fillCache(name: PictureName, source: Source) {
  await mkdir(CACHE, { recursive: true })
  const drawn = await source.open().flatten().toColourspace('srgb').raw().toBuffer({ resolveWithObject: true })
  await Promise.all(
    widthsOf(source).map(async (width) => {
      const jpeg = await sharp(drawn.data, { raw: drawn.info })
        .resize({ width })
        .jpeg({ quality: 72, mozjpeg: true, progressive: true })
        .toBuffer()
      // Another process may be reading: the file appears whole or not at all.
      const file = fileOf(name, source, width)
      await writeFile(`${file}.${process.pid}`, jpeg)
      await rename(`${file}.${process.pid}`, file)
    }),
  )
}

const running = new Map<PictureName, Promise<void>>()

/** The picture as a JPEG at least `width` pixels wide, or as wide as there is. */
export async function renderPicture(name: PictureName, width: number): Promise<Buffer> {
  const source = sourceOf(name)
  const file = fileOf(name, source, widthsOf(source).find((step) => step >= width) ?? source.width)
  const cached = await readFile(file).catch(() => undefined)
  if (cached) return cached
  const rendering = running.get(name) ?? fillCache(name, source).finally(() => running.delete(name))
  running.set(name, rendering)
  await rendering
  return readFile(file)
}

export const isPictureName = (text: string): text is PictureName => Object.hasOwn(PICTURES, text)

/** Width divided by height. */
export function pictureRatio(name: PictureName) {
  const { width, height } = sourceOf(name)
  return width / height
}
