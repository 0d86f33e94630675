import { useEffect, useRef, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useGA4Events } from '@/application/analytics/useGA4Events'
import { startVisit } from '@/application/hemeroteca/readerVisit'
import hemerotecaService from '@/infrastructure/services/hemeroteca/HemerotecaService'
import { FlipbookReader } from '@/presentation/impreso/flipbook/FlipbookReader'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  LINE_HEIGHT,
  RADIUS,
  SPACING,
  TIMING,
} from '@/presentation/theme/layoutTokens'
import { HEMEROTECA_NO_RECORDS_MESSAGE } from '@/shared/config/hemeroteca'
import { log } from '@/shared/lib/log'

const MESSAGES = {
  loading: 'Cargando hemeroteca...',
  empty: HEMEROTECA_NO_RECORDS_MESSAGE,
  loadError: 'No pudimos cargar la hemeroteca. Intenta de nuevo más tarde.',
}

interface HemerotecaFlipbookViewProps {
  visible: boolean
  /** "YYYY-MM-DD"; another date is another edition, and wants a view of its own. */
  dateIso: string
}

/** The scanned pages of one date, each fetched when it is read. */
export function HemerotecaFlipbookView({ visible, dateIso }: HemerotecaFlipbookViewProps) {
  const { logHemerotecaEditionResult, logHemerotecaReaderEngagement } = useGA4Events()
  const [visit] = useState(startVisit)
  const isOpen = useRef(true)

  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
      const summary = visit.summary()
      if (summary) logHemerotecaReaderEngagement(summary)
      hemerotecaService.clearSignedPageSession(dateIso)
    }
  }, [dateIso, visit, logHemerotecaReaderEngagement])

  const loadPages = () => {
    const [publication_year, publication_month] = dateIso.split('-').map(Number)
    const published = { publication_year, publication_month }
    return hemerotecaService.getSignedPageData(dateIso).then(
      (pages) => {
        // An edition that was closed while it loaded says nothing about the archive.
        if (!isOpen.current) return []
        if (pages.length) visit.see(0, pages.length)
        const status = pages.length ? 'success' : 'empty'
        logHemerotecaEditionResult({ status, ...published, page_count: pages.length })
        return pages
      },
      (error: unknown) => {
        const error_type = getErrorType(error)
        if (isOpen.current) logHemerotecaEditionResult({ status: 'error', ...published, error_type })
        throw error
      },
    )
  }

  return (
    <FlipbookReader
      visible={visible}
      sourceKey={`hemeroteca-${dateIso}`}
      loadPages={loadPages}
      refreshPage={(page) => hemerotecaService.refreshSignedPageImage(dateIso, page.id)}
      retainHydratedPages={false}
      messages={MESSAGES}
      nativeFlipbookProps={{
        autoHideDelay: TIMING.autoHideDelayMs,
        zoomViewportMode: 'viewport',
        preloadPages: 0,
        imageCachePolicy: 'none',
        onPageChange: (index, totalPages) => {
          visit.see(index, totalPages)
          log.debug('[HemerotecaFlipbookView] página cambiada', { page: index + 1, totalPages })
        },
        onThumbnailPress: visit.pickThumbnail,
        onZoomChange: visit.zoom,
        onError: (error, index) => log.error('[HemerotecaFlipbookView] Error en imagen', error, index),
      }}
      progressOverlay={<OnlineNotice />}
      onReset={() => hemerotecaService.clearSignedPageSession(dateIso)}
      onLoadError={(error) => log.error('[HemerotecaFlipbookView] Error cargando páginas', error)}
      testID="hemeroteca-flipbook"
    />
  )
}

const getErrorType = (error: unknown) => (error instanceof Error && error.name.trim()) || 'load_error'

/** Long enough to be read, before it would stand in the way of the page. */
const NOTICE_MS = 6000
/** Above the thumbnails and their button. */
const NOTICE_BOTTOM = 204

function OnlineNotice() {
  const { bottom } = useSafeAreaInsets()
  const [isOver, setIsOver] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), NOTICE_MS)
    return () => clearTimeout(timer)
  }, [])

  if (isOver) return null
  return (
    <View pointerEvents="none" style={[hemerotecaFlipbookStyles.place, { bottom: bottom + NOTICE_BOTTOM }]}>
      <Text style={hemerotecaFlipbookStyles.notice}>Imágenes en línea. No estarán disponibles sin conexión.</Text>
    </View>
  )
}

const hemerotecaFlipbookStyles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  notice: {
    maxWidth: '88%',
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.overlayWhite20,
    borderRadius: RADIUS.lg,
    overflow: 'hidden',
    backgroundColor: colors.overlayDark70,
    color: colors.white,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.caption,
    lineHeight: LINE_HEIGHT.caption,
    textAlign: 'center',
  },
})
