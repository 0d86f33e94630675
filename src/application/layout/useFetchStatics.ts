import { useEffect, useState } from 'react'
import { fetchStaticPages } from '@/infrastructure/api/staticPagesApi'
import { safeAsyncStorage } from '@/infrastructure/storage/safeAsyncStorage'
import { log } from '@/shared/lib/log'
import { filterStaticEntries, type StaticPage } from '@/shared/utils/staticPages'

const CACHE_KEY = 'useFetchStaticsCache_v1'
const FRESH_MS = 48 * 3_600_000

interface Statics {
  filteredData: StaticPage[]
  loading: boolean
  /** May stand beside pages from the device. */
  error: string | null
}

const LOADING: Statics = { filteredData: [], loading: true, error: null }

/** The help and legal pages, read when the caller appears and once more at each `reload`. */
export function useFetchStatics() {
  const [statics, setStatics] = useState(LOADING)
  const [run, setRun] = useState(0)

  useEffect(() => {
    let isWanted = true
    void load((news) => {
      if (isWanted) setStatics((current) => ({ ...current, ...news }))
    })
    return () => {
      isWanted = false
    }
  }, [run])

  const reload = () => {
    setStatics({ ...statics, loading: true, error: null })
    setRun(run + 1)
  }
  return { ...statics, reload }
}

async function load(publish: (news: Partial<Statics>) => void) {
  const saved = await readSaved()
  if (saved) publish({ filteredData: saved.pages })
  if (saved?.isFresh) return publish({ loading: false })

  try {
    const pages = filterStaticEntries(await fetchStaticPages())
    if (pages.length) {
      publish({ filteredData: pages, loading: false })
      await safeAsyncStorage.setItem(CACHE_KEY, JSON.stringify({ data: pages, timestamp: Date.now() }))
      return
    }
    const error = saved?.pages.length
      ? 'Mostrando páginas estáticas guardadas.'
      : 'No encontramos páginas estáticas disponibles en este momento.'
    publish({ error, loading: false })
  } catch (error) {
    log.error('[useFetchStatics] Error fetching statics:', error)
    publish({ error: (error as Error).message || 'Error desconocido', loading: false })
  }
}

async function readSaved() {
  const text = await safeAsyncStorage.getItem(CACHE_KEY)
  if (text === null) return null
  try {
    const { data, timestamp } = JSON.parse(text)
    if (Array.isArray(data) && data.length && typeof timestamp === 'number') {
      return { pages: filterStaticEntries(data), isFresh: Date.now() - timestamp <= FRESH_MS }
    }
  } catch (error) {
    log.error('Error parsing static pages cache:', error)
  }
  await safeAsyncStorage.removeItem(CACHE_KEY)
  return null
}
