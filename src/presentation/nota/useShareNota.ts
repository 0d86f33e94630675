import { useModalManager } from '@/application/overlays/ModalManagerProvider'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import type { PromptRequest } from '@/domain/entities/prompt'
import { buildShareContentFromNota, showShareMenu } from '@/infrastructure/services/share/share-utils'
import { log } from '@/shared/lib/log'

type OpenPrompt = (request: PromptRequest) => unknown

/** Shares an article and tells the reader what they could not see for themselves. Gives the outcome, if there is one. */
export function useShareNota(nota: NotaDetail | null | undefined) {
  const { openPromptNow } = useModalManager()
  return () => shareNota(nota, openPromptNow)
}

async function shareNota(nota: NotaDetail | null | undefined, openPrompt: OpenPrompt) {
  if (!nota) {
    const message = 'No se encontró la información del artículo para compartir.'
    openPrompt({ type: 'share.nativeUnavailable', overrides: { message } })
    return
  }
  try {
    const result = await showShareMenu(buildShareContentFromNota(nota))
    log.info('Share result [NotaScreenA]', result)
    const { channel, status } = result
    if (status === 'error') {
      openPrompt({ type: channel === 'system-sheet' ? 'share.nativeUnavailable' : 'share.copyError' })
    } else if (channel === 'copy-link') openPrompt({ type: 'share.copySuccess' })
    return result
  } catch (error) {
    log.error('Share action failed [NotaScreenA]', error)
    const message = 'Ocurrió un problema inesperado. Intenta nuevamente.'
    openPrompt({ type: 'share.copyError', overrides: { message } })
  }
}
