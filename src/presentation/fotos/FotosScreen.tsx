import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, type PropsWithChildren, type ReactNode } from 'react'
import { ScrollView, Text, useWindowDimensions, View } from 'react-native'
import { useFotogalerias } from '@/application/fotos/useFotogalerias'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { PortadaBox } from '@/presentation/ads/PortadaBox'
import { heading } from '@/presentation/components/heading'
import { PullToRefresh } from '@/presentation/components/PullToRefresh'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { SvgFotoIcon } from '@/presentation/icons/SvgFotoIcon'
import { ScreenErrorBoundary } from '@/presentation/navigation/ScreenErrorBoundary'
import { FotosList } from './FotosList'
import { createFotosScreenStyles } from './fotosStyles'

/** All photo galleries. */
export default function FotosScreen() {
  const { fotogalerias, loading, error, refreshFotogalerias } = useFotogalerias()
  const { width } = useWindowDimensions()
  const styles = createFotosScreenStyles(width, useFontSizeStore(selectFontSizeMultiplier))

  const withHeader = (content: ReactNode) => (
    <ScreenErrorBoundary screenName="FotosScreen">
      <FotosPage onRefresh={refreshFotogalerias}>
        <View style={styles.header}>
          <SvgFotoIcon width={20} height={20} />
          <Text {...heading(1)} aria-label="Galería de fotos de El Trevandal" style={styles.title}>
            Fotos
          </Text>
        </View>
        {content}
        <PortadaBox location="secciones" seccion="Fotos" />
      </FotosPage>
    </ScreenErrorBoundary>
  )
  return (
    <ScreenContent
      loading={loading}
      error={error}
      onRetry={refreshFotogalerias}
      failure="No se pudieron cargar las fotogalerías."
      staleBanner={false}
      empty={withHeader(
        <View style={styles.message}>
          <Text aria-label="No hay fotogalerías disponibles en este momento" style={styles.messageTitle}>
            📷 No hay fotogalerías disponibles
          </Text>
          <Text style={styles.messageText}>Vuelve más tarde para ver nuevas galerías</Text>
        </View>,
      )}
    >
      {fotogalerias.length > 0 && withHeader(<FotosList notes={fotogalerias} />)}
    </ScreenContent>
  )
}

interface FotosPageProps extends PropsWithChildren {
  onRefresh: () => Promise<void>
}

/** Starts at its top on every visit. */
function FotosPage({ onRefresh, children }: FotosPageProps) {
  const isFocused = useIsFocused()
  const scroller = useRef<ScrollView>(null)
  const { width } = useWindowDimensions()
  const styles = createFotosScreenStyles(width)

  useEffect(() => {
    if (!isFocused) return
    const frame = requestAnimationFrame(() => scroller.current?.scrollTo({ y: 0, animated: true }))
    return () => cancelAnimationFrame(frame)
  }, [isFocused])

  return (
    <ScrollView
      ref={scroller}
      aria-label="Galería de fotos"
      accessibilityHint="Desliza verticalmente para navegar por las fotogalerías"
      style={styles.page}
      contentContainerStyle={styles.content}
      refreshControl={
        <PullToRefresh
          onRefresh={onRefresh}
          title="Actualizando galería..."
          accessibilityLabel="Desliza hacia abajo para actualizar la galería"
        />
      }
    >
      {children}
    </ScrollView>
  )
}
