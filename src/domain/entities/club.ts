export interface ClubBenefit {
  id: string
  /** What the member gets. */
  beneficio: string
  marca: string
  logomarca: string
  imagen: string
  /** A label such as "2x1"; "" for none. */
  descuento: string
}

export interface ClubBenefitDetail extends ClubBenefit {
  brand: { name: string; icon: string }
  name_long: string
  has_promo_code: boolean
  has_qr_code: boolean
  has_reservation: boolean
  /** HTML; absent in a record that is not whole yet. */
  description?: string
  terms_conditions: string[]
  /** From the catalogue, which names the category. */
  categoryName?: string
}

export interface ClubCategory {
  id: string
  categoria: string
  icon_path: string
  beneficios: ClubBenefit[]
}

export interface ClubHeroCarouselItem {
  id: string
  /** An address, or a path on the club's origin; "" leads nowhere. */
  url: string
  audience_type: string
  desktop_image: { image_path: string }
  mobile_image: { image_path: string }
}

/** The member's own card. */
export interface ClubCardData {
  has_card?: boolean
  card_number?: string
  card_expiry?: string
  /** What the card's QR code says. */
  qr_token?: string
}

export interface BenefitCouponResult {
  /** Absent when the benefit has none to give, like the next one. */
  code?: string
}

export interface BenefitQrResult {
  qrImageUrl?: string
}
