const NAMED_ENTITIES = new Map(
  Object.entries({
    lt: '<',
    gt: '>',
    quot: '"',
    apos: "'",
    nbsp: ' ',
    aacute: 'á',
    eacute: 'é',
    iacute: 'í',
    oacute: 'ó',
    uacute: 'ú',
    Aacute: 'Á',
    Eacute: 'É',
    Iacute: 'Í',
    Oacute: 'Ó',
    Uacute: 'Ú',
    ntilde: 'ñ',
    Ntilde: 'Ñ',
    uuml: 'ü',
    Uuml: 'Ü',
    iquest: '¿',
    iexcl: '¡',
    laquo: '«',
    raquo: '»',
    mdash: '—',
    ndash: '–',
    hellip: '…',
    ldquo: '“',
    rdquo: '”',
    lsquo: '‘',
    rsquo: '’',
    bull: '•',
    middot: '·',
    deg: '°',
    ordf: 'ª',
    ordm: 'º',
    euro: '€',
  }),
)

/** What HTML reads the codes 128 to 159 as: content typed in old editors has its quotes and dashes there. */
const OLD_CODES = '€\x81‚ƒ„…†‡ˆ‰Š‹Œ\x8dŽ\x8f\x90‘’“”•–—˜™š›œ\x9džŸ'

/** The character of a numeric entity, or the entity itself where there is none. */
export function decodeCode(entity: string, hex?: string, decimal?: string) {
  const code = hex ? parseInt(hex, 16) : Number(decimal)
  return code > 0x10ffff ? entity : (OLD_CODES[code - 128] ?? String.fromCodePoint(code))
}

/** `"Title"` → `Title`, but `"Yes", says "the boss"` keeps its quotes. */
function unwrapQuotes(text: string) {
  if (!text.startsWith('"') || !text.endsWith('"')) return text
  const inner = text.slice(1, -1)
  return /(^|[^\\])"/.test(inner) ? text : inner
}

/** The service's titles and summaries arrive with entities, JSON escapes or quotes around them. */
export function cleanUtf8Text(value: unknown) {
  if (typeof value !== 'string') return ''
  return (
    unwrapQuotes(value.trim())
      .replace(/\\u([\da-f]{4})/gi, (_match, hex) => String.fromCharCode(parseInt(hex, 16)))
      // First, because some texts arrive encoded twice.
      .replaceAll('&amp;', '&')
      .replace(/&#(?:x([\da-f]+)|(\d+));/gi, decodeCode)
      .replace(/&([a-z]+);/gi, (entity, name) => NAMED_ENTITIES.get(name) ?? entity)
      .replaceAll('\\"', '"')
      .replaceAll("\\'", "'")
      .replaceAll('\\\\', '\\')
      .replace(/\\[nt]/g, ' ')
      .replaceAll('\\r', '')
      .trim()
  )
}
