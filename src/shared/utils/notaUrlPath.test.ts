import { extractUrlPath, normalizeNotaUrlPath } from './notaUrlPath'

const WEB = 'https://www.trevandal.test'

it.each([
  [`${WEB}/nacion/tren-ligero/?utm=x#fotos`, '/nacion/tren-ligero'],
  ['http://www.trevandal.test/nacion/tren-ligero', '/nacion/tren-ligero'],
  ['//www.trevandal.test/nacion/tren-ligero//', '/nacion/tren-ligero'],
  [' /nacion/tren-ligero/?q=a b ', '/nacion/tren-ligero'],
  ['/nación/', '/naci%C3%B3n'],
  ['https://otro.test/nacion/tren-ligero', null],
  ['https://club.trevandal.test/beneficios', null],
  ['//otro.test/www.trevandal.test/', null],
  [`mailto:redaccion@trevandal.test`, null],
  ['nacion/tren-ligero', null],
  [WEB, null],
  ['/', null],
  ['/nacion/../cuenta', null],
  ['/con espacio', null],
  ['/con\\barra', null],
  ['/<script>', null],
  [null, null],
])('finds the article in the link %s', (link, path) => expect(extractUrlPath(link)).toBe(path))

it.each([
  [' nacion/tren-ligero/ ', '/nacion/tren-ligero'],
  [`${WEB}/nacion/tren-ligero/?utm=x`, '/nacion/tren-ligero'],
  ['/nacion/tren-ligero?pagina=2', '/nacion/tren-ligero?pagina=2'],
  ['http://www.trevandal.test/nacion/tren-ligero', null],
  ['https://otro.test/nacion/tren-ligero', null],
  ['/', null],
  [' ', null],
  [undefined, null],
])('gives %s its one form', (path, normalized) => expect(normalizeNotaUrlPath(path)).toBe(normalized))
