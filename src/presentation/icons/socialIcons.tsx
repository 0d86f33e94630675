import { colors } from '../theme/colors'
import { LineIcon, type IconProps } from './LineIcon'

/** The social networks in one hand, so that the row reads as the newspaper's own. */
const network = (d: string) =>
  function SocialIcon(props: IconProps) {
    return <LineIcon color={colors.azulTrevandal} {...props} d={d} />
  }

export const SvgWhatsapp = network(
  'M3.8 20.2l1.2-4a8.4 8.4 0 1 1 3.1 3zM9.2 8c-.7 3.7 3.1 7.5 6.8 6.8l.5-1.9-2.2-1.1-1 1c-1-.4-1.7-1.1-2.1-2.1l1-1-1.1-2.2z',
)
export const SvgFacebook = network('M16.5 4h-2.2a3.8 3.8 0 0 0-3.8 3.8V20M7 11.5h8.5')
export const SvgXTwitter = network('M4 4h4.5L20 20h-4.5zM19.3 4l-6.4 7M11 13.2 4.7 20')
export const SvgYoutube = network(
  'M6 5.5h12a3 3 0 0 1 3 3v7a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3v-7a3 3 0 0 1 3-3zM10.2 9.2v5.6l4.8-2.8z',
)
export const SvgInstagram = network(
  'M8 3.5h8A4.5 4.5 0 0 1 20.5 8v8a4.5 4.5 0 0 1-4.5 4.5H8A4.5 4.5 0 0 1 3.5 16V8A4.5 4.5 0 0 1 8 3.5zM12 8a4 4 0 1 0 0 8 4 4 0 0 0 0-8zM16.8 7.2h.01',
)
export const SvgTiktok = network('M13.3 3.5v11.7a3.9 3.9 0 1 1-3.9-3.9M13.3 3.5c.3 2.9 2.4 4.8 5.4 5')
export const SvgLinkedin = network('M5 10v9.5M5 5.5v.01M10.5 19.5V10M10.5 14a4 4 0 0 1 8 0v5.5')
