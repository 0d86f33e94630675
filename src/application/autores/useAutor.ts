import { useEffect, useEffectEvent } from 'react'
import type { AutorData } from '@/domain/entities/autor'
import { entryOf } from '@/shared/utils/read'
import { useAutorError, useAutorLoading, useAutorStore } from './useAutorStore'

interface AutorOptions {
  loadOnMount?: boolean
  loadNotas?: boolean
  /** Asks the store even when an author is held. */
  autoRefresh?: boolean
  forceRefresh?: boolean
  /** The load of the author's page, with a copy of its own. */
  useScreenAutorFlow?: boolean
}

const actions = () => useAutorStore.getState()

/** One author for a screen, loaded when it is first drawn unless the device has them. */
export function useAutor(slug: string, options: AutorOptions = {}) {
  const { loadOnMount = true, loadNotas = true, autoRefresh, forceRefresh, useScreenAutorFlow } = options
  const autor = useAutorStore(({ autores }) => entryOf(autores, slug))
  const loading = useAutorLoading(slug)
  const error = useAutorError(slug)
  const { fetchAutor, fetchScreenAutor, fetchAutorInfo, fetchAutorNotas, clearAutor } = actions()

  const loadFirst = useEffectEvent(() => {
    const isWanted = !autor || autoRefresh || forceRefresh
    if (!slug || !loadOnMount || loading || !isWanted) return
    const load = useScreenAutorFlow ? fetchScreenAutor : loadNotas ? fetchAutor : fetchAutorInfo
    // The store tells what became of it.
    load(slug).catch(() => {})
  })
  useEffect(() => loadFirst(), [slug, loadOnMount, forceRefresh])

  return {
    autor,
    loading,
    error,
    refresh: () => fetchAutor(slug),
    refreshScreenAutor: () => fetchScreenAutor(slug),
    refreshInfo: () => fetchAutorInfo(slug),
    refreshNotas: () => fetchAutorNotas(slug),
    clear: () => clearAutor(slug),
  }
}

const heldAutores = (autores: Record<string, AutorData | undefined>) =>
  Object.values(autores).filter((autor) => autor !== undefined)

export function useAutoresOpinion() {
  const autoresOpinion = heldAutores(useAutorStore((state) => state.autores)).filter((autor) => autor.autor_opinion)
  return { autoresOpinion, count: autoresOpinion.length }
}

export function useAutorStats() {
  const autores = heldAutores(useAutorStore((state) => state.autores))
  const totalLoading = Object.values(useAutorStore((state) => state.loading)).filter(Boolean).length
  return {
    totalAutores: autores.length,
    totalLoading,
    autoresConNotas: autores.filter((autor) => autor.notas?.length).length,
    autoresOpinion: autores.filter((autor) => autor.autor_opinion).length,
    isLoading: totalLoading > 0,
  }
}

/** Profiles of several authors at once. One that fails does not hold up the others. */
export function useMultipleAutores(slugs: string[]) {
  const key = slugs.join()
  const loadAllAutores = () => Promise.allSettled(slugs.map((slug) => useAutorStore.getState().fetchAutorInfo(slug)))
  const load = useEffectEvent(() => void loadAllAutores())
  useEffect(() => {
    if (key) load()
  }, [key])
  return { loadAllAutores }
}
