/**
 * What a service sends, or the device gives back, is `unknown` until one of these has read it: a field of another type
 * costs that field, an unusable entry costs that entry.
 */
export type Raw = Readonly<Record<string, unknown>>

const NOTHING: Raw = {}

export const isRecord = (value: unknown): value is Raw =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** The record, or one without fields. */
export const readRecord = (value: unknown): Raw => (isRecord(value) ? value : NOTHING)

/** What lies at the end of a path of fields; undefined where the way is broken. */
export const readAt = (value: unknown, ...path: string[]) =>
  path.reduce<unknown>((inner, field) => readRecord(inner)[field], value)

/** What a table holds for a key from outside: "constructor" is a word too, and none of its entries. */
export const entryOf = <T>(table: Readonly<Record<string, T>>, key: string): T | undefined =>
  Object.hasOwn(table, key) ? table[key] : undefined

/** Numbers count as text: services write ids both ways. */
export const readText = (value: unknown, otherwise = '') =>
  typeof value === 'string' ? value : typeof value === 'number' && Number.isFinite(value) ? String(value) : otherwise

/** Also from text such as "12"; undefined when it is no number. */
export function readNumber(value: unknown): number | undefined
export function readNumber(value: unknown, otherwise: number): number
export function readNumber(value: unknown, otherwise?: number) {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value
  return typeof number === 'number' && Number.isFinite(number) ? number : otherwise
}

/** The entries that `read` can use, in their order; it answers null for the others, or throws. */
export function readList<T>(value: unknown, read: (entry: unknown, index: number) => T | null | undefined): T[] {
  if (!Array.isArray(value)) return []
  return value.flatMap((entry: unknown, index): T[] => {
    try {
      const item = read(entry, index)
      return item === null || item === undefined ? [] : [item]
    } catch {
      return []
    }
  })
}

/** Several services send records and lists as their JSON text. What is no JSON is undefined. */
export function decodeJson(value: unknown): unknown {
  if (typeof value !== 'string') return value
  try {
    return JSON.parse(value)
  } catch {
    return undefined
  }
}

/**
 * Reads a record with these fields and no others. A reader gives undefined to leave its field out, and null when the
 * record is of no use without it.
 */
export const recordReader =
  <T extends object>(readers: { [Field in keyof T]-?: (value: unknown) => T[Field] | null }) =>
  (value: unknown): T | null => {
    if (!isRecord(value)) return null
    const fields = Object.entries<(value: unknown) => unknown>(readers).map(([name, read]) => [name, read(value[name])])
    if (fields.some(([, field]) => field === null)) return null
    return Object.fromEntries(fields.filter(([, field]) => field !== undefined)) as T
  }
