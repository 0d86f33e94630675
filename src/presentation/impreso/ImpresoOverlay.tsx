import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'
import { FlipbookMessage } from './flipbook/FlipbookMessage'
import { FlipbookOverlay } from './flipbook/FlipbookOverlay'
import { IMPRESO_MESSAGES } from './impresoMessages'

/** The reader's code is by far the largest of the app, and nobody needs it before. */
export const loadFlipbook = () => import('./ImpresoFlipbookWebView').then((unit) => unit.ImpresoFlipbookWebView)

const ImpresoFlipbook = overlayOnDemand(
  loadFlipbook,
  <FlipbookMessage kind="loading" text={IMPRESO_MESSAGES.loading} />,
)

interface ImpresoOverlayProps {
  editionDate?: Date
  onClose: () => void
}

/** An edition of the printed newspaper, over everything else. */
export function ImpresoOverlay({ editionDate, onClose }: ImpresoOverlayProps) {
  return (
    <FlipbookOverlay
      label="Edición impresa"
      closeLabel="Solicitar cierre de edición impresa"
      question={{
        title: 'Cerrar edición impresa',
        message: '¿Quieres cerrar la visualización de la edición impresa?',
        confirmLabel: 'Cerrar edición',
        testID: 'impreso-close-confirmation-modal',
      }}
      onClose={onClose}
    >
      <ImpresoFlipbook visible editionDate={editionDate} />
    </FlipbookOverlay>
  )
}
