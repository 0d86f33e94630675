import { parseSection } from '@/shared/utils/parsers/parseSection'
import { contentApi, WEBSITE } from './contentApi'

/** The newspaper's cartoons, newest first. */
export async function fetchCartones() {
  const query = { ...WEBSITE, section: '/carton' }
  return parseSection(await contentApi.read('/search/published', { query, timeout: 8000 })).notas
}
