import { parseCollection } from '@/shared/utils/parsers/parseCollection'
import { contentApi, WEBSITE } from './contentApi'

/** The running feed of the latest notes, in no certain order. */
export const fetchMinuto = async () =>
  parseCollection(await contentApi.read('/search/published/minuto-x-minuto', { query: WEBSITE })).notas
