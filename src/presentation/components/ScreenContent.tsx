import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { useIsOnline, useReconnect } from '@/application/network/connection'
import LoadingScreen from '@/presentation/atoms/LoadingScreen'
import NetworkErrorScreen from '@/presentation/atoms/NetworkErrorScreen'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { useLook } from '@/presentation/theme/look'
import { isNetworkError, wasAnswered } from '@/shared/utils/networkErrors'
import { StaleDataBanner } from './StaleDataBanner'

interface ScreenContentProps {
  /** The content's first load is under way. */
  loading: boolean
  /** Why the last load failed, as an error or its message; null when it did not. */
  error: unknown
  /** Loads again, and ends when that is done. */
  onRetry: () => unknown
  /** What is missing then, for the reader: "No se pudieron cargar las noticias." */
  failure?: string
  /** What a failure is called when the connection is not to blame. */
  errorTitle?: string
  /** Stands where there is no content although nothing failed. */
  empty?: ReactNode
  /** Says so above content from before when it could not be refreshed. */
  staleBanner?: boolean
  timeoutSeconds?: number
  /** The way on when loading takes too long; to the front page if not told otherwise. */
  onGoHome?: () => void
  /** What there is to read: null or false while there is nothing. */
  children?: ReactNode
}

const OFFLINE = 'Network request failed'
const NOT_REFRESHED = 'No fue posible actualizar el contenido. Estás viendo la última versión guardada.'

/**
 * The state of a screen whose content comes from a service. Content that is there stays, whatever becomes of its
 * refresh. What is missing is asked for again at each visit and when the connection is back, and a failure offers to try.
 */
export function ScreenContent({
  loading,
  error,
  onRetry,
  failure = 'No fue posible obtener el contenido.',
  errorTitle = 'Error al cargar contenido',
  empty = null,
  staleBanner = true,
  timeoutSeconds = 15,
  onGoHome,
  children,
}: ScreenContentProps) {
  const navigation = useNavigation()
  const look = useLook()
  const isOnline = useIsOnline()
  // The failure that is being tried again is shown until the answer is there.
  const [retried, setRetried] = useState<{ error: unknown; hadContent: boolean } | null>(null)
  const hasContent = Boolean(children)
  // Without a connection a request may wait instead of failing.
  const problem = retried ? retried.error : loading ? null : error || (isOnline ? null : OFFLINE)
  const isConnection = (!isOnline || isNetworkError(problem)) && !wasAnswered(problem)

  const retry = async () => {
    setRetried({ error: problem, hadContent: hasContent })
    await Promise.allSettled([onRetry()])
    setRetried(null)
  }
  const loadMissing = () => {
    if (hasContent || loading || retried) return
    if (problem) void retry()
    else void onRetry()
  }
  useReconnect(loadMissing)
  const visit = useEffectEvent(() => {
    if (isOnline) loadMissing()
  })
  useEffect(() => navigation.addListener('focus' as never, () => visit()), [navigation])

  if (hasContent) {
    return (
      <>
        {staleBanner && (
          <StaleDataBanner
            visible={Boolean(error || retried?.hadContent)}
            message={isConnection ? undefined : NOT_REFRESHED}
            onRetry={() => void retry()}
            isRetrying={retried !== null}
          />
        )}
        {children}
      </>
    )
  }
  if (problem) {
    const advice = isConnection
      ? 'Verifica tu conexión a internet e intenta de nuevo.'
      : 'Intenta de nuevo en unos minutos.'
    return (
      <NetworkErrorScreen
        title={isConnection ? 'Sin conexión a internet' : errorTitle}
        subtitle={`${failure} ${advice}`}
        showGuidance={isConnection}
        onRetry={() => void retry()}
        isRetrying={retried !== null}
      />
    )
  }
  if (loading) {
    return (
      <LoadingScreen
        backgroundColor={look.isDark ? look.ground : undefined}
        timeoutSeconds={timeoutSeconds}
        onGoHome={onGoHome ?? (() => handleNavigate('Home', navigation))}
      />
    )
  }
  return empty
}
