import type { Newsletter } from '@/domain/entities/newsletter'
import { readList, readRecord, readText } from '../read'

const FREQUENCIES: Record<string, string> = {
  DIA: 'Diario',
  SEMANAL: 'Semanal',
  MENSUAL: 'Mensual',
  ESPECIAL: 'Especial',
}

/** The CRM's newsletters, each with whether the reader takes it. */
export function parseNewsletters(newsletters: unknown, subscriptions: unknown): Newsletter[] {
  // Of two records for one newsletter the later one holds.
  const types = new Map(
    readList(subscriptions, (entry) => {
      const { idnewsletter, type } = readRecord(entry)
      return [readText(idnewsletter), readText(type)] as const
    }),
  )
  return readList(newsletters, (entry) => {
    const { id, uid, name, description, url, frecuency } = readRecord(entry)
    // Nothing could be asked for one without these.
    if (!readText(uid) || !readText(name)) return null
    const code = readText(frecuency)
    return {
      id: readText(id),
      uid: readText(uid),
      name: readText(name),
      description: readText(description),
      url: readText(url),
      frequency: FREQUENCIES[code] ?? code,
      isSubscribed: types.get(readText(id)) === 'S',
    }
  })
}
