import { useModalManager } from '@/application/contexts/ModalManagerProvider'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import { buildShareContentFromNota, showShareMenu } from '@/infrastructure/services/share/share-utils'
import { log } from '@/shared/lib/log'

/** Shares an article and tells the reader what they could not see for themselves. Gives the outcome, if there is one. */
export function useShareNota(nota: NotaDetail | null | undefined) {
  const { openPromptNow } = useModalManager()
  const explain = (type: string, message?: string) =>
    void openPromptNow({ type: `share.${type}`, ...(message && { overrides: { message } }) })

  return async () => {
    if (!nota) {
      explain('nativeUnavailable', 'No se encontró la información del artículo para compartir.')
      return
    }
    try {
      const result = await showShareMenu(buildShareContentFromNota(nota))
      log.info('Share result [NotaScreenA]', result)
      const { channel, status } = result
      if (status === 'error') explain(channel === 'system-sheet' ? 'nativeUnavailable' : 'copyError')
      else if (channel === 'copy-link') explain('copySuccess')
      return result
    } catch (error) {
      log.error('Share action failed [NotaScreenA]', error)
      explain('copyError', 'Ocurrió un problema inesperado. Intenta nuevamente.')
    }
  }
}
