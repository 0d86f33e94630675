import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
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
    // At each visit: an author held since last month has written since, and one without notes may have.
    autoRefresh: true,
    loadOnMount: useIsFocused(),
  })
  const name = autor?.nombre || authorName || ''
  const isColumnist = autor?.autor_opinion ?? true
  const notas = autor?.notas ?? []
  // Only an answer can say that there are none. No later load takes the page away.
  const [known, setKnown] = useState('')
  if (autor && known !== slug && (notas.length > 0 || (!loading && !error))) setKnown(slug)
  useScreenFrame({ title: name || undefined })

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
          empty={
            <AuthorMissing
              title="Información no disponible"
              message="No se pudo cargar la información de este autor."
            />
          }
        >
          {autor && known === slug && (
            <AuthorPage
              name={name}
              avatar={autor.imagen || authorAvatar}
              notas={notas}
              isColumnist={isColumnist}
              withoutNotas={`Este ${isColumnist ? 'columnista' : 'autor'} no tiene artículos publicados actualmente.`}
            />
          )}
        </ScreenContent>
      ) : (
        <AuthorMissing title="Error de navegación" message="No se proporcionó el identificador del columnista." />
      )}
    </AuthorFrame>
  )
}
