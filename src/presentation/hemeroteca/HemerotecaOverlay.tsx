import { FlipbookOverlay } from '@/presentation/impreso/flipbook/FlipbookOverlay'
import { HemerotecaFlipbookView } from './HemerotecaFlipbookView'

/** An edition of the archive, over everything else. */
export function HemerotecaOverlay({ dateIso, onClose }: { dateIso: string; onClose: () => void }) {
  return (
    <FlipbookOverlay
      label="Hemeroteca"
      closeLabel="Solicitar cierre de hemeroteca"
      question={{
        title: 'Cerrar hemeroteca',
        message: '¿Quieres cerrar la visualización de la hemeroteca?',
        confirmLabel: 'Cerrar hemeroteca',
        testID: 'hemeroteca-close-confirmation-modal',
      }}
      onClose={onClose}
    >
      <HemerotecaFlipbookView visible dateIso={dateIso} />
    </FlipbookOverlay>
  )
}
