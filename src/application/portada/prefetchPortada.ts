import { cutPortada } from '@/domain/use-cases/portada'
import { imageCache } from '@/platform/imageCache'
import { links } from '@/platform/openUrl'
import { COLLECTIONS_HOME_ID } from '@/shared/config/collections'
import { featureFlags } from '@/shared/config/featureFlags'
import { createContentListQueryOptions } from '../contenido/contentLists'
import { queryClient } from '../contenido/queryClient'
import { setupQueryClientRuntime } from '../contenido/queryRuntime'
import { restoreQueries } from '../contenido/savedQueries'

/**
 * Asks for the notes of the opening screen, unless the device has fresh ones, and for the first picture, while the app is
 * still being drawn. A link opens another screen, whose own content comes first.
 */
export async function prefetchPortada() {
  setupQueryClientRuntime()
  const [link] = await Promise.all([links.getInitialUrl(), featureFlags.ENABLE_QUERY_PERSISTENCE && restoreQueries()])
  if (link && link !== links.createUrl('/')) return
  const options = createContentListQueryOptions({ kind: 'collection', id: COLLECTIONS_HOME_ID })
  await queryClient.prefetchQuery(options)

  const [first] = cutPortada(queryClient.getQueryData(options.queryKey)?.notas ?? []).carouselPrincipal
  if (first?.image.uri) imageCache.fetchAhead(first.image.uri)
}
