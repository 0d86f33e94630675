import { useNavigation } from '@react-navigation/native'
import { lazy, startTransition, Suspense, useEffect, useState, type Ref } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import type { HomeCollectionData } from '@/application/portada/useHomeCollectionData'
import { PortadaBox } from '@/presentation/ads/PortadaBox'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { OpinionAuthorsList } from '@/presentation/autores/OpinionAuthorsList'
import { VoicesOpinionList } from '@/presentation/autores/VoicesOpinionList'
import { createCardLargeCartonesDynamicStyles } from '@/presentation/portada/cartones/cartonesStyles'
import { BlockBoundary } from '@/presentation/components/BlockBoundary'
import { CarouselCircular } from '@/presentation/components/carousels/CarouselCircular'
import { CarouselCircularCartones } from '@/presentation/portada/cartones/CarouselCircularCartones'
import { NotesCarouselList } from '@/presentation/components/carousels/NotesCarouselList'
import { ExperienceComponent } from '@/presentation/portada/eventos/ExperienceComponent'
import { heading } from '@/presentation/components/heading'
import { KestramoSection } from './KestramoSection'
import { MinutoFeed } from '@/presentation/components/MinutoFeed'
import { NotesList } from '@/presentation/components/NotesList'
import { PullToRefresh } from '@/presentation/components/PullToRefresh'
import { ContextBottomSlot } from '@/presentation/layout/ContextBottomSlot'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { createTitleStyles } from '@/presentation/theme/titleStyles'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'

// With the player that it opens.
const VideoList = lazy(() => import('@/presentation/video/VideoList'))

interface PortadaListProps {
  ref: Ref<ScrollView>
  portada: HomeCollectionData
  /** The strip of sections above the page could not be read. */
  isMenuMissing: boolean
  /** The reader is not in an article above. */
  isActive: boolean
  onRetry: () => void
}

/** The blocks of the front page, from the opening down. */
export function PortadaList({ ref, portada, isMenuMissing, isActive, onRetry }: PortadaListProps) {
  const navigation = useNavigation()
  const { width } = useWindowDimensions()
  const title = createTitleStyles(width).sectionTitle
  const { caruselNotas, listNotas, caruselNotas2, caruselKestramo, voices, carouselCarton } = portada
  const [isNearEnd, setIsNearEnd] = useState(false)
  const authors = portada.authors.slice(VOICES)

  const rows = [
    <CarouselCircular key="apertura" data={portada.carouselPrincipal} showDots={false} />,
    <PortadaBox key="anuncio-1" location="home" position={1} seccion="home" />,
    <NotesCarouselList key="principales" data={caruselNotas} infinite header="Principales" />,
    voices.length > 0 && (
      <View key="voces">
        <Text {...heading(2)} style={title}>
          Las voces de hoy
        </Text>
        <VoicesOpinionList data={voices} />
      </View>
    ),
    authors.length > 0 && <OpinionAuthorsList key="plumas" data={authors} header="Nuestras plumas" />,
    <PortadaBox key="anuncio-2" location="home" position={2} seccion="home" />,
    <KestramoSection
      key="kestramo"
      data={caruselKestramo}
      onLinkPress={() => handleNavigate('Kestramo', navigation)}
    />,
    listNotas.length > 0 && <NotesList key="lista" notes={listNotas} />,
    <Suspense key="videos">
      <VideoList header="Videos que no te puedes perder" />
    </Suspense>,
    carouselCarton.length > 0 && (
      <View key="cartones" style={styles.cartones}>
        <Text {...heading(2)} style={createCardLargeCartonesDynamicStyles({ width }).sectionTitle}>
          La actualidad en Cartones
        </Text>
        <CarouselCircularCartones data={carouselCarton} />
      </View>
    ),
    <NotesCarouselList
      key="secciones"
      data={caruselNotas2}
      infinite
      showDots={false}
      header="Deportes, Espectáculos y Tendencias"
    />,
    <MinutoFeed key="minuto" data={portada.minutoXMinutoNotas} />,
    <ExperienceComponent key="experiencias" isMoving={isNearEnd && isActive} />,
    <ContextBottomSlot key="redes" showLogo style={styles.footer} />,
  ].filter((row) => row !== false)
  const drawn = useDrawnRows(rows.length, portada.allDataLoaded)

  return (
    <ScrollView
      ref={ref}
      style={styles.list}
      scrollEventThrottle={200}
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) =>
        setIsNearEnd(contentOffset.y + 3 * layoutMeasurement.height > contentSize.height)
      }
      refreshControl={<PullToRefresh onRefresh={portada.refreshCollections} title="Actualizando noticias..." />}
    >
      {isMenuMissing && (
        <Pressable role="button" onPress={onRetry} style={styles.menuMissing}>
          <Text style={styles.menuMissingText}>Actualizando contenido... Toca para reintentar</Text>
        </Pressable>
      )}
      {rows.slice(0, drawn).map((row) => (
        <BlockBoundary key={row.key} name={String(row.key)}>
          {row}
        </BlockBoundary>
      ))}
    </ScrollView>
  )
}

/** How many opinion pieces are shown whole; the others' authors follow as faces. */
const VOICES = 3

/** The opening, an ad and "Principales": the notes that arrive first. */
const FIRST_ROWS = 3

/**
 * The opening fills the first screen. The rest comes row by row in idle moments, before the reader gets there, and only
 * once every list has answered: a row that came later would push away what they are reading.
 */
function useDrawnRows(total: number, hasAnswers: boolean) {
  const [drawn, setDrawn] = useState(1)
  const possible = hasAnswers ? total : Math.min(total, FIRST_ROWS)
  useEffect(() => {
    if (drawn >= possible) return
    const task = scheduleIdleTask(() => startTransition(() => setDrawn(drawn + 1)), { timeout: 1000 })
    return () => task.cancel()
  }, [drawn, possible])
  return drawn
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.white },
  menuMissing: {
    padding: SPACING.sm,
    backgroundColor: colors.warningBg,
    borderBottomWidth: BORDER_WIDTH.thin,
    borderBottomColor: colors.warningBorder,
  },
  menuMissingText: {
    color: colors.warningText,
    fontFamily: FONT_FAMILY.medium,
    fontSize: FONT_SIZE.captionLg,
    textAlign: 'center',
  },
  cartones: { marginTop: SPACING.xxxl, paddingBottom: SPACING.xxl, backgroundColor: colors.azulOscuro },
  footer: { marginBottom: SPACING.smMd },
})
