/*
 * Serves newspaper pages as JPEGs from a cache on disk. A request reads its file first; on a miss
 * the whole page is drawn, cut into its sheets, and each sheet kept in two sizes, so the other
 * sheet or the thumbnail is ready when asked for. Callers in this process that miss the same page
 * while it prints share that one print.
 */
import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import sharp from 'sharp'
import { ALTO, ANCHO, dibujarPagina, type Pagina } from './pagina'

const CACHE = join(__dirname, '../../.cache/prensa')
const hash = (...texts: string[]) => createHash('sha1').update(texts.join()).digest('hex').slice(0, 16)

/** Pages that an older press printed are printed again. */
const PRESS = hash(...['letras.ts', 'pagina.ts'].map((file) => readFileSync(join(__dirname, file), 'utf8')))

export type Hoja = 'sola' | 'izquierda' | 'derecha'

const running = new Map<string, Promise<void>>()

/** One sheet of a page as a JPEG, 1000 by 1600, or its thumbnail. Printed once, then kept. */
export async function imprimir(pagina: Pagina, hoja: Hoja = 'sola', isThumbnail = false): Promise<Buffer> {
  // Sheet and size stay out of the key, since one print makes all the files of a page.
  const key = hash(PRESS, JSON.stringify(pagina))
  const fileOf = (sheet: Hoja, small: boolean) => join(CACHE, `${key}-${sheet}${small ? '-mini' : ''}.jpg`)
  const wanted = fileOf(hoja, isThumbnail)
  const kept = await readFile(wanted).catch(() => undefined)
  if (kept) return kept

  async function print() {
    await mkdir(CACHE, { recursive: true })
    const drawn = await dibujarPagina(pagina)
    const sheets: Hoja[] = pagina.doble ? ['izquierda', 'derecha'] : ['sola']
    for (const [i, sheet] of sheets.entries()) {
      const cut = sharp(drawn).extract({ left: i * ANCHO, top: 0, width: ANCHO, height: pagina.alto ?? ALTO })
      await keep(fileOf(sheet, false), await cut.clone().jpeg({ quality: 74 }).toBuffer())
      await keep(fileOf(sheet, true), await cut.clone().resize({ width: 100 }).jpeg({ quality: 70 }).toBuffer())
    }
  }
  // No await stands between get and set, so two callers cannot both start. A failed print leaves
  // the map too and can be tried again.
  const printing = running.get(key) ?? print().finally(() => running.delete(key))
  running.set(key, printing)
  await printing
  return readFile(wanted)
}

/** Another process may be reading: the file appears whole or not at all. */
async function keep(file: string, content: Buffer) {
  // The pid keeps two processes off the same temporary file.
  await writeFile(`${file}.${process.pid}`, content)
  await rename(`${file}.${process.pid}`, file)
}
