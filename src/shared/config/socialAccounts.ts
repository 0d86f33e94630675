/** The newspaper's accounts: where each network's own app finds them, and their page on its website. */
export const SOCIAL_ACCOUNTS = {
  whatsapp: {
    app: 'whatsapp://channel/EL-TREVANDAL',
    web: 'https://chat.whatsapp.com/EL-TREVANDAL',
  },
  facebook: { app: 'fb://page/eltrevandal', web: 'https://www.facebook.com/eltrevandal' },
  x: { app: 'twitter://user?screen_name=eltrevandal', web: 'https://x.com/eltrevandal' },
  youtube: { app: 'vnd.youtube://www.youtube.com/@eltrevandal', web: 'https://www.youtube.com/@eltrevandal' },
  instagram: { app: 'instagram://user?username=eltrevandal', web: 'https://www.instagram.com/eltrevandal/' },
  tiktok: { app: 'tiktok://user?username=eltrevandal', web: 'https://www.tiktok.com/@eltrevandal' },
  linkedin: { app: 'linkedin://company/eltrevandal', web: 'https://www.linkedin.com/company/eltrevandal/' },
}

export type SocialNetwork = keyof typeof SOCIAL_ACCOUNTS
