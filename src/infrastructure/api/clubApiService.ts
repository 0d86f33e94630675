import type {
  BenefitCouponResult,
  BenefitQrResult,
  ClubBenefitDetail,
  ClubCardData,
  ClubCategory,
  ClubHeroCarouselItem,
} from '@/domain/entities/club'
import { setting } from '@/shared/config/settings'
import {
  parseBenefitCouponResponse,
  parseBenefitQrResponse,
  readBenefit,
  readBenefitDetail,
  readCategory,
  readHeroSlide,
} from '@/shared/utils/parsers/parseClub'
import { isRecord, readList, readRecord, readText } from '@/shared/utils/read'
import { ApiError, createClient, INVALID_REPLY } from './client'

const club = createClient({
  base: 'API_BASE_PIANO',
  root: '/api',
  headers: () => ({ Accept: 'application/json' }),
  timeout: 15_000,
})

/** The payload of an answer, which wraps it in `data`. */
async function ask(path: string, failure: string, accessToken?: string): Promise<unknown> {
  const headers = accessToken === undefined ? undefined : { Authorization: `Bearer ${accessToken}` }
  return readRecord(await club.read(path, { headers }, (status) => `${failure} fetch failed: ${status}`)).data
}

/** A list that is none is a failure: it must not take the place of one that the device has. */
async function askList<T>(path: string, failure: string, read: (entry: unknown) => T | null) {
  const data = await ask(path, failure)
  if (!Array.isArray(data)) throw new ApiError(INVALID_REPLY)
  return readList(data, read)
}

/** What a member alone may see of a benefit. */
async function askAsMember(id: number, code: string, failure: string, accessToken: string) {
  const data = await ask(`/public/benefits/${id}/${code}`, failure, accessToken)
  if (!isRecord(data)) throw new ApiError(INVALID_REPLY)
  return data
}

/** The club's own address, on which its pictures and pages lie. */
export const getClubImageBase = () => setting('API_BASE_PIANO').replace(/\/$/, '')

export const buildClubImageUrl = (path?: string | null) =>
  !path ? null : path.startsWith('http') ? path : getClubImageBase() + path

/** The club draws its QR codes itself. Only what would end or cut the address is encoded. */
export const buildCardQrCodeUrl = (data: string) =>
  `${getClubImageBase()}/api/public/qr-code/generate?data=${data.replace(/[\s&#+]/g, encodeURIComponent)}`

/** The members' club. */
export const clubApiService = {
  fetchClubBenefitsByCategories: (): Promise<ClubCategory[]> =>
    askList('/public/benefits/by-categories', 'Benefits by-categories', readCategory),

  async fetchClubBenefitDetail(id: number): Promise<ClubBenefitDetail> {
    const detail = readBenefitDetail(await ask(`/public/benefits/${id}`, 'Benefit detail'))
    if (!detail) throw new ApiError(`Benefit detail missing data: ${id}`)
    return detail
  },

  fetchClubHeroCarousels: (): Promise<ClubHeroCarouselItem[]> =>
    askList('/public/hero-carousels', 'Hero carousels', readHeroSlide),

  fetchClubBenefits: () => askList('/public/benefits', 'Benefits', readBenefit),

  fetchClubCategories: () => askList('/public/categories', 'Categories', readCategory),

  fetchBenefitCouponCode: async (id: number, accessToken: string): Promise<BenefitCouponResult> =>
    parseBenefitCouponResponse(await askAsMember(id, 'coupon', 'Coupon code', accessToken)),

  fetchBenefitQrPublic: async (id: number, accessToken: string): Promise<BenefitQrResult> =>
    parseBenefitQrResponse(await askAsMember(id, 'qr', 'Public QR', accessToken), buildCardQrCodeUrl),

  async fetchClubCardData(accessToken: string): Promise<ClubCardData> {
    const data = await ask('/public/auth/card-data', 'Card data', accessToken)
    const { has_card, card_number, card_expiry, qr_token } = readRecord(data)
    const text = (value: unknown) => (value === undefined || value === null ? undefined : readText(value))
    return {
      has_card: Boolean(has_card),
      card_number: text(card_number),
      card_expiry: text(card_expiry),
      qr_token: text(qr_token),
    }
  },
}
