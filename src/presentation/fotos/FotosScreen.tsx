import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState, type PropsWithChildren } from 'react'
import { ScrollView, Text, useWindowDimensions, View } from 'react-native'
import { useFotogalerias } from '@/application/fotos/useFotogalerias'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import LoadingScreen from '@/presentation/atoms/LoadingScreen'
import NetworkErrorScreen from '@/presentation/atoms/NetworkErrorScreen'
import { heading } from '@/presentation/components/heading'
import { PullToRefresh } from '@/presentation/components/PullToRefresh'
import { SvgFotoIcon } from '@/presentation/icons/SvgFotoIcon'
import { ScreenErrorBoundary } from '@/presentation/navigation/ScreenErrorBoundary'
import { isNetworkError } from '@/shared/utils/networkErrors'
import { FotosList } from './FotosList'
import { createFotosScreenStyles } from './fotosStyles'

/** All photo galleries. */
export default function FotosScreen() {
  const navigation = useNavigation()
  const { fotogalerias, hasArrived, loading, error, refreshFotogalerias } = useFotogalerias()
  const [isRetrying, setIsRetrying] = useState(false)
  const { width } = useWindowDimensions()
  const styles = createFotosScreenStyles(width, useFontSizeStore(selectFontSizeMultiplier))

  const isFocused = useIsFocused()
  const fetchMissing = useEffectEvent(() => {
    if (!hasArrived) void refreshFotogalerias()
  })
  useEffect(() => {
    if (isFocused) fetchMissing()
  }, [isFocused])

  const retry = async () => {
    setIsRetrying(true)
    await refreshFotogalerias()
    setIsRetrying(false)
  }

  if (fotogalerias.length || (!loading && !error)) {
    return (
      <ScreenErrorBoundary screenName="FotosScreen">
        <FotosPage isFocused={isFocused} onRefresh={refreshFotogalerias}>
          <View style={styles.header}>
            <SvgFotoIcon width={20} height={20} />
            <Text {...heading(1)} aria-label="Galería de fotos de El Trevandal" style={styles.title}>
              Fotos
            </Text>
          </View>
          {fotogalerias.length ? (
            <FotosList notes={fotogalerias} />
          ) : (
            <View style={styles.message}>
              <Text aria-label="No hay fotogalerías disponibles en este momento" style={styles.messageTitle}>
                📷 No hay fotogalerías disponibles
              </Text>
              <Text style={styles.messageText}>Vuelve más tarde para ver nuevas galerías</Text>
            </View>
          )}
        </FotosPage>
      </ScreenErrorBoundary>
    )
  }
  if (loading) return <LoadingScreen timeoutSeconds={15} onGoHome={() => handleNavigate('Home', navigation)} />
  if (isNetworkError(error)) {
    return (
      <NetworkErrorScreen
        subtitle="No se pudieron cargar las fotogalerías. Verifica tu conexión a internet e intenta de nuevo."
        onRetry={() => void retry()}
        isRetrying={isRetrying}
      />
    )
  }
  return (
    <View style={styles.message}>
      <Text style={styles.error}>Error: {error}</Text>
      <Text style={styles.messageText}>No se pudieron cargar las fotogalerías</Text>
    </View>
  )
}

interface FotosPageProps extends PropsWithChildren {
  isFocused: boolean
  onRefresh: () => Promise<void>
}

/** Starts at its top on every visit. */
function FotosPage({ isFocused, onRefresh, children }: FotosPageProps) {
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
