import { useIsFocused } from '@react-navigation/native'
import { FlashList, type FlashListRef } from '@shopify/flash-list'
import type { Ref } from 'react'
import type { CarouselItem } from '@/domain/entities/carouselItem'
import type { NotaSummary } from '@/domain/entities/nota'
import type { useSectionView } from '@/application/secciones/useSectionView'
import { BannerScroll } from '@/presentation/ads/BannerScroll'
import { PortadaBox } from '@/presentation/ads/PortadaBox'
import { BlockBoundary } from '@/presentation/components/BlockBoundary'
import { CarouselCircular } from '@/presentation/components/carousels/CarouselCircular'
import { NotesCarouselList } from '@/presentation/components/carousels/NotesCarouselList'
import { MinutoFeed } from '@/presentation/components/MinutoFeed'
import { NotesList } from '@/presentation/components/NotesList'
import { PullToRefresh } from '@/presentation/components/PullToRefresh'
import { useDrawDistance } from '@/presentation/components/useDrawDistance'
import { ContextBottomSlot } from '@/presentation/layout/ContextBottomSlot'
import { SPACING } from '@/presentation/theme/layoutTokens'

export type SectionRow =
  | { type: 'carousel'; slides: CarouselItem[] }
  | { type: 'notes_carousel' | 'notes_list' | 'notes_carousel_2'; notas: NotaSummary[] }
  | { type: 'ad_top' | 'ad_bottom'; position: number; section: string }
  | { type: 'minuto_feed'; notas?: NotaSummary[] }
  | { type: 'footer' }

type SectionView = ReturnType<typeof useSectionView>

const buildRows = (section: string, view: SectionView) =>
  (
    [
      { type: 'carousel', slides: view.carouselPrincipal },
      { type: 'ad_top', position: 1, section },
      { type: 'notes_carousel', notas: view.caruselNotas },
      { type: 'notes_list', notas: view.listNotas },
      { type: 'notes_carousel_2', notas: view.caruselNotas2 },
      { type: 'minuto_feed', notas: view.minutoNotas },
      { type: 'ad_bottom', position: 2, section },
      { type: 'footer' },
    ] satisfies SectionRow[]
  ).filter((row) => !('notas' in row) || row.notas?.length !== 0)

interface SectionFrontProps {
  ref: Ref<FlashListRef<SectionRow>>
  section: string
  view: SectionView
}

/** The blocks of a section, one below the other. */
export function SectionFront({ ref, section, view }: SectionFrontProps) {
  // A section opens at its top each time.
  const visit = String(useIsFocused())
  return (
    <FlashList
      ref={ref}
      renderScrollComponent={BannerScroll}
      overrideProps={{ visit }}
      data={buildRows(section, view)}
      keyExtractor={(row) => row.type}
      getItemType={(row) => row.type}
      renderItem={({ item }) => (
        <BlockBoundary name={item.type}>
          <Row row={item} />
        </BlockBoundary>
      )}
      drawDistance={useDrawDistance()}
      maxItemsInRecyclePool={10}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      refreshControl={<PullToRefresh onRefresh={view.refreshSection} title="Actualizando noticias..." />}
    />
  )
}

function Row({ row }: { row: SectionRow }) {
  switch (row.type) {
    case 'carousel':
      return <CarouselCircular data={row.slides} showDots={false} />
    case 'notes_carousel':
      return <NotesCarouselList data={row.notas} infinite header="Principales" />
    case 'notes_list':
      return <NotesList notes={row.notas} header="Más noticias" />
    case 'notes_carousel_2':
      return <NotesCarouselList data={row.notas} infinite header="Otras noticias" showDots={false} />
    case 'minuto_feed':
      return <MinutoFeed data={row.notas} />
    case 'ad_top':
    case 'ad_bottom':
      return <PortadaBox location="secciones" position={row.position} seccion={row.section} />
    case 'footer':
      return <ContextBottomSlot style={{ marginBottom: SPACING.smMd }} />
  }
}
