import type { ContentListResult, ContentListSource, NotaSummary } from '@/domain/entities/nota'
import {
  buildCollectionContentUrl,
  buildSectionContentUrl,
  normalizeCollectionId,
  normalizeSectionSlug,
} from '@/shared/config/contentApiRoutes'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { fetchWithTimeout } from '@/shared/utils/fetchWithTimeout'
import { elementsOf } from '@/shared/utils/parsers/notaFields'
import { parseCollection } from '@/shared/utils/parsers/parseCollection'
import { parseSection } from '@/shared/utils/parsers/parseSection'
import { ApiError, INVALID_REPLY, readReply } from './client'

const TIMEOUT_MS = 10_000

export class ContentListError extends ApiError {
  name = 'ContentListError'
}

async function fetchContentList(
  source: ContentListSource,
  url: string,
  parse: (reply: unknown) => { notas: NotaSummary[] },
  headers?: Record<string, string>,
): Promise<ContentListResult> {
  const { kind, ...context } = source
  try {
    const response = await fetchWithTimeout(url, { headers, timeout: TIMEOUT_MS })
    if (!response.ok) {
      const name = kind === 'collection' ? 'Collection' : 'Section'
      throw new ContentListError(`${name} fetch failed: ${response.status}`, response.status)
    }
    const reply = await readReply(response)
    if (!elementsOf(reply)) throw new ContentListError(INVALID_REPLY, response.status)
    const { notas } = parse(reply)
    return { source, notas, fetchedAt: Date.now() }
  } catch (error) {
    log.error(`[contentListService] ${kind} fetch failed`, { ...context, error: errorText(error) })
    throw error
  }
}

/** The notes of a curated collection. */
export async function fetchCollectionContentList(collectionId: string) {
  const id = normalizeCollectionId(collectionId)
  if (!id) throw new ContentListError('Collection content list requires id')
  return fetchContentList({ kind: 'collection', id }, buildCollectionContentUrl(id), parseCollection)
}

/** The latest notes of a section. */
export async function fetchSectionContentList(sectionSlug: string) {
  const slug = normalizeSectionSlug(sectionSlug)
  if (!slug) throw new ContentListError('Section content list requires slug')
  return fetchContentList({ kind: 'section', slug }, buildSectionContentUrl(slug), parseSection, {
    'Content-Type': 'application/json',
  })
}
