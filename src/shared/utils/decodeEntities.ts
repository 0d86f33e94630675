import { decodeCode } from './cleanUtf8Text'

/** The names of the codes from 160 on. */
const LATIN =
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 acute micro ' +
  'para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring AElig Ccedil ' +
  'Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash Ugrave ' +
  'Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ccedil egrave eacute ecirc euml ' +
  'igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc uuml yacute ' +
  'thorn yuml'

const OTHERS =
  'amp& lt< gt> quot" apos\' OEligŒ oeligœ ScaronŠ scaronš YumlŸ fnofƒ circˆ tilde˜ ensp\u2002 emsp\u2003 thinsp\u2009 ' +
  'zwnj\u200c zwj\u200d lrm\u200e rlm\u200f ndash– mdash— lsquo‘ rsquo’ sbquo‚ ldquo“ rdquo” bdquo„ dagger† Dagger‡ ' +
  'bull• hellip… permil‰ prime′ Prime″ lsaquo‹ rsaquo› oline‾ frasl⁄ euro€ trade™ larr← uarr↑ rarr→ darr↓ harr↔ ' +
  'minus− radic√ infin∞ asymp≈ ne≠ le≤ ge≥ sum∑ part∂ Delta∆ Omega\u03a9 alphaα betaβ gammaγ deltaδ lambdaλ muμ piπ ' +
  'sigmaσ omegaω loz◊ spades♠ clubs♣ hearts♥ diams♦'

const NAMES = new Map([
  ...LATIN.split(' ').map((name, i) => [name, String.fromCharCode(160 + i)] as const),
  // Only a plain blank separates them.
  ...OTHERS.split(' ').map((entry) => [entry.slice(0, -1), entry.slice(-1)] as const),
])

/** What a reader sees of "&ntilde;" and "&#241;". Names that no newspaper writes stay as they are. */
export const decodeEntities = (text: string) =>
  text.replace(/&(?:#x([\da-f]+);?|#(\d+);?|(\w+);)/gi, (entity, hex?: string, decimal?: string, name?: string) =>
    name ? (NAMES.get(name) ?? entity) : decodeCode(entity, hex, decimal),
  )
