import { create } from 'zustand'
import { readList, readText } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'

const REMEMBERED = 200

/** The articles that the reader has opened, the last one first. */
const useReadNotasStore = create(() => ({ ids: [] as string[] }))

/** Settles once the last start's articles are back: nothing may be added or judged before. */
export const readNotasRestored = keepOnDevice(useReadNotasStore, 'notas-leidas', {
  ids: (stored) => readList(stored, (id) => readText(id) || null),
})

export async function rememberReading(id: string) {
  await readNotasRestored
  useReadNotasStore.setState(({ ids }) => ({ ids: [id, ...ids.filter((other) => other !== id)].slice(0, REMEMBERED) }))
}

/** How many articles the reader has opened since this one; Infinity when they never opened it. */
export function readingsSince(id: string) {
  const place = useReadNotasStore.getState().ids.indexOf(id)
  return place < 0 ? Infinity : place
}
