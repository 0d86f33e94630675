import { FlipbookMessage } from '@/presentation/impreso/flipbook/FlipbookMessage'
import { FlipbookOverlay } from '@/presentation/impreso/flipbook/FlipbookOverlay'
import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'
import { HEMEROTECA_MESSAGES } from './hemerotecaMessages'

const HemerotecaFlipbook = overlayOnDemand(
  () => import('./HemerotecaFlipbookView').then((unit) => unit.HemerotecaFlipbookView),
  <FlipbookMessage kind="loading" text={HEMEROTECA_MESSAGES.loading} />,
)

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
      <HemerotecaFlipbook visible dateIso={dateIso} />
    </FlipbookOverlay>
  )
}
