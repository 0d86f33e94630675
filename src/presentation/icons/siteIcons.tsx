import type { IconProps } from './LineIcon'
import { TileIcon } from './TileIcon'

/** The newspaper's sister sites, each with the colour of its own masthead. */
const site = (color: string, d: string) =>
  function SiteIcon(props: IconProps) {
    return <TileIcon color={color} {...props} d={d} />
  }

export const SvgCanchaAbiertaIcon = site(
  '#0B7A55',
  'M4 6h16v12H4zM12 6v12M12 9.7a2.3 2.3 0 1 0 0 4.6 2.3 2.3 0 0 0 0-4.6z',
)
export const SvgMesaDeBarrioIcon = site(
  '#C4420F',
  'M4 11h16M5.5 11v2.5a5.5 5.5 0 0 0 5.5 5.5h2a5.5 5.5 0 0 0 5.5-5.5V11M9.5 8c-1-1.2 1-2 0-3.5M14 8c-1-1.2 1-2 0-3.5',
)
export const SvgRutaYMotorIcon = site(
  '#1a1a1a',
  'M12 4.5a7.5 7.5 0 1 0 0 15 7.5 7.5 0 0 0 0-15zM12 10.3a1.7 1.7 0 1 0 0 3.4 1.7 1.7 0 0 0 0-3.4zM4.8 10.5l5.5 1.1M19.2 10.5l-5.5 1.1M12 13.7v5.8',
)
export const SvgQuorvixIcon = site('#4A3580', 'M12 5a6.5 6.5 0 1 0 0 13 6.5 6.5 0 0 0 0-13zM13.5 14l5 5.5')
export const SvgButacaRojaIcon = site(
  '#A61E4D',
  'M7.5 11V7a2 2 0 0 1 2-2h5a2 2 0 0 1 2 2v4M5 11v6h14v-6M7.5 13.5h9M7 17v2M17 17v2',
)
export const SvgLetraChicaIcon = site(
  '#8A4B1F',
  'M5 6h14M5 10h8M5 14h5M15.3 11.5a3.2 3.2 0 1 0 0 6.4 3.2 3.2 0 0 0 0-6.4zM17.6 17l2.4 2.5',
)
export const SvgCasaYPatioIcon = site(
  '#2E7D32',
  'M4 11.5 12 5l8 6.5M6.5 10v9h11v-9M12 19v-6M12 15.5c-1.9 0-2.8-.9-2.8-2.6M12 14c1.9 0 2.8-.9 2.8-2.6',
)
export const SvgCieloAbiertoIcon = site(
  '#003E6B',
  'M8 13a4 4 0 0 1 8 0M3.5 13h17M7 16.5h10M10 20h4M12 4v2M5.5 6.5l1.3 1.4M18.5 6.5l-1.3 1.4',
)
