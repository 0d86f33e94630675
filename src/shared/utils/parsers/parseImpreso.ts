import type { FlipbookSourcePage, PageData } from '@/domain/entities/flipbook'
import type { ImpresoEdition, ImpresoPage } from '@/domain/entities/impreso'
import { isRecord, readList, readNumber, readRecord, readText } from '@/shared/utils/read'
import { parseFlipbookSourcePagesToPageData } from './parseFlipbook'

/** The pages as the service lists them, in no particular order. */
export function parseImpreso(reply: unknown): ImpresoEdition {
  const [first] = Array.isArray(reply) ? (reply as unknown[]) : []
  return { fecha: readText(readRecord(first).fechaedicion), paginacion: readList(reply, readPage) }
}

/** An edition that the device kept. */
export function restoreImpreso(stored: unknown): ImpresoEdition {
  const { fecha, paginacion } = readRecord(stored)
  return { fecha: readText(fecha), paginacion: readList(paginacion, readPage) }
}

function readPage(entry: unknown): ImpresoPage | null {
  if (!isRecord(entry)) return null
  // The service's name for the page's number, then our own.
  const { id, numpagina, paginacion = numpagina, doble, referencia } = entry
  const url = readText(entry.url)
  return {
    id: readNumber(id, 0),
    paginacion: readNumber(paginacion, 0),
    url,
    urlt: readText(entry.urlt) || url,
    doble: readText(doble) === '1' ? '1' : '0',
    ...(referencia != null && { referencia: readText(referencia) }),
  }
}

export const sortPagesByNumber = (pages: readonly ImpresoPage[]) =>
  [...pages].sort((a, b) => a.paginacion - b.paginacion)

/** What the page-flip reader shows, in reading order. */
export const parseImpresoToPageData = (pages: readonly ImpresoPage[]): PageData[] =>
  parseFlipbookSourcePagesToPageData(pages.map(toSourcePage), { getSpreadBehavior: getImpresoSpreadBehavior })

const toSourcePage = ({ id, paginacion, url, urlt, doble, referencia }: ImpresoPage): FlipbookSourcePage => ({
  id,
  pageNumber: paginacion,
  imageUrl: url,
  thumbnailUrl: urlt,
  isDoublePage: doble === '1',
  reference: referencia,
})

/** The halves of a double page lie side by side, except in the supplements whose references begin with G. */
export function getImpresoSpreadBehavior({ isDoublePage, reference = '' }: FlipbookSourcePage) {
  return isDoublePage && !/^\s*g/i.test(reference) ? 'combine' : 'single'
}
