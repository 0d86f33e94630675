import type { AutorData } from '@/domain/entities/autor'
import { safeAsyncStorage } from '@/infrastructure/storage/safeAsyncStorage'
import { readStoredAutor } from '@/shared/utils/parsers/storedAutor'
import { decodeJson, readAt, readNumber, readRecord, recordReader } from '@/shared/utils/read'

const KEY = 'screen_autor_'
const MAX_KEPT = 20

interface KeptAutor {
  value: AutorData
  timestamp: number
}

const readKept = recordReader<KeptAutor>({ value: readStoredAutor, timestamp: (value) => readNumber(value, 0) })

const read = async (key: string) => decodeJson(await safeAsyncStorage.getItem(key))
const write = (slug: string, value: unknown, timestamp: number) =>
  safeAsyncStorage.setItem(KEY + slug, JSON.stringify({ timestamp, value }))

/** The device's copy of an author, however old. */
export async function findKeptAutor(slug: string) {
  await takenOver
  return readKept(await read(KEY + slug))
}

/** Keeps an author on the device, in place of the one that was loaded longest ago when there are many. */
export async function keepAutor(slug: string, autor: AutorData) {
  await takenOver
  await write(slug, autor, Date.now())
  await removeOldest()
}

async function removeOldest() {
  const keys = (await safeAsyncStorage.getAllKeys()).filter((key) => key.startsWith(KEY))
  if (keys.length <= MAX_KEPT) return
  const ages = await Promise.all(
    keys.map(async (key) => ({ key, timestamp: readNumber(readAt(await read(key), 'timestamp'), 0) })),
  )
  const old = ages.sort((a, b) => b.timestamp - a.timestamp).slice(MAX_KEPT)
  await Promise.all(old.map(({ key }) => safeAsyncStorage.removeItem(key)))
}

const OLD_KEY = 'autor-store'

/** Earlier versions kept every author for ever, and all of them once more in one entry. */
async function takeOver() {
  const together = await read(OLD_KEY)
  if (together === null) return
  // A full device has no room for those that only the one entry holds.
  await removeOldest()
  const keys = await safeAsyncStorage.getAllKeys()
  const missing = Object.entries(readRecord(readAt(together, 'autores'))).filter(([slug]) => !keys.includes(KEY + slug))
  // Their order is all that is known of their age.
  await Promise.all(missing.slice(-MAX_KEPT).map(([slug, autor], i) => write(slug, autor, i)))
  await safeAsyncStorage.removeItem(OLD_KEY)
  await removeOldest()
}

const takenOver = takeOver()
