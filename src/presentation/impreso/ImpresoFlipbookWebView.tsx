import { useState } from 'react'
import { impresoStore } from '@/application/impreso/ImpresoStore'
import { impresoDownloadProgressActions } from '@/application/impreso/useFlipbookDownloadProgressStore'
import type { PageData } from '@/domain/entities/flipbook'
import { TIMING } from '@/presentation/theme/layoutTokens'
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
  visible: boolean
  /** An instant at which the edition was current; now without one. */
  editionDate?: Date
}

/** The pages of one printed edition. */
export function ImpresoFlipbookWebView({ visible, editionDate }: ImpresoFlipbookWebViewProps) {
  const [now] = useState(() => new Date())
  const instant = editionDate ?? now

  return (
    <FlipbookReader
      visible={visible}
      sourceKey={editionDate ? `impreso-${editionDate.getTime()}` : 'impreso-current'}
      loadPages={async ({ onPagesLoaded }) => {
        let shown: PageData[] | undefined
        const edition = await impresoStore.getImpreso(instant, {
          onFirstPage: ({ paginacion }) => {
            shown = parseImpresoToPageData(paginacion)
            onPagesLoaded(shown)
          },
        })
        if (!edition.paginacion.length) log.warn('[ImpresoFlipbookWebView] sin paginas disponibles')
        // Pages that are being read keep their addresses, or they would be drawn afresh.
        return shown ?? parseImpresoToPageData(edition.paginacion)
      }}
      messages={MESSAGES}
      nativeFlipbookProps={{
        autoHideDelay: TIMING.autoHideDelayMs,
        zoomViewportMode: 'viewport',
        findPicture: (address) => impresoStore.findPicture(address, instant),
        onPageChange: (index, totalPages) =>
          log.debug('[ImpresoFlipbookWebView] página cambiada', { page: index + 1, totalPages }),
        onError: (error, index) => log.error('[ImpresoFlipbookWebView] Error en imagen', error, index),
      }}
      progressOverlay={<DownloadProgressButton />}
      // A download that an earlier visit began goes on, and would bring its counter back.
      onReset={impresoDownloadProgressActions.reset}
      onLoadError={(error) => log.error('[ImpresoFlipbookWebView] Error cargando impreso', error)}
      testID="impreso-flipbook"
    />
  )
}
