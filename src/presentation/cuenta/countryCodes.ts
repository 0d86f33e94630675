const flagOf = (isoCode: string) =>
  String.fromCodePoint(...[...isoCode].map((letter) => 0x1f1e6 - 65 + letter.charCodeAt(0)))

/** The countries that readers call from, with their dial codes. */
export const COUNTRY_CODES = [
  ['+52', 'México', 'MX'],
  ['+1', 'Estados Unidos', 'US'],
  ['+34', 'España', 'ES'],
  ['+57', 'Colombia', 'CO'],
  ['+54', 'Argentina', 'AR'],
  ['+56', 'Chile', 'CL'],
  ['+51', 'Perú', 'PE'],
  ['+58', 'Venezuela', 'VE'],
  ['+502', 'Guatemala', 'GT'],
  ['+503', 'El Salvador', 'SV'],
  ['+504', 'Honduras', 'HN'],
  ['+505', 'Nicaragua', 'NI'],
  ['+506', 'Costa Rica', 'CR'],
  ['+507', 'Panamá', 'PA'],
  ['+593', 'Ecuador', 'EC'],
  ['+591', 'Bolivia', 'BO'],
  ['+595', 'Paraguay', 'PY'],
  ['+598', 'Uruguay', 'UY'],
].map(([code = '', country = '', isoCode = '']) => ({ code, country, flag: flagOf(isoCode) }))
