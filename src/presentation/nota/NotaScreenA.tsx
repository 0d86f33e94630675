import { useEffect, useEffectEvent } from 'react'
import { useArticleTracking } from '@/application/analytics/useArticleTracking'
import { useGA4Events } from '@/application/analytics/useGA4Events'
import { useNavigationTracking } from '@/application/analytics/useNavigationTracking'
import { useNavigationAccessibility } from '@/application/nota/useNavigationAccessibility'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import type { RootRouteParams } from '@/domain/entities/routes'
import { sectionSlug } from '@/shared/utils/sectionSlug'
import { ArticuloPage } from './ArticuloPage'
import { ArticuloScreen, type ArticuloProps } from './ArticuloScreen'
import { MasDeSeccion } from './MasDeSeccion'
import { NotaHeader } from './NotaHeader'

/** An article. */
export default function NotaScreenA({ route }: { route: { params?: RootRouteParams['NotaA'] } }) {
  return <ArticuloScreen name="NotaScreenA" params={route.params} Articulo={Articulo} />
}

function Articulo(props: ArticuloProps) {
  const { nota } = props
  useVisit(nota)
  return (
    <ArticuloPage
      {...props}
      contentType={nota.opinionColumna ? 'opinion' : 'article'}
      header={<NotaHeader nota={nota} />}
    >
      <MasDeSeccion nota={nota} />
    </ArticuloPage>
  )
}

/** Tells analytics and screen readers that the reader is here. */
function useVisit({ id, titulo, section, opinionColumna }: NotaDetail) {
  const { logSelectContent } = useGA4Events()
  useNavigationTracking({ screenName: 'NotaScreenA', enableCoordinateTracking: true })
  useArticleTracking({
    articleId: id,
    articleType: 'nota',
    sectionId: sectionSlug(section),
    sectionName: section,
    autoStart: section !== '',
  })
  const [, { announceScreenChange }] = useNavigationAccessibility({ listenerId: `nota-screen-${id}` })

  const arrive = useEffectEvent(() => {
    if (section) logSelectContent({ content_type: opinionColumna ? 'opinion' : 'nota', content_id: id, section })
    announceScreenChange(`Artículo cargado: ${titulo}`, 'Artículo')
  })
  useEffect(() => arrive(), [id])
}
