import { create } from 'zustand'
import { keepOnDevice } from '@/application/common/keepOnDevice'
import type { ClubBenefitDetail } from '@/domain/entities/club'
import { clubApiService } from '@/infrastructure/api/clubApiService'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { readBenefitDetail } from '@/shared/utils/parsers/parseClub'
import { readNumber, recordReader } from '@/shared/utils/read'
import { CLUB_FRESH_MS, readTable } from './clubBenefitsByCatStore'

interface ClubBenefitCacheEntry {
  data: ClubBenefitDetail
  fetchedAt: number
}

interface ClubBenefitDetailState {
  /** By the benefit's id, like the rest. */
  cache: Record<string, ClubBenefitCacheEntry | undefined>
  loadingIds: Record<string, boolean | undefined>
  errorIds: Record<string, string | null | undefined>
  isFresh: (id: number) => boolean
  getCached: (id: number) => ClubBenefitDetail | null
  /** Reads a benefit that is missing, old or incomplete. Never rejects. */
  fetchDetail: (id: number) => Promise<void>
}

const isYoung = (entry?: ClubBenefitCacheEntry): entry is ClubBenefitCacheEntry =>
  entry !== undefined && Date.now() - entry.fetchedAt < CLUB_FRESH_MS

const readCacheEntry = recordReader<ClubBenefitCacheEntry>({
  data: readBenefitDetail,
  fetchedAt: (value) => readNumber(value, 0),
})

/** Every benefit that the reader has opened, kept on the device. */
export const useClubBenefitDetailStore = create<ClubBenefitDetailState>((set, get) => ({
  cache: {},
  loadingIds: {},
  errorIds: {},

  isFresh(id) {
    const entry = get().cache[id]
    return isYoung(entry) && entry.data.description !== undefined
  },

  getCached(id) {
    const entry = get().cache[id]
    return isYoung(entry) ? entry.data : null
  },

  async fetchDetail(id) {
    if (get().loadingIds[id] || get().isFresh(id)) return
    set({ loadingIds: { ...get().loadingIds, [id]: true }, errorIds: { ...get().errorIds, [id]: null } })
    let error: string | null = null
    await restored
    if (!get().isFresh(id)) {
      try {
        const data = await clubApiService.fetchClubBenefitDetail(id)
        set({ cache: { ...get().cache, [id]: { data, fetchedAt: Date.now() } } })
      } catch (failure) {
        error = errorText(failure) || 'Unknown error'
        log.error('[clubBenefitDetailStore] fetch failed', { id, error })
      }
    }
    set({ loadingIds: { ...get().loadingIds, [id]: false }, errorIds: { ...get().errorIds, [id]: error } })
  },
}))

const restored = keepOnDevice(useClubBenefitDetailStore, 'club-benefit-detail-storage', {
  cache: (stored) => readTable(stored, readCacheEntry),
})
