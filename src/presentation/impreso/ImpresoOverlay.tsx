import { FlipbookOverlay } from './flipbook/FlipbookOverlay'
import { ImpresoFlipbookWebView } from './ImpresoFlipbookWebView'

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
      <ImpresoFlipbookWebView visible editionDate={editionDate} />
    </FlipbookOverlay>
  )
}
