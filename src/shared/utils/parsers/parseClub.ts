import type { ClubBenefit, ClubBenefitDetail, ClubCategory, ClubHeroCarouselItem } from '@/domain/entities/club'
import { isRecord, readAt, readList, readRecord, readText, recordReader } from '../read'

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
  description: text,
  terms_conditions: texts,
  categoryName: (value) => readText(value) || undefined,
})

export const readCategory = recordReader<ClubCategory>({
  id: needed,
  categoria: text,
  icon_path: text,
  beneficios: (value) => readList(value, readBenefit),
})

export function readHeroSlide(value: unknown): ClubHeroCarouselItem | null {
  if (!isRecord(value) || !readText(value.id)) return null
  const image = (name: string) => readText(readRecord(value[name]).image_path)
  return {
    id: readText(value.id),
    url: readText(value.url),
    audience_type: readText(value.audience_type),
    desktopImage: image('desktop_image'),
    mobileImage: image('mobile_image'),
  }
}
