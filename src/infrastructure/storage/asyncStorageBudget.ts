import { log } from '@/shared/lib/log'

/** Android cannot read back one entry of about 2 MB or more, although it writes it. */
export const ASYNC_STORAGE_ENTRY_MAX_BYTES = 1_500_000

const count = (text: string, pattern: RegExp) => text.match(pattern)?.length ?? 0

/** Counted without an encoded copy of the text. A pair of surrogates is two units and four bytes. */
export const getUtf8ByteLength = (text: string) =>
  text.length + count(text, /[\u0080-\u07ff]/g) + 2 * count(text, /[\u{800}-\u{10ffff}]/gu)

export const isWithinAsyncStorageEntryBudget = (text: string) =>
  getUtf8ByteLength(text) <= ASYNC_STORAGE_ENTRY_MAX_BYTES

export function logAsyncStorageBudgetExceeded(source: string, key: string, bytes: number) {
  log.warn(`[${source}] Entrada omitida por exceder presupuesto`, {
    key,
    bytes,
    maxBytes: ASYNC_STORAGE_ENTRY_MAX_BYTES,
  })
}
