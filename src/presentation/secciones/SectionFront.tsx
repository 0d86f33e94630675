import { FlashList, type FlashListRef } from '@shopify/flash-list'
import type { Ref } from 'react'
import type { CarouselItem } from '@/domain/entities/carouselItem'
import type { NotaSummary } from '@/domain/entities/nota'
import { useSafeRefreshingState } from '@/application/hooks/useSafeRefreshingState'
import type { useSectionView } from '@/application/hooks/useSectionView'
import { CarouselCircular } from '@/presentation/components/carousels/CarouselCircular'
import { NotesCarouselList } from '@/presentation/components/carousels/NotesCarouselList'
import { NotesList } from '@/presentation/components/NotesList'
import { PullToRefresh } from '@/presentation/components/PullToRefresh'
import { ContextBottomSlot } from '@/presentation/layout/ContextBottomSlot'
import { log } from '@/shared/lib/log'

export type SectionRow =
  | { type: 'carousel'; slides: CarouselItem[] }
  | { type: 'notes_carousel' | 'notes_list' | 'notes_carousel_2'; notas: NotaSummary[] }
  | { type: 'footer' }

type SectionView = ReturnType<typeof useSectionView>

function buildRows({ carouselPrincipal, caruselNotas, listNotas, caruselNotas2 }: SectionView): SectionRow[] {
  const block = (type: 'notes_carousel' | 'notes_list' | 'notes_carousel_2', notas: NotaSummary[]): SectionRow[] =>
    notas.length ? [{ type, notas }] : []
  return [
    { type: 'carousel', slides: carouselPrincipal },
    ...block('notes_carousel', caruselNotas),
    ...block('notes_list', listNotas),
    ...block('notes_carousel_2', caruselNotas2),
    { type: 'footer' },
  ]
}

interface SectionFrontProps {
  ref: Ref<FlashListRef<SectionRow>>
  section: string
  view: SectionView
}

/** The blocks of a section, one below the other. */
export function SectionFront({ ref, view }: SectionFrontProps) {
  const [refreshing, setRefreshing] = useSafeRefreshingState()
  const refresh = async () => {
    setRefreshing(true)
    try {
      await view.refreshSection()
    } catch (failure) {
      log.error('[SectionScreen] Error during refresh', failure)
    }
    setRefreshing(false)
  }

  return (
    <FlashList
      ref={ref}
      data={buildRows(view)}
      keyExtractor={(row) => row.type}
      getItemType={(row) => row.type}
      renderItem={({ item }) => <Row row={item} />}
      drawDistance={250}
      maxItemsInRecyclePool={10}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      refreshControl={
        <PullToRefresh refreshing={refreshing} onRefresh={() => void refresh()} title="Actualizando noticias..." />
      }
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
    case 'footer':
      return <ContextBottomSlot showLogo style={{ marginBottom: 15 }} />
  }
}
