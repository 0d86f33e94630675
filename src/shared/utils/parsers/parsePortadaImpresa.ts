import type { NotaSummary } from '@/domain/entities/nota'
import { editionDateFromISO } from '@/shared/utils/impresoDates'

export interface PreviousPortada {
  image: string
  /** Such as "5 de marzo de 2026"; "" for an edition without a date. */
  date: string
  /** As the service gives it. */
  rawDate: string
}

export interface PortadaImpresaData {
  portadaImage: string
  previousPortadas: PreviousPortada[]
}

const PREVIOUS = 6

const inWords = new Intl.DateTimeFormat('es-MX', {
  timeZone: 'America/Mexico_City',
  day: 'numeric',
  month: 'long',
  year: 'numeric',
})

function formatDate(displayDate: string) {
  const date = editionDateFromISO(displayDate)
  return Number.isNaN(date.getTime()) ? '' : inWords.format(date)
}

/** The front page of today's printed edition, and those before it. Null while today's has no picture. */
export function parsePortadaImpresa([first, ...others]: NotaSummary[]): PortadaImpresaData | null {
  if (!first?.thumbnailUrl) return null
  return {
    portadaImage: first.thumbnailUrl,
    previousPortadas: others.slice(0, PREVIOUS).flatMap(({ thumbnailUrl, fullSizeUrl, displayDate }) => {
      const image = thumbnailUrl || fullSizeUrl
      return image ? [{ image, date: formatDate(displayDate), rawDate: displayDate }] : []
    }),
  }
}
