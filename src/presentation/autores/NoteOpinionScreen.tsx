import type { RootRouteParams } from '@/domain/entities/routes'
import { ArticuloPage } from '@/presentation/nota/ArticuloPage'
import { ArticuloScreen, type ArticuloProps } from '@/presentation/nota/ArticuloScreen'
import { HeroOpinionAuthor } from './HeroOpinionAuthor'

/** An opinion piece. */
export default function NoteOpinionScreen({ route }: { route: { params?: RootRouteParams['NoteOpinionScreen'] } }) {
  return (
    <ArticuloScreen
      name="NoteOpinionScreen"
      params={route.params}
      premiumBar="OpinionPlus"
      backTrigger="nota_to_home"
      Articulo={Opinion}
    />
  )
}

const Opinion = (props: ArticuloProps) => (
  <ArticuloPage {...props} contentType="opinion" header={<Hero nota={props.nota} />} />
)

function Hero({ nota }: Pick<ArticuloProps, 'nota'>) {
  const { nombre = '', slug = '', idAutor = '', imagen = '' } = nota.autoresList[0] ?? {}
  return (
    <HeroOpinionAuthor
      secction={nota.section === nombre ? undefined : nota.section}
      authorName={nombre}
      authorAvatar={nota.imagenPrincipal || imagen}
      headline={nota.titulo}
      timestamp={nota.fechaRaw ?? ''}
      subtitle={nota.subtitulo}
      opinionColumna={nota.opinionColumna}
      authorSlug={slug}
      authorIdAutor={idAutor}
    />
  )
}
