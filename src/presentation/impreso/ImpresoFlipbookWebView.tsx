import { useEffect, useState } from 'react'
import { impresoStore } from '@/application/impreso/ImpresoStore'
import { impresoDownloadProgressActions } from '@/application/impreso/useFlipbookDownloadProgressStore'
import type { PageData } from '@/domain/entities/flipbook'
import { log } from '@/shared/lib/log'
import { parseImpresoToPageData } from '@/shared/utils/parsers/parseImpreso'
import { DownloadProgressButton } from './flipbook/DownloadProgressButton'
import { FlipbookReader } from './flipbook/FlipbookReader'

const MESSAGES = {
  loading: 'Cargando impreso...',
  empty: 'No hay paginas disponibles para esta edicion.',
  loadError: 'No pudimos cargar el impreso. Intenta de nuevo mas tarde.',
}

interface ImpresoFlipbookWebViewProps {
  /** An instant at which the edition was current; now without one. */
  editionDate?: Date
}

/** The pages of one printed edition. */
export function ImpresoFlipbookWebView({ editionDate }: ImpresoFlipbookWebViewProps) {
  const [instant] = useState(() => editionDate ?? new Date())

  // A download that an earlier visit began goes on, and would bring its counter back.
  useEffect(() => impresoDownloadProgressActions.reset(), [])

  return (
    <FlipbookReader
      loadPages={async ({ onPagesLoaded }) => {
        let shown: PageData[] | undefined
        const edition = await impresoStore.getImpreso(instant, {
          onFirstPage: ({ paginacion }) => {
            shown = parseImpresoToPageData(paginacion)
            onPagesLoaded(shown)
          },
        })
        // Pages that are being read keep their addresses, or they would be drawn afresh.
        return shown ?? parseImpresoToPageData(edition.paginacion)
      }}
      findPicture={(address) => impresoStore.findPicture(address, instant)}
      messages={MESSAGES}
      onLoadError={(error) => log.error('[ImpresoFlipbookWebView] Error cargando impreso', error)}
      onError={(error, index) => log.error('[ImpresoFlipbookWebView] Error en imagen', error, index)}
      overlay={<DownloadProgressButton />}
      testID="impreso-flipbook"
    />
  )
}
