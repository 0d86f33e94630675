import { useFonts } from 'expo-font'
import { createContext, useContext, useEffect, useLayoutEffect, useState, type PropsWithChildren } from 'react'
import { clearContentListQueryCache } from '@/application/contenido/contentLists'
import { queryClient } from '@/application/contenido/queryClient'
import { useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { navigationService } from '@/infrastructure/services/navigation/NavigationService'
import { log } from '@/shared/lib/log'
import LoadingScreen from '../atoms/LoadingScreen'
import { AppFonts } from './fonts'

const TIMEOUT_MS = 3000
const LOG_PREFIX = '[SPLASH-DIAG] [FontLoader]'

const FACES = {
  [AppFonts.DuplicateSansRegular]: require('../../../assets/fonts/DuplicateSans/RedudavarAzov-Adazidi.ttf'),
  [AppFonts.DuplicateSansMedium]: require('../../../assets/fonts/DuplicateSans/VorazazerUver-Izuvuz.ttf'),
  [AppFonts.DuplicateSansBold]: require('../../../assets/fonts/DuplicateSans/DuplicateSans-Bold.ttf'),
  [AppFonts.IonicBold]: require('../../../assets/fonts/Ionic/Ionic-Bold.ttf'),
}

const FontContext = createContext({ fontsLoaded: false })

export const useFontContext = () => useContext(FontContext)

export const useAppFonts = () => {
  const { fontsLoaded } = useFontContext()
  return { fontsLoaded }
}

function goHome() {
  try {
    void clearContentListQueryCache(queryClient)
    if (!navigationService.isNavigationReady()) {
      log.warn('⚠️ [FONTPROVIDER] NavigationService no está listo')
    } else if (!navigationService.reset('Home')) {
      log.warn('❌ [FONTPROVIDER] Falló la navegación al Home')
    }
  } catch (error) {
    log.error('❌ [FONTPROVIDER] Error en navegación:', error)
  }
}

/** Holds the app back until its faces are there, for three seconds at most: text must not change under the reader. */
export function FontProvider({
  children,
  showLoadingScreen = true,
}: PropsWithChildren<{ showLoadingScreen?: boolean }>) {
  const [startedAt] = useState(Date.now)
  const [fontsLoaded] = useFonts(FACES)
  const [mounted, setMounted] = useState(false)
  const [timedOut, setTimedOut] = useState(false)
  // Otherwise the first screen would move for every reader who chose another text size.
  const isSizeKnown = useFontSizeStore((state) => state.isLoaded)
  const isReady = fontsLoaded && isSizeKnown

  useEffect(() => {
    log.info(`${LOG_PREFIX} mounted`, { elapsedMs: Date.now() - startedAt })
    // The first drawing is the loading screen's, also when the faces are ready: it is light, and there at once.
    // eslint-disable-next-line react-hooks/set-state-in-effect
    setMounted(true)
  }, [startedAt])

  // Armed before the loading screen's own limit, whose message would otherwise flash up as the app appears.
  useLayoutEffect(() => {
    if (isReady) {
      log.info(`${LOG_PREFIX} ✅ fuentes cargadas en`, Date.now() - startedAt, 'ms')
      return
    }
    log.info(`${LOG_PREFIX} fuentes NO cargadas, iniciando timer de timeout:`, TIMEOUT_MS, 'ms')
    const timer = setTimeout(() => {
      log.warn(`${LOG_PREFIX} ⚠️ TIMEOUT de fuentes — usando system fonts después de`, TIMEOUT_MS, 'ms')
      setTimedOut(true)
    }, TIMEOUT_MS)
    return () => clearTimeout(timer)
  }, [isReady, startedAt])

  if (mounted && (isReady || timedOut)) return <FontContext value={{ fontsLoaded }}>{children}</FontContext>
  return showLoadingScreen ? <LoadingScreen timeoutSeconds={TIMEOUT_MS / 1000} onGoHome={goHome} /> : null
}
