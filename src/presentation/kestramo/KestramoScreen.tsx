import { FlashList } from '@shopify/flash-list'
import { useMemo, type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { useHomeCollectionData } from '@/application/portada/useHomeCollectionData'
import { useKestramoData } from '@/application/kestramo/useKestramoData'
import { useSectionAudioFetch } from '@/application/audio/useSectionAudioFetch'
import { BlockBoundary } from '@/presentation/components/BlockBoundary'
import { CarouselCircular } from '@/presentation/components/carousels/CarouselCircular'
import { NotesCarouselList } from '@/presentation/components/carousels/NotesCarouselList'
import { NotesList } from '@/presentation/components/NotesList'
import { PullToRefresh } from '@/presentation/components/PullToRefresh'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { useDrawDistance } from '@/presentation/components/useDrawDistance'
import { ContextBottomSlot } from '@/presentation/layout/ContextBottomSlot'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { colors } from '@/presentation/theme/colors'
import { SPACING } from '@/presentation/theme/layoutTokens'
import { COLLECTIONS_HOME_ID } from '@/shared/config/collections'

/** The front of the premium section. */
export default function KestramoScreen() {
  const { hasCachedData, loading, error, refreshCollections, ...blocks } = useKestramoData({
    enableCarousel: true,
    enableListNotas: true,
  })
  const page = (
    <ScreenErrorBoundary screenName="KestramoScreen">
      <KestramoPage {...blocks} isLoading={loading} onRefresh={refreshCollections} />
    </ScreenErrorBoundary>
  )

  return (
    <View style={styles.screen}>
      <ScreenContent
        loading={loading}
        error={error}
        onRetry={refreshCollections}
        failure="No se pudo cargar el contenido de Kestramo."
        empty={page}
      >
        {hasCachedData && page}
      </ScreenContent>
      {hasCachedData && <FrontPageAhead />}
    </View>
  )
}

type KestramoBlocks = Pick<
  ReturnType<typeof useKestramoData>,
  'carouselPrincipal' | 'caruselNotas' | 'listNotas' | 'caruselNotas2' | 'listNotas2'
>

interface Row {
  kind: string
  block: ReactElement
}

function KestramoPage({
  carouselPrincipal,
  caruselNotas,
  listNotas,
  caruselNotas2,
  listNotas2,
  isLoading,
  onRefresh,
}: KestramoBlocks & { isLoading: boolean; onRefresh: () => Promise<void> }) {
  const audible = useMemo(
    () => [...caruselNotas, ...listNotas, ...caruselNotas2, ...listNotas2],
    [caruselNotas, listNotas, caruselNotas2, listNotas2],
  )
  useSectionAudioFetch('kestramo', audible, isLoading)

  const rows: Row[] = [
    {
      kind: 'carousel',
      notas: carouselPrincipal,
      block: <CarouselCircular data={carouselPrincipal} showDots={false} />,
    },
    {
      kind: 'notes_carousel_1',
      notas: caruselNotas,
      block: <NotesCarouselList data={caruselNotas} infinite header="El Trev Explica" />,
    },
    { kind: 'notes_list_1', notas: listNotas, block: <NotesList notes={listNotas} /> },
    {
      kind: 'notes_carousel_2',
      notas: caruselNotas2,
      block: <NotesCarouselList data={caruselNotas2} infinite header="Contenido Evergreen" />,
    },
    { kind: 'notes_list_2', notas: listNotas2, block: <NotesList notes={listNotas2} /> },
  ].filter(({ notas }) => notas.length > 0)
  rows.push({ kind: 'footer', block: <ContextBottomSlot style={styles.footer} /> })

  return (
    <FlashList
      data={rows}
      keyExtractor={({ kind }) => kind}
      getItemType={({ kind }) => kind}
      renderItem={({ item }) => <BlockBoundary name={item.kind}>{item.block}</BlockBoundary>}
      drawDistance={useDrawDistance()}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      refreshControl={<PullToRefresh onRefresh={onRefresh} title="Actualizando contenido Kestramo..." />}
    />
  )
}

/** A reader who came here by a link finds the front page ready. */
function FrontPageAhead() {
  useHomeCollectionData(COLLECTIONS_HOME_ID, { enableVoices: true })
  return null
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  content: { backgroundColor: colors.black },
  footer: { marginTop: SPACING.xxl, marginBottom: SPACING.smMd },
})
