import { useFocusEffect } from '@react-navigation/native'
import type { FlashListRef } from '@shopify/flash-list'
import { useCallback, useMemo, useRef } from 'react'
import type { RootRouteParams } from '@/domain/entities/routes'
import { useAdSlotConfig } from '@/application/ads/AdSlotProvider'
import { useSectionAudioFetch } from '@/application/audio/useSectionAudioFetch'
import { useSectionView } from '@/application/secciones/useSectionView'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { SectionFallback } from './SectionFallback'
import { SectionFront, type SectionRow } from './SectionFront'

const SCROLL_DELAY_MS = 50

/** The front of one section, or the results of a search that a link names. */
export default function SectionScreen({ route }: { route: { params: RootRouteParams['Seccion'] } }) {
  const { section, isSearch = false } = route.params
  return isSearch ? <LinkedSearch text={section} /> : <Section section={section} />
}

function LinkedSearch({ text }: { text: string }) {
  useAdSlotConfig({ screen: 'secciones', seccion: text, enabled: true })
  return <SectionFallback section={text} isSearch />
}

/** A name that has no notes is searched for instead. */
function Section({ section }: { section: string }) {
  const view = useSectionView(section)
  const { rawNotas, loading, hasCachedData } = view
  const list = useRef<FlashListRef<SectionRow>>(null)

  useAdSlotConfig({ screen: 'secciones', seccion: section, isAwaited: loading && !hasCachedData })
  useSectionAudioFetch(
    section,
    useMemo(() => rawNotas.filter((nota) => nota.thumbnailUrl && nota.section), [rawNotas]),
    !hasCachedData,
  )
  useFocusEffect(useCallback(() => enterSection(list), []))

  return (
    <ScreenContent
      key={section}
      loading={loading}
      error={view.error}
      onRetry={view.refreshSection}
      failure={`No se pudo cargar el contenido de la sección ${section}.`}
      empty={<SectionFallback section={section} onRefresh={view.refreshSection} />}
    >
      {hasCachedData && (
        <ScreenErrorBoundary screenName="SectionScreen">
          <SectionFront ref={list} section={section} view={view} />
        </ScreenErrorBoundary>
      )}
    </ScreenContent>
  )
}

/** A section opens at its top each time. */
function enterSection(list: React.RefObject<FlashListRef<SectionRow> | null>) {
  const timer = setTimeout(() => list.current?.scrollToOffset({ offset: 0, animated: false }), SCROLL_DELAY_MS)
  return () => clearTimeout(timer)
}
