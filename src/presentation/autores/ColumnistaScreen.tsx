import { useAutor } from '@/application/autores/useAutor'
import { useScreenFrame } from '@/application/layout/screenFrame'
import type { RootRouteParams } from '@/domain/entities/routes'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { AuthorFrame, AuthorMissing, AuthorPage } from './AuthorPage'

/** The page of one author, found by their slug. */
export default function ColumnistaScreen({ route }: { route: { params?: RootRouteParams['ColumnistaScreen'] } }) {
  const { authorSlug, columnistaId, autorId, authorName, authorAvatar = '' } = route.params ?? {}
  const slug = authorSlug ?? columnistaId ?? autorId ?? ''
  const { autor, loading, error, refreshScreenAutor } = useAutor(slug, {
    useScreenAutorFlow: true,
    // An author held since last month has written since.
    autoRefresh: true,
  })
  const name = autor?.nombre || authorName || ''
  const isColumnist = autor?.autor_opinion ?? true
  const notas = autor?.notas ?? []
  // Only an answer can say that there are none.
  const isKnown = notas.length > 0 || (!loading && !error)
  useScreenFrame({ title: name || undefined })

  const page = autor && isKnown && (
    <AuthorPage
      name={name}
      avatar={autor.imagen || authorAvatar}
      notas={notas}
      isColumnist={isColumnist}
      withoutNotas={`Este ${isColumnist ? 'columnista' : 'autor'} no tiene artículos publicados actualmente.`}
    />
  )
  return (
    <AuthorFrame isColumnist={isColumnist}>
      {slug ? (
        <ScreenContent
          loading={loading}
          error={error}
          onRetry={refreshScreenAutor}
          errorTitle="Información no disponible"
          failure="No se pudo cargar la información de este autor."
          staleBanner={false}
          // Missing notes are asked for again at each visit.
          empty={
            page || (
              <AuthorMissing
                title="Información no disponible"
                message="No se pudo cargar la información de este autor."
              />
            )
          }
        >
          {notas.length > 0 && page}
        </ScreenContent>
      ) : (
        <AuthorMissing title="Error de navegación" message="No se proporcionó el identificador del columnista." />
      )}
    </AuthorFrame>
  )
}
