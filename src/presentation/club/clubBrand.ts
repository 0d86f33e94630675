import { CLUB, EMBLEM_AND_NAME } from '@/presentation/icons/clubArtwork'

interface LogoColors {
  outlineStroke: string
  knockoutWhite: string
  accentGold: string
  secondaryBlue: string
  accentGoldDark: string
  primaryBlue: string
}

const svgPalette: LogoColors = {
  outlineStroke: '#006aa4',
  knockoutWhite: '#ffffff',
  accentGold: '#f6b11a',
  secondaryBlue: '#2185bc',
  accentGoldDark: '#e5a226',
  primaryBlue: '#006aa4',
}

export const CLUB_EL_TREVANDAL_BRAND = {
  brand: 'Club EL TREVANDAL',
  palette: {
    primaryBlue: '#006AA4',
    secondaryBlue: '#2185BC',
    accentGold: '#F5B11A',
    white: '#FFFFFF',
    black: '#000000',
  },
  svgPalette,
  variants: {
    positivo: { background: '#FFFFFF', colors: svgPalette },
    negativo: {
      background: '#006AA4',
      colors: { ...svgPalette, outlineStroke: '#ffffff', secondaryBlue: '#ffffff', primaryBlue: '#ffffff' },
    },
  },
}

type Variant = keyof typeof CLUB_EL_TREVANDAL_BRAND.variants

export const getClubLogoVariant = (name: string = 'positivo') =>
  CLUB_EL_TREVANDAL_BRAND.variants[name as Variant] ?? CLUB_EL_TREVANDAL_BRAND.variants.positivo

interface Artwork {
  viewBox: string
  shift: number
  stroke: number
  main: string
  lower: string
}

const drawLogo = ({ viewBox, shift, stroke, main, lower }: Artwork) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}"><style>
.a{fill:${main}}.b{fill:${lower}}.c{fill:${svgPalette.accentGold}}.d{fill:${svgPalette.accentGoldDark}}
.e{fill:none;stroke:${main};stroke-width:${stroke}px}.f{fill:none;stroke:${svgPalette.knockoutWhite};stroke-width:11px}</style>
<defs><clipPath id="l"><rect y="145" width="683" height="180"/></clipPath></defs><g transform="translate(${shift} 0)">
<path class="a" d="${CLUB}"/><path class="b" clip-path="url(#l)" d="${CLUB}"/><circle class="c" cx="641.8" cy="267.6" r="22.4"/>
<rect class="e" x="3" y="339.5" width="667.8" height="63.7" rx="31.85"/><g transform="scale(0.1)"><path class="a" d="${EMBLEM_AND_NAME}"/></g>
<circle class="c" cx="648.3" cy="371.5" r="34.5"/><path class="d" d="M648.3 337a34.5 34.5 0 0 1 0 69z"/>
<path class="f" d="M648.3 351v41M627.8 371.5h41"/></g></svg>`

/** For light grounds. */
export const CLUB_LOGO_XML_POSITIVO = drawLogo({
  viewBox: '0 0 682.8 406.15',
  shift: 0,
  stroke: 3,
  main: svgPalette.primaryBlue,
  lower: svgPalette.secondaryBlue,
})

/** For the club's blue and for dark grounds. */
export const CLUB_LOGO_XML_NEGATIVO = drawLogo({
  viewBox: '0 0 683.8 407.15',
  shift: 1,
  stroke: 5,
  main: '#ffffff',
  lower: '#dce1e1',
})
