import type {
  BenefitCouponResult,
  BenefitQrResult,
  ClubBenefit,
  ClubBenefitDetail,
  ClubCategory,
  ClubHeroCarouselItem,
} from '@/domain/entities/club'
import { readAt, readList, readText, recordReader } from '../read'

const text = (value: unknown) => readText(value)
const flag = (value: unknown) => value === true || value === 1 || value === '1'
const needed = (value: unknown) => readText(value) || null
const texts = (value: unknown) => readList(value, needed)

const benefitReaders = {
  /** Screens ask for it by its number. */
  id: (value: unknown) => (/^\d+$/.test(readText(value)) ? readText(value) : null),
  beneficio: text,
  marca: text,
  logomarca: text,
  imagen: text,
  descuento: text,
}

export const readBenefit = recordReader<ClubBenefit>(benefitReaders)

export const readBenefitDetail = recordReader<ClubBenefitDetail>({
  ...benefitReaders,
  brand: (value) => ({ name: readText(readAt(value, 'name')), icon: readText(readAt(value, 'icon')) }),
  name_long: text,
  has_promo_code: flag,
  has_qr_code: flag,
  has_reservation: flag,
  description: (value) => (value === null || value === undefined ? undefined : readText(value)),
  terms_conditions: texts,
  categoryName: (value) => readText(value) || undefined,
})

export const readCategory = recordReader<ClubCategory>({
  id: needed,
  categoria: text,
  icon_path: text,
  beneficios: (value) => readList(value, readBenefit),
})

const image = (value: unknown) => ({ image_path: readText(readAt(value, 'image_path')) })

export const readHeroSlide = recordReader<ClubHeroCarouselItem>({
  id: needed,
  url: text,
  audience_type: text,
  desktop_image: image,
  mobile_image: image,
})

export const parseBenefitCouponResponse = (data: unknown): BenefitCouponResult => ({
  code: readText(readAt(data, 'coupon_code')) || undefined,
})

export function parseBenefitQrResponse(data: unknown, buildUrl: (qrCode: string) => string): BenefitQrResult {
  const code = readText(readAt(data, 'qr_code'))
  return { qrImageUrl: code ? buildUrl(code) : undefined }
}
