import { create } from 'zustand'
import type { AutorData } from '@/domain/entities/autor'
import {
  fetchAutorData,
  fetchAutorNotas as requestNotas,
  fetchScreenAutorData,
} from '@/infrastructure/api/autorService'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { mapAutorData } from '@/shared/utils/mappers/mapAutorData'
import { entryOf } from '@/shared/utils/read'
import { findKeptAutor, keepAutor } from './keptAutores'

const AUTOR_MS = 30 * 60_000
const NOTAS_MS = 15 * 60_000

interface AutorState {
  /** By slug. */
  autores: Record<string, AutorData | undefined>
  loading: Record<string, boolean | undefined>
  /** Why the last load failed; an earlier record stays beside it. */
  error: Record<string, string | null | undefined>
  /** Profile and notes at once. Rejects when the profile cannot be had, like every load here. */
  fetchAutor: (slug: string, force?: boolean) => Promise<void>
  /** The same for the author's page. */
  fetchScreenAutor: (slug: string, force?: boolean) => Promise<void>
  fetchAutorInfo: (slug: string, force?: boolean) => Promise<void>
  fetchAutorNotas: (name: string, force?: boolean) => Promise<void>
  clearAutor: (slug: string) => void
  clearAllAutores: () => void
}

/** Full loads on their way, which callers at the same time share. */
const running = new Map<string, Promise<void>>()

/** The authors that the reader has met. */
export const useAutorStore = create<AutorState>((set, get) => {
  const file = (slug: string, autor: AutorData) => set({ autores: { ...get().autores, [slug]: autor } })

  /** Tells the store how a load is doing. */
  async function track(slug: string, load: () => Promise<void>) {
    set({ loading: { ...get().loading, [slug]: true }, error: { ...get().error, [slug]: null } })
    try {
      await load()
    } catch (error) {
      log.error(`❌ Error cargando autor ${slug}:`, error)
      set({ error: { ...get().error, [slug]: errorText(error) || 'Error desconocido' } })
      throw error
    } finally {
      set({ loading: { ...get().loading, [slug]: false } })
    }
  }

  /** Shows what the device has of an author; gives what there is, and whether it is young enough to do. */
  async function find(slug: string, freshMs: number) {
    const kept = await findKeptAutor(slug)
    const held = entryOf(get().autores, slug)
    if (kept && !held) file(slug, kept.value)
    const age = Date.now() - (kept?.timestamp ?? 0)
    // A clock that was set back keeps nothing fresh for ever.
    return { autor: held ?? kept?.value, isFresh: age >= 0 && age < freshMs }
  }

  function loadWhole(slug: string, force: boolean) {
    const current = running.get(slug)
    if (current && !force) return current
    const load = track(slug, async () => {
      const { autor: before, isFresh } = await find(slug, AUTOR_MS)
      if (isFresh && !force) return
      const { autorData, notasData, notasError } = await fetchScreenAutorData(slug)
      // A columnist does not lose their work because one answer failed or came empty.
      const notas = notasData.notas.length ? notasData.notas : (before?.notas ?? [])
      if (notasError && !notas.length) throw notasError
      const autor = { ...mapAutorData(autorData), notas }
      file(slug, autor)
      if (notasData.notas.length) await keepAutor(slug, autor)
    }).finally(() => {
      if (running.get(slug) === load) running.delete(slug)
    })
    running.set(slug, load)
    return load
  }

  return {
    autores: {},
    loading: {},
    error: {},

    fetchAutor: (slug, force = false) => loadWhole(slug, force),
    fetchScreenAutor: (slug, force = false) => loadWhole(slug, force),

    async fetchAutorInfo(slug, force = false) {
      if (!force && (entryOf(get().loading, slug) || entryOf(get().autores, slug))) return
      await track(slug, async () => {
        const { autor } = await find(slug, AUTOR_MS)
        if (autor && !force) return
        file(slug, { ...mapAutorData(await fetchAutorData(slug)), notas: autor?.notas ?? [] })
      })
    },

    async fetchAutorNotas(name, force = false) {
      if (!force && entryOf(get().loading, name)) return
      await track(name, async () => {
        const { autor, isFresh } = await find(name, NOTAS_MS)
        if (isFresh && !force) return
        const { notas } = await requestNotas(name)
        if (notas.length || !autor) file(name, { ...(autor ?? nameOnly(name)), notas })
      })
    },

    clearAutor(slug) {
      running.delete(slug)
      const { [slug]: _autor, ...autores } = get().autores
      const { [slug]: _loading, ...loading } = get().loading
      const { [slug]: _error, ...error } = get().error
      set({ autores, loading, error })
    },

    clearAllAutores() {
      running.clear()
      set({ autores: {}, loading: {}, error: {} })
    },
  }
})

const nameOnly = (name: string): AutorData => ({ ...mapAutorData({}), nombre: name, slug: name, sugerencias: {} })

export const useAutorLoading = (slug: string) => useAutorStore(({ loading }) => entryOf(loading, slug) ?? false)
export const useAutorError = (slug: string) => useAutorStore(({ error }) => entryOf(error, slug) ?? null)
