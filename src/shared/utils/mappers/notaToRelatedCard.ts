import type { NotaSummary } from '@/domain/entities/nota'
import type { NotaDetail } from '@/domain/entities/notaDetail'

/** An article as a card that leads to it. */
export function notaToRelatedCard(nota: NotaDetail): NotaSummary | null {
  if (!nota.id) return null
  return {
    id: nota.id,
    credits: nota.autoresList.map(({ nombre }) => nombre).filter(Boolean),
    contentRestrictions: nota.contentRestriction,
    displayDate: nota.fechaRaw ?? '',
    headline: nota.titulo,
    thumbnailUrl: nota.imagenPrincipal,
    fullSizeUrl: nota.imagenPrincipal,
    subheadline: nota.subtitulo,
    section: nota.section,
    infoAutor: nota.autoresList,
    opinionColumna: nota.opinionColumna,
    contentRestriction: nota.contentRestriction,
    avatarUrl: nota.autoresList[0]?.imagen ?? '',
    url: nota.url,
    audioUrl: nota.audioUrl,
    portadaVideoUrl: nota.portadaVideoUrl,
  }
}
