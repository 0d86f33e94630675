import { useNavigation } from '@react-navigation/native'
import { lazy, Suspense, useState, type Ref } from 'react'
import { Pressable, StyleSheet, Text, useWindowDimensions, View, type ScrollView } from 'react-native'
import { useNavBarStore } from '@/application/layout/useNavBarStore'
import type { HomeCollectionData } from '@/application/portada/useHomeCollectionData'
import { BannerScroll } from '@/presentation/ads/BannerScroll'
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
import { insist } from '@/shared/utils/insist'
import { useDrawnRows } from './useDrawnRows'

// With the player that it opens. Code that the connection has lost once would otherwise be missing for good.
const VideoList = lazy(() => insist(() => import('@/presentation/video/VideoList')))

interface PortadaListProps {
  ref: Ref<ScrollView>
  portada: HomeCollectionData
  /** The reader is not in an article above. */
  isActive: boolean
  /** Another one begins each time the page goes to its top. */
  visit: string
}

/** The blocks of the front page, from the opening down. */
export function PortadaList({ ref, portada, isActive, visit }: PortadaListProps) {
  const navigation = useNavigation()
  const { width } = useWindowDimensions()
  const title = createTitleStyles(width).sectionTitle
  const { caruselNotas, listNotas, caruselNotas2, caruselKestramo, voices, carouselCarton } = portada
  const { minutoXMinutoNotas, loadingStatus } = portada
  const isMenuMissing = useNavBarStore(({ error, navItems }) => error !== null && !navItems.length)
  const [isNearEnd, setIsNearEnd] = useState(false)
  const retry = () => {
    void portada.refreshCollections()
    void useNavBarStore.getState().refreshNavBarData()
  }
  const authors = portada.authors.slice(VOICES)

  const rows = useDrawnRows([
    { key: 'apertura', content: <CarouselCircular data={portada.carouselPrincipal} showDots={false} /> },
    { key: 'anuncio-1', content: <PortadaBox location="home" position={1} seccion="home" /> },
    {
      key: 'principales',
      content: caruselNotas.length > 0 && <NotesCarouselList data={caruselNotas} infinite header="Principales" />,
    },
    {
      key: 'voces',
      isAwaited: loadingStatus.voices,
      content: voices.length > 0 && (
        <>
          <Text {...heading(2)} style={title}>
            Las voces de hoy
          </Text>
          <VoicesOpinionList data={voices} />
        </>
      ),
    },
    {
      key: 'plumas',
      content: authors.length > 0 && <OpinionAuthorsList data={authors} header="Nuestras plumas" />,
    },
    { key: 'anuncio-2', content: <PortadaBox location="home" position={2} seccion="home" /> },
    {
      key: 'kestramo',
      isAwaited: loadingStatus.kestramo,
      content: caruselKestramo.length > 0 && (
        <KestramoSection data={caruselKestramo} onLinkPress={() => handleNavigate('Kestramo', navigation)} />
      ),
    },
    { key: 'lista', content: listNotas.length > 0 && <NotesList notes={listNotas} /> },
    {
      key: 'videos',
      content: (
        <Suspense>
          <VideoList header="Videos que no te puedes perder" />
        </Suspense>
      ),
    },
    {
      key: 'cartones',
      isAwaited: loadingStatus.carton,
      content: carouselCarton.length > 0 && (
        <View style={styles.cartones}>
          <Text {...heading(2)} style={createCardLargeCartonesDynamicStyles({ width }).sectionTitle}>
            La actualidad en Cartones
          </Text>
          <CarouselCircularCartones data={carouselCarton} />
        </View>
      ),
    },
    {
      key: 'secciones',
      isAwaited: loadingStatus.sections,
      content: caruselNotas2.length > 0 && (
        <NotesCarouselList
          data={caruselNotas2}
          infinite
          showDots={false}
          header="Deportes, Espectáculos y Tendencias"
        />
      ),
    },
    { key: 'minuto', content: minutoXMinutoNotas.length > 0 && <MinutoFeed data={minutoXMinutoNotas} /> },
    { key: 'experiencias', content: <ExperienceComponent isMoving={isNearEnd && isActive} /> },
    { key: 'redes', content: <ContextBottomSlot showLogo style={styles.footer} /> },
  ])

  return (
    <BannerScroll
      ref={ref}
      visit={visit}
      style={styles.list}
      scrollEventThrottle={200}
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) =>
        setIsNearEnd(contentOffset.y + 3 * layoutMeasurement.height > contentSize.height)
      }
      refreshControl={<PullToRefresh onRefresh={portada.refreshCollections} title="Actualizando noticias..." />}
    >
      {isMenuMissing && (
        <Pressable role="button" onPress={retry} style={styles.menuMissing}>
          <Text style={styles.menuMissingText}>Actualizando contenido... Toca para reintentar</Text>
        </Pressable>
      )}
      {rows.map(({ key, content, ref: view }) => (
        <View key={key} ref={view} collapsable={false}>
          <BlockBoundary name={key}>{content}</BlockBoundary>
        </View>
      ))}
    </BannerScroll>
  )
}

/** How many opinion pieces are shown whole; the others' authors follow as faces. */
const VOICES = 3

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
