import { useHomeCollectionData } from '@/application/portada/useHomeCollectionData'
import { useScreenFrame } from '@/application/layout/screenFrame'
import type { RootRouteParams } from '@/domain/entities/routes'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { COLLECTIONS_HOME_ID } from '@/shared/config/collections'
import { AuthorFrame, AuthorMissing, AuthorPage } from './AuthorPage'

type Params = RootRouteParams['RedactorScreen']

/** The page of a staff writer, who is handed over with their notes. */
export default function RedactorScreen({ route }: { route: { params?: Params } }) {
  const { autorData, authorName = '', authorAvatar = '', notas } = route.params ?? {}
  const name = autorData?.nombre || authorName
  useScreenFrame({ title: name || undefined })
  return (
    <AuthorFrame isColumnist={false}>
      {autorData ? (
        <AuthorPage
          name={name}
          avatar={autorData.imagen || authorAvatar}
          notas={notas ?? autorData.notas ?? []}
          isColumnist={false}
          withoutNotas="Este autor no tiene artículos publicados actualmente."
        />
      ) : (
        <FromPortada name={name} avatar={authorAvatar} />
      )}
    </AuthorFrame>
  )
}

/** A link names a writer without bringing them along: then the front page's notes are there to read. */
function FromPortada({ name, avatar }: { name: string; avatar: string }) {
  const { listNotas, loading, error, refreshCollections } = useHomeCollectionData(COLLECTIONS_HOME_ID, {
    enableListNotas: true,
  })
  return (
    <ScreenContent
      loading={loading}
      error={error}
      onRetry={refreshCollections}
      staleBanner={false}
      empty={
        <AuthorMissing title="Información no disponible" message="No se pudo cargar la información de este autor." />
      }
    >
      {(name !== '' || listNotas.length > 0) && (
        <AuthorPage name={name} avatar={avatar} notas={listNotas} isColumnist={false} />
      )}
    </ScreenContent>
  )
}
