import { setting } from './settings'

const address = (key: 'HEMEROTECA_FEED_URL_BASE' | 'HEMEROTECA_AUTH_URL_BASE') => setting(key).replace(/\/+$/, '')

/** The whole address of the feed, which lists the scanned pages of a date. */
export const HEMEROTECA_FEED_URL_BASE = address('HEMEROTECA_FEED_URL_BASE')
export const HEMEROTECA_FEED_API_KEY = setting('HEMEROTECA_FEED__KEY')
export const HEMEROTECA_FEED_PAGE_LIMIT = 100
export const HEMEROTECA_PUBLICATION = 'El Trevandal'

/** The service that signs the addresses of the scans, each for a short time. */
export const HEMEROTECA_AUTH_URL_BASE = address('HEMEROTECA_AUTH_URL_BASE')
export const HEMEROTECA_AUTH_API_KEY = setting('HEMEROTECA_AUTH__KEY')
export const HEMEROTECA_AUTH_APP_ID = 'TR_hemeroteca'
export const HEMEROTECA_AUTH_ENDPOINT = '/api/auth.aspx'
export const HEMEROTECA_SINGLE_TOKEN_ENDPOINT = '/api/token.aspx/hemeroteca/'
export const HEMEROTECA_BATCH_TOKEN_ENDPOINT = '/api/tokens-batch.aspx'

export const HEMEROTECA_NO_RECORDS_MESSAGE = 'No se han encontrado registros de la fecha solicitada.'

/** The pages of a date ("1950-03-01"), from the one at `offset` on. */
export function buildHemerotecaFeedUrl(
  dateIso: string,
  offset: number,
  limit = HEMEROTECA_FEED_PAGE_LIMIT,
  base = HEMEROTECA_FEED_URL_BASE,
) {
  const publication = encodeURIComponent(HEMEROTECA_PUBLICATION)
  const search = `?publicacion=${publication}&fecha=${encodeURIComponent(dateIso)}&limit=${limit}`
  return base + search + (offset > 0 ? `&offset=${offset}` : '')
}

export const buildHemerotecaAuthUrl = (base = HEMEROTECA_AUTH_URL_BASE) => base + HEMEROTECA_AUTH_ENDPOINT

export const buildHemerotecaBatchTokenUrl = (base = HEMEROTECA_AUTH_URL_BASE) => base + HEMEROTECA_BATCH_TOKEN_ENDPOINT

export const buildHemerotecaSingleTokenUrl = (filePath: string, base = HEMEROTECA_AUTH_URL_BASE) =>
  `${base}${HEMEROTECA_SINGLE_TOKEN_ENDPOINT}?file=${encodeURIComponent(filePath)}`
