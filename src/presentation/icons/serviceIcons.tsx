import { LineIcon, type IconProps } from './LineIcon'

const service = (d: string) =>
  function ServiceIcon(props: IconProps) {
    return <LineIcon {...props} d={d} />
  }

export const SvgAvisoIcon = service('M4 10v4h3l8.5 4.5v-13L7 10zM18.5 9.2a4 4 0 0 1 0 5.6')
export const SvgClubIcon = service('M3.5 6h17v12h-17zM3.5 10h17M7 14.5h4')
export const SvgExperienciasIcon = service(
  'M3.5 7h17v3.2a1.8 1.8 0 0 0 0 3.6V17h-17v-3.2a1.8 1.8 0 0 0 0-3.6zM14.5 9.5v1M14.5 13.5v1',
)
export const SvgJuegosIcon = service('M4.5 4.5h15v15h-15zM9.5 4.5v15M14.5 4.5v15M4.5 9.5h15M4.5 14.5h15')
export const SvgNewsletterIcon = service('M3.5 6h17v12h-17zM3.5 7l8.5 6 8.5-6')
export const SvgObituariosIcon = service(
  'M9 20v-8.5h6V20M6.5 20h11M12 11.5V10M12 9c-1.9-1.2-1.7-3 0-5 1.7 2 1.9 3.8 0 5z',
)
