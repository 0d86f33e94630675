const NAMED_ENTITIES = new Map(
  Object.entries({
    lt: '<',
    gt: '>',
    quot: '"',
    '#39': "'",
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
  }),
)

const fromHex = (_match: string, digits: string) => String.fromCodePoint(parseInt(digits, 16))

/** `"Title"` → `Title`, but `"Yes", says "the boss"` keeps its quotes. */
function unwrapQuotes(text: string) {
  if (!text.startsWith('"') || !text.endsWith('"')) return text
  const inner = text.slice(1, -1)
  return /(^|[^\\])"/.test(inner) ? text : inner
}

/** The service's titles and summaries arrive with entities, JSON escapes or quotes around them. */
export function cleanUtf8Text(value: unknown) {
  if (typeof value !== 'string') return ''
  try {
    return (
      unwrapQuotes(value.trim())
        .replace(/\\u([\da-f]{4})/gi, fromHex)
        .replace(/&#x([\da-f]+);/gi, fromHex)
        .replace(/&#(\d+);/g, (_match, digits) => String.fromCodePoint(Number(digits)))
        // First, because some texts arrive encoded twice.
        .replaceAll('&amp;', '&')
        .replace(/&(#39|[a-z]+);/gi, (entity, name) => NAMED_ENTITIES.get(name) ?? entity)
        .replaceAll('\\"', '"')
        .replaceAll("\\'", "'")
        .replaceAll('\\\\', '\\')
        .replace(/\\[nt]/g, ' ')
        .replaceAll('\\r', '')
        .trim()
    )
  } catch {
    return value
  }
}
