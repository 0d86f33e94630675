import type { NotaDetail } from '@/domain/entities/notaDetail'
import { WEBSITE_ORIGIN } from '@/shared/config/settings'
import { SOCIAL_ACCOUNTS } from '@/shared/config/socialAccounts'
import { getShareService } from './ShareService'
import type { ShareContent } from './shareTypes'

const X_HANDLE = SOCIAL_ACCOUNTS.x.web.split('/').pop()

type SharedNota = Pick<NotaDetail, 'id' | 'section'> & Partial<Pick<NotaDetail, 'url' | 'titulo' | 'subtitulo'>>

export function buildShareContentFromNota(nota: SharedNota): ShareContent {
  const { id, section, titulo: title = 'El Trevandal', subtitulo: subtitle = '' } = nota
  const url = nota.url?.trim() ? nota.url : WEBSITE_ORIGIN
  const message = [title, ...(subtitle ? [subtitle] : []), url, '', `Vía @${X_HANDLE}`].join('\n')
  return { articleId: id, section, url, title, subtitle, message }
}

/** Lets the reader choose where the content goes. */
export const showShareMenu = (content: ShareContent) => getShareService().shareWithSystemSheet(content)
