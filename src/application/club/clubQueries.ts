import { useQuery } from '@tanstack/react-query'
import { useEffect } from 'react'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import type { ClubBenefitDetail } from '@/domain/entities/club'
import { clubApiService } from '@/infrastructure/api/clubApiService'
import { useClubBenefitDetailStore } from './clubBenefitDetailStore'
import { findInCatalogue, useClubBenefitsByCatStore } from './clubBenefitsByCatStore'

export function useClubBenefitsByCategories() {
  const { categories, isLoading, error, fetchIfStale, invalidate } = useClubBenefitsByCatStore()
  useEffect(() => void fetchIfStale(), [fetchIfStale])
  const refresh = () => {
    invalidate()
    return fetchIfStale()
  }
  return { categories, isLoading, isError: error !== null, refresh }
}

/** A benefit with what the catalogue knows of it. */
export function useMergedBenefitDetail(id: string) {
  const cached = useClubBenefitDetailStore((state) => state.getCached(id))
  const isLoading = useClubBenefitDetailStore((state) => state.loadingIds[id])
  const error = useClubBenefitDetailStore((state) => state.errorIds[id])
  const fetchDetail = useClubBenefitDetailStore((state) => state.fetchDetail)
  const { categories } = useClubBenefitsByCategories()

  useEffect(() => {
    if (id) void fetchDetail(id)
  }, [id, fetchDetail])

  const listed = findInCatalogue(categories, id)
  const benefit: ClubBenefitDetail | null = cached && {
    ...cached,
    ...(listed && {
      imagen: listed.byCat.imagen,
      logomarca: listed.byCat.logomarca,
      categoryName: listed.categoryName,
    }),
  }
  // Before the first frame's effects nobody has asked yet, which is no failure.
  return { benefit, isLoading: isLoading ?? Boolean(id), isError: Boolean(error), retry: () => fetchDetail(id) }
}

export const useClubHeroCarousels = () =>
  useQuery({
    queryKey: ['club', 'hero-carousels'],
    queryFn: () => clubApiService.fetchClubHeroCarousels(),
    staleTime: 300_000,
  })

const useAccessToken = () => useUserTypeStore((state) => state.usuario?.accessToken ?? '')

/** Codes are a member's own: nobody else may find them later. */
const ofReader = { ofReader: true }

export function useClubBenefitCoupon(id: string, isAsked: boolean) {
  const token = useAccessToken()
  return useQuery({
    queryKey: ['club', 'coupon', id, token !== ''],
    queryFn: () => clubApiService.fetchBenefitCouponCode(id, token),
    enabled: isAsked && id !== '' && token !== '',
    staleTime: 0,
    retry: 1,
    meta: ofReader,
  })
}

export function useClubBenefitQrPublic(id: string, isAsked: boolean) {
  const token = useAccessToken()
  return useQuery({
    queryKey: ['club', 'qr-public', id, token !== ''],
    queryFn: () => clubApiService.fetchBenefitQrPublic(id, token),
    enabled: isAsked && id !== '' && token !== '',
    staleTime: 0,
    retry: 1,
    meta: ofReader,
  })
}
