import { sanitizeEntries } from '@/shared/utils/staticPages'
import { siteApi } from './siteApi'

/** The newspaper's help and legal pages. */
export const fetchStaticPages = async () => sanitizeEntries(await siteApi.read('/paginas-estaticas'))
