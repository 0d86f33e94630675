import { setting } from '@/shared/config/settings'

const unit = (name: string) => `/${setting('ADS_NETWORK_CODE')}/rivavidaduv_ive/${name}`

/** The paths by which the ad server knows the places for ads. */
export const AD_UNITS = {
  RESPONSIVE_ARTICLE_STICKY: unit('responsive_article_sticky'),
  RESPONSIVE_ARTICLE_STICKY_TOP: unit('responsive_article_sticky_top'),
  RESPONSIVE_ITT: unit('responsive_itt'),
}

const BOXES = 6

/** The unit of a box between notes; a place without one of its own shares another's. */
export const boxUnit = (location: string, position: number) => {
  const isKnown = Number.isInteger(position) && position >= 1 && position <= BOXES
  return unit(`responsive_portada_box_${isKnown ? position : location === 'secciones' ? 2 : 1}`)
}
