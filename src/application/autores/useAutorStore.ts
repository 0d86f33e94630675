import { create } from 'zustand'
import { keepOnDevice } from '@/application/common/keepOnDevice'
import type { AutorData } from '@/domain/entities/autor'
import {
  fetchAutorData,
  fetchAutorNotas as requestNotas,
  fetchScreenAutorData,
} from '@/infrastructure/api/autorService'
import { asyncStorageService } from '@/infrastructure/storage/asyncStorageService'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { mapAutorData } from '@/shared/utils/mappers/mapAutorData'
import { readStoredAutor } from '@/shared/utils/parsers/storedAutor'
import { readStoredNota } from '@/shared/utils/parsers/storedRecords'
import { readList, readRecord } from '@/shared/utils/read'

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

/** Every author that the reader has met, kept on the device. */
export const useAutorStore = create<AutorState>((set, get) => {
  const file = (slug: string, autor: AutorData) => set({ autores: { ...get().autores, [slug]: autor } })

  /** Tells the store how a load is doing. A device that cannot keep the copy costs nothing but the copy. */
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
  const keep = (key: string, value: unknown) =>
    asyncStorageService.storeData(key, value).catch((error: unknown) => log.warn('[autorStore] Copia perdida', error))
  const find = (key: string, maxAge: number) => asyncStorageService.getData<unknown>(key, maxAge).catch(() => null)

  function loadWhole(kind: 'autor' | 'screen_autor', slug: string, force: boolean) {
    const current = running.get(slug)
    if (current && !force) return current
    const load = track(slug, async () => {
      await restored
      const key = `${kind}_${slug}`
      const cached = force ? null : readStoredAutor(await find(key, AUTOR_MS))
      if (cached) return file(slug, cached)
      const { autorData, notasData } = await fetchScreenAutorData(slug)
      // A columnist does not lose their work because one request took too long.
      const notas = notasData?.notas ?? get().autores[slug]?.notas ?? []
      const autor = { ...mapAutorData(autorData), notas }
      file(slug, autor)
      if (notasData) await keep(key, autor)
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

    fetchAutor: (slug, force = false) => loadWhole('autor', slug, force),
    fetchScreenAutor: (slug, force = false) => loadWhole('screen_autor', slug, force),

    async fetchAutorInfo(slug, force = false) {
      if (!force && (get().loading[slug] || get().autores[slug])) return
      await track(slug, async () => {
        const key = `autor_info_${slug}`
        const cached = force ? null : readStoredAutor(await find(key, AUTOR_MS))
        const autor = cached ?? { ...mapAutorData(await fetchAutorData(slug)), notas: [] }
        file(slug, autor)
        if (!cached) await keep(key, autor)
      })
    },

    async fetchAutorNotas(name, force = false) {
      if (!force && get().loading[name]) return
      await track(name, async () => {
        const key = `autor_notas_${name}`
        const cached = force ? null : await find(key, NOTAS_MS)
        const notas = cached ? readList(readRecord(cached).notas, readStoredNota) : (await requestNotas(name)).notas
        file(name, { ...(get().autores[name] ?? nameOnly(name)), notas })
        if (!cached) await keep(key, { notas })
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

/** Settles once the authors of the last start are back. */
const restored = keepOnDevice(useAutorStore, 'autor-store', {
  autores: (stored) =>
    Object.fromEntries(
      Object.entries(readRecord(stored)).flatMap(([slug, autor]) => {
        const read = readStoredAutor(autor)
        return read ? [[slug, read]] : []
      }),
    ),
})
