import type { ClubBenefitDetail, ClubCategory, ClubHeroCarouselItem } from '@/domain/entities/club'
import { setting } from '@/shared/config/settings'
import { readBenefitDetail, readCategory, readHeroSlide } from '@/shared/utils/parsers/parseClub'
import { isRecord, readList, readRecord, readText } from '@/shared/utils/read'
import { ApiError, createClient, INVALID_REPLY } from './client'

export interface ClubCardData {
  has_card?: boolean
  card_number?: string
  card_expiry?: string
  /** What the card's QR code says. */
  qr_token?: string
}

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

/** A member's code; "" when the benefit has none to give. */
async function askCode(path: string, failure: string, field: string, accessToken: string) {
  const data = await ask(path, failure, accessToken)
  if (!isRecord(data)) throw new ApiError(INVALID_REPLY)
  return readText(data[field])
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

  async fetchClubBenefitDetail(id: string): Promise<ClubBenefitDetail> {
    const detail = readBenefitDetail(await ask(`/public/benefits/${encodeURIComponent(id)}`, 'Benefit detail'))
    if (!detail) throw new ApiError(`Benefit detail missing data: ${id}`)
    return detail
  },

  fetchClubHeroCarousels: (): Promise<ClubHeroCarouselItem[]> =>
    askList('/public/hero-carousels', 'Hero carousels', readHeroSlide),

  async fetchBenefitCouponCode(id: string, accessToken: string) {
    const path = `/public/benefits/${encodeURIComponent(id)}/coupon`
    return { code: await askCode(path, 'Coupon code', 'coupon_code', accessToken) }
  },

  async fetchBenefitQrPublic(id: string, accessToken: string) {
    const code = await askCode(`/public/benefits/${encodeURIComponent(id)}/qr`, 'Public QR', 'qr_code', accessToken)
    return { qrImageUrl: code && buildCardQrCodeUrl(code) }
  },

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
