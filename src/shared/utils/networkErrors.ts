import { errorText } from './errorText'

const CONNECTION_PHRASES = [
  'network request failed',
  'network error',
  'connection failed',
  'timeout',
  'no internet',
  'fetch failed',
  'request failed',
  'unable to resolve host',
  'connection refused',
  'connection reset',
  'dns lookup failed',
  'no network connection',
  'offline',
  'unable to connect',
  'server unreachable',
  'connection timed out',
  'ssl handshake failed',
  'certificate error',
]

export const isTimeoutError = (error: unknown) => /timeout|timed out/.test(errorText(error))

export function isNetworkError(error: unknown) {
  if (!error) return false
  const text = errorText(error).toLowerCase()
  return CONNECTION_PHRASES.some((phrase) => text.includes(phrase))
}

/** Whatever its words, an error with an HTTP status came over a connection that works. Stores hold only the words. */
export const wasAnswered = (error: unknown) =>
  (error as { status?: number } | null)?.status !== undefined || /(:| API) \d{3}\b/.test(errorText(error))

/** What the reader is told about a connection problem. */
export function getNetworkErrorMessage(error?: unknown) {
  if (!error) return 'Error de conexión desconocido'
  const text = errorText(error).toLowerCase()
  if (text.includes('timeout')) return 'La conexión tardó demasiado en responder'
  if (/dns|resolve host/.test(text)) return 'No se pudo resolver la dirección del servidor'
  if (/ssl|certificate/.test(text)) return 'Error de certificado de seguridad'
  if (/refused|unreachable/.test(text)) return 'No se pudo conectar al servidor'
  return 'Error de conexión a internet'
}
