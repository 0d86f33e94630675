import { WEBSITE_ORIGIN } from '@/shared/config/settings'

/** The address of a page of the web as an article gives it, often without a scheme; "" for anything else. */
export function pageAddress(given = '') {
  let address = given.trim()
  if (address.startsWith('//')) address = `https:${address}`
  else if (address.startsWith('/')) address = WEBSITE_ORIGIN + address
  else if (!/^[a-z][a-z\d+.-]*:(?!\d)/i.test(address)) address = `https://${address}`
  return URL.canParse(address) && /^https?:$/.test(new URL(address).protocol) ? address : ''
}

/** A text as the value of an attribute, quotation marks included. */
export const attribute = (text: string) =>
  `"${text.replaceAll('&', '&amp;').replaceAll('"', '&quot;').replaceAll('<', '&lt;')}"`

/** A value inside a script. Without "<" nothing in it can end the script. */
export const literal = (value: string | null) => JSON.stringify(value).replaceAll('<', '\\u003c')
