import { FlashList } from '@shopify/flash-list'
import { useNavigation } from '@react-navigation/native'
import { useMemo, useState, type ReactElement } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useHomeCollectionData } from '@/application/portada/useHomeCollectionData'
import { useKestramoData } from '@/application/kestramo/useKestramoData'
import { useScreenFrame } from '@/application/layout/screenFrame'
import { useSectionAudioFetch } from '@/application/audio/useSectionAudioFetch'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import LoadingScreen from '@/presentation/atoms/LoadingScreen'
import NetworkErrorScreen from '@/presentation/atoms/NetworkErrorScreen'
import { CarouselCircular } from '@/presentation/components/carousels/CarouselCircular'
import { NotesCarouselList } from '@/presentation/components/carousels/NotesCarouselList'
import { NotesList } from '@/presentation/components/NotesList'
import { PullToRefresh } from '@/presentation/components/PullToRefresh'
import { StaleDataBanner } from '@/presentation/components/StaleDataBanner'
import { useDrawDistance } from '@/presentation/components/useDrawDistance'
import { ContextBottomSlot } from '@/presentation/layout/ContextBottomSlot'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { colors } from '@/presentation/theme/colors'
import { SPACING } from '@/presentation/theme/layoutTokens'
import { COLLECTIONS_HOME_ID } from '@/shared/config/collections'
import { isNetworkError } from '@/shared/utils/networkErrors'

const AUDIO_PATH = '/kestramo'

/** The front of the premium section. */
export default function KestramoScreen() {
  const navigation = useNavigation()
  const { hasCachedData, loading, error, refreshCollections, ...blocks } = useKestramoData()
  const [isRetrying, setIsRetrying] = useState(false)
  useScreenFrame({ audioQueue: AUDIO_PATH })

  const retry = async () => {
    setIsRetrying(true)
    await refreshCollections()
    setIsRetrying(false)
  }

  if (!hasCachedData && loading) {
    const goHome = () => handleNavigate('Home', navigation)
    return <LoadingScreen backgroundColor={colors.black} timeoutSeconds={15} onGoHome={goHome} />
  }
  if (hasCachedData || !error) {
    return (
      <ScreenErrorBoundary screenName="KestramoScreen">
        <View style={styles.screen}>
          <StaleDataBanner visible={!!error} onRetry={() => void retry()} isRetrying={isRetrying} />
          <KestramoPage {...blocks} onRefresh={refreshCollections} />
        </View>
        <FrontPageAhead />
      </ScreenErrorBoundary>
    )
  }
  if (isNetworkError(error)) {
    return (
      <NetworkErrorScreen
        subtitle="No se pudo cargar el contenido de Kestramo. Verifica tu conexión a internet e intenta de nuevo."
        onRetry={() => void retry()}
        isRetrying={isRetrying}
      />
    )
  }
  return (
    <View style={[styles.screen, styles.center]}>
      <Text style={styles.error}>Error al cargar contenido</Text>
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
  onRefresh,
}: KestramoBlocks & { onRefresh: () => Promise<void> }) {
  const audible = useMemo(
    () => [...caruselNotas, ...listNotas, ...caruselNotas2, ...listNotas2],
    [caruselNotas, listNotas, caruselNotas2, listNotas2],
  )
  useSectionAudioFetch(AUDIO_PATH, audible)

  const rows: Row[] = [
    {
      kind: 'carousel',
      notas: carouselPrincipal,
      block: <CarouselCircular data={carouselPrincipal} showDots={false} variant="Kestramo" />,
    },
    {
      kind: 'notes_carousel_1',
      notas: caruselNotas,
      block: <NotesCarouselList data={caruselNotas} infinite variant="Kestramo" header="El Trev Explica" />,
    },
    { kind: 'notes_list_1', notas: listNotas, block: <NotesList notes={listNotas} variant="Kestramo" /> },
    {
      kind: 'notes_carousel_2',
      notas: caruselNotas2,
      block: <NotesCarouselList data={caruselNotas2} infinite variant="Kestramo" header="Contenido Evergreen" />,
    },
    { kind: 'notes_list_2', notas: listNotas2, block: <NotesList notes={listNotas2} variant="Kestramo" /> },
  ].filter(({ notas }) => notas.length > 0)
  rows.push({ kind: 'footer', block: <ContextBottomSlot variant="Kestramo" style={styles.footer} /> })

  return (
    <FlashList
      data={rows}
      keyExtractor={({ kind }) => kind}
      getItemType={({ kind }) => kind}
      renderItem={({ item }) => item.block}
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
  center: { alignItems: 'center', justifyContent: 'center' },
  error: { color: colors.danger },
  footer: { marginTop: SPACING.xxl, marginBottom: SPACING.smMd },
})
