import { useQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useLayoutEffect } from 'react'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { withAccessToken } from '@/application/cuenta/withAccessToken'
import { useReconnect } from '@/application/network/connection'
import type { ClubBenefitDetail } from '@/domain/entities/club'
import { clubApiService } from '@/infrastructure/api/clubApiService'
import { log } from '@/shared/lib/log'
import { useClubBenefitDetailStore } from './clubBenefitDetailStore'
import { useClubBenefitsByCatStore } from './clubBenefitsByCatStore'

export function useClubBenefitsByCategories() {
  const { categories, isLoading, error, fetchIfStale, invalidate } = useClubBenefitsByCatStore()
  useEffect(() => void fetchIfStale(), [fetchIfStale])
  const refresh = () => {
    invalidate()
    return fetchIfStale()
  }
  return { categories, isLoading, isError: error !== null, error, refresh }
}

/** A benefit with what the catalogue knows of it. */
export function useMergedBenefitDetail(id: number) {
  const cached = useClubBenefitDetailStore((state) => state.getCached(id))
  const isLoading = useClubBenefitDetailStore((state) => Boolean(state.loadingIds[id]))
  const isError = useClubBenefitDetailStore((state) => Boolean(state.errorIds[id]))
  const fetchDetail = useClubBenefitDetailStore((state) => state.fetchDetail)
  const listed = useClubBenefitsByCatStore((state) => state.benefitIndex[id])
  const fetchIfStale = useClubBenefitsByCatStore((state) => state.fetchIfStale)
  useEffect(() => void fetchIfStale(), [fetchIfStale])

  const load = () => {
    if (id > 0) void fetchDetail(id)
  }
  const loadFirst = useEffectEvent(load)
  // Before the first frame, which would otherwise show a failure that nobody has had yet.
  useLayoutEffect(() => loadFirst(), [id])
  useReconnect(load)

  const benefit: ClubBenefitDetail | null = cached && {
    ...cached,
    ...(listed && {
      imagen: listed.byCat.imagen,
      logomarca: listed.byCat.logomarca,
      categoryName: listed.categoryName,
    }),
  }
  return { benefit, isLoading, isError }
}

export const useClubHeroCarousels = () =>
  useQuery({
    queryKey: ['club', 'hero-carousels'],
    queryFn: () => clubApiService.fetchClubHeroCarousels(),
    staleTime: 300_000,
    notifyOnChangeProps: ['data', 'isLoading', 'failureCount'],
  })

export const useClubBenefitDetail = (id: number) =>
  useQuery({
    queryKey: ['club', 'benefit', id],
    queryFn: () => clubApiService.fetchClubBenefitDetail(id),
    staleTime: 300_000,
    enabled: id > 0,
  })

export const useClubBenefitsList = () =>
  useQuery({ queryKey: ['club', 'benefits'], queryFn: clubApiService.fetchClubBenefits, staleTime: 300_000 })

export const useClubCategories = () =>
  useQuery({ queryKey: ['club', 'categories'], queryFn: clubApiService.fetchClubCategories, staleTime: 300_000 })

interface MemberCodeOptions<Code> {
  /** The second word of the query's key. */
  kind: string
  /** Who complains in the log. */
  caller: string
  id: number
  isAsked: boolean
  fetch: (id: number, accessToken: string) => Promise<Code>
}

/** A member's own code for a benefit, once the reader has asked for it. Nobody else may find it later. */
function useMemberCode<Code>({ kind, caller, id, isAsked, fetch }: MemberCodeOptions<Code>) {
  const hasToken = useUserTypeStore((state) => Boolean(state.usuario?.accessToken))
  return useQuery({
    queryKey: ['club', kind, id, hasToken],
    queryFn: () =>
      withAccessToken((token) => fetch(id, token)).catch((error: unknown) => {
        log.error(`[${caller}] queryFn error`, { id, error })
        throw error
      }),
    enabled: isAsked && id > 0 && hasToken,
    staleTime: 0,
    retry: 1,
    meta: { ofReader: true },
  })
}

export const useClubBenefitCoupon = (id: number, isAsked: boolean) =>
  useMemberCode({
    kind: 'coupon',
    caller: 'ClubBenefitCoupon',
    id,
    isAsked,
    fetch: clubApiService.fetchBenefitCouponCode,
  })

export const useClubBenefitQrPublic = (id: number, isAsked: boolean) =>
  useMemberCode({
    kind: 'qr-public',
    caller: 'ClubBenefitQrPublic',
    id,
    isAsked,
    fetch: clubApiService.fetchBenefitQrPublic,
  })
