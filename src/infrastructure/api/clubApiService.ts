import { readRecord, readText } from '@/shared/utils/read'
import { createClient } from './client'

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

/** The members' club. */
export const clubApiService = {
  async fetchClubCardData(accessToken: string): Promise<ClubCardData> {
    const reply = await club.read(
      '/public/auth/card-data',
      { headers: { Authorization: `Bearer ${accessToken}` } },
      (status) => `Card data fetch failed: ${status}`,
    )
    const { has_card, card_number, card_expiry, qr_token } = readRecord(readRecord(reply).data)
    const text = (value: unknown) => (value === undefined || value === null ? undefined : readText(value))
    return {
      has_card: Boolean(has_card),
      card_number: text(card_number),
      card_expiry: text(card_expiry),
      qr_token: text(qr_token),
    }
  },
}
