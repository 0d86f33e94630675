import { setting } from '@/shared/config/settings'

const unit = (name: string) => `/${setting('ADS_NETWORK_CODE')}/rivavidaduv_ive/${name}`

/** The paths by which the ad server knows the places for ads. */
export const AD_UNITS = {
  RESPONSIVE_PORTADA_STICKY: unit('responsive_portada_sticky'),
  RESPONSIVE_ARTICLE_STICKY: unit('responsive_article_sticky'),
  RESPONSIVE_ARTICLE_STICKY_TOP: unit('responsive_article_sticky_top'),
  RESPONSIVE_PORTADA_BOX_1: unit('responsive_portada_box_1'),
  RESPONSIVE_PORTADA_BOX_2: unit('responsive_portada_box_2'),
  RESPONSIVE_PORTADA_TOP: unit('responsive_portada_top'),
  RESPONSIVE_ITT: unit('responsive_itt'),
  RESPONSIVE_PORTADA_BOX_3: unit('responsive_portada_box_3'),
  RESPONSIVE_PORTADA_BOX_4: unit('responsive_portada_box_4'),
  RESPONSIVE_PORTADA_BOX_5: unit('responsive_portada_box_5'),
  RESPONSIVE_PORTADA_BOX_6: unit('responsive_portada_box_6'),
  RESPONSIVE_ARTICLE_TOP: unit('responsive_article_top'),
  RESPONSIVE_PORTADA_STICKY_TOP: unit('responsive_portada_sticky_top'),
  RESPONSIVE_ARTICLE_VERTICAL_1: unit('responsive_article_vertical_1'),
  RESPONSIVE_ARTICLE_VERTICAL_2: unit('responsive_article_vertical_2'),
  RESPONSIVE_ARTICLE_VERTICAL_3: unit('responsive_article_vertical_3'),
  PORTADA_RESPONSIVE_TO: unit('portada_responsive_to'),
  YT_DIRECT_INTEGRATION: unit('YT_Direct_Integration_PfP_RON'),
}

/** The unit of a box between notes; a place without one of its own shares another's. */
export const boxUnit = (location: string, position: number) =>
  AD_UNITS[`RESPONSIVE_PORTADA_BOX_${position}` as keyof typeof AD_UNITS] ??
  (location === 'secciones' ? AD_UNITS.RESPONSIVE_PORTADA_BOX_2 : AD_UNITS.RESPONSIVE_PORTADA_BOX_1)
