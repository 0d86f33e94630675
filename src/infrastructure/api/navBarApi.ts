import { parseNavBar } from '@/shared/utils/parsers/parseNavBar'
import { siteApi } from './siteApi'

/** The sections of the strip under the header. */
export const fetchNavBar = async () => parseNavBar(await siteApi.read('/menu/lista'))
