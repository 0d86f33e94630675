const MAX_TEXT = 500
const MAX_ENTRIES = 5
const SECRET = /token|apikey|api-key|^authorization$/i

/** What a service said, short enough for the log and without its secrets. */
export function sanitizeForLog(value: unknown): unknown {
  if (typeof value === 'string') return value.length > MAX_TEXT ? `${value.slice(0, MAX_TEXT)}...` : value
  if (Array.isArray(value)) return value.slice(0, MAX_ENTRIES).map(sanitizeForLog)
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, SECRET.test(name) ? '[redacted]' : sanitizeForLog(field)]),
  )
}

/** The body of an answer, as JSON where it is some. */
export async function readResponseBodyForLog(response: Response) {
  const text = await response.text().catch(() => undefined)
  try {
    return sanitizeForLog(JSON.parse(text ?? ''))
  } catch {
    return sanitizeForLog(text)
  }
}

/** Without the signature, with which anybody could open the address. */
export const stripSignedUrlForLog = (url: string) => url.split('?')[0]!
