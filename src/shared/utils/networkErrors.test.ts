import { getNetworkErrorMessage, isNetworkError, isTimeoutError } from './networkErrors'

it.each([
  ['Request timeout after 10000ms', true, 'La conexión tardó demasiado en responder'],
  ['Connection Timed Out', true, 'Error de conexión a internet'],
  ['Section fetch failed: 503', true, 'Error de conexión a internet'],
  ['fetch failed: Unable to resolve host', true, 'No se pudo resolver la dirección del servidor'],
  ['SSL handshake failed', true, 'Error de certificado de seguridad'],
  ['Connection refused', true, 'No se pudo conectar al servidor'],
  ['Unexpected end of JSON input', false, 'Error de conexión a internet'],
  [undefined, false, 'Error de conexión desconocido'],
])('%s', (message, isConnectionProblem, wording) => {
  const error = message && new Error(message)
  expect(isNetworkError(error)).toBe(isConnectionProblem)
  expect(getNetworkErrorMessage(error)).toBe(wording)
})

it('tells a time-out by its letters as they stand', () => {
  expect(isTimeoutError(new Error('Request timeout after 10000ms'))).toBe(true)
  expect(isTimeoutError(new Error('Connection Timed Out'))).toBe(false)
})
