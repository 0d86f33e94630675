import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useRef } from 'react'
import { View } from 'react-native'
import { openUrl } from '@/platform/openUrl'
import { useModalManager } from '@/application/overlays/ModalManagerProvider'
import { useExperienceModal } from '@/application/overlays/WebViewModalProvider'
import { useContentAccessibility } from '@/application/nota/useContentAccessibility'
import { handleHtmlLinkNavigation, processUrlForNavigation } from '@/presentation/navigation/specialNavigationHandlers'
import { Html, type TagStyles } from '@/presentation/components/html/Html'
import { useLook } from '@/presentation/theme/look'
import { featureFlags } from '@/shared/config/featureFlags'
import { isWebsiteHost } from '@/shared/config/website'
import { log } from '@/shared/lib/log'
import { useAnchors } from '../ArticuloScroll'
import { embedFor } from './embedFor'
import { createHtmlStyles, SIDE_INSET } from './htmlStyles'
import { prepareHtml } from './prepareHtml'

interface HtmlFormatProps {
  html?: string
  /** Points across. */
  contentWidth: number
  /** Another look than that of the place. */
  variant?: string
  /** Each replaces the whole style of its tag, as it stands. */
  customStyles?: TagStyles
  articleTitle?: string
  contentType?: 'article' | 'opinion'
  fontSizeMultiplier?: number
  /** What stands around has side spacing of its own. */
  flush?: boolean
}

type Voice = Pick<ReturnType<typeof useContentAccessibility>, 'shouldAnnounce' | 'announceLoadingState'>

const TAP_GUARD_MS = 500
const LOADED_AFTER_MS = 500

/** One piece of an article's text, with its links, pictures, players and posts. */
export function HtmlFormat({
  html,
  contentWidth,
  variant,
  customStyles,
  articleTitle,
  contentType = 'article',
  fontSizeMultiplier = 1,
  flush = false,
}: HtmlFormatProps) {
  const voice = useContentAccessibility({ isOpinion: contentType === 'opinion' })
  const look = useLook(variant)
  const followLink = useArticleLinks(look.variant, voice)
  useLoadedAnnouncement(html ? articleTitle : undefined, voice)
  if (!html) return null

  const inset = flush ? 0 : contentWidth * SIDE_INSET
  const { body, ...tags } = createHtmlStyles(look, fontSizeMultiplier)
  const tagStyles = { ...tags, body: { ...body, paddingLeft: inset, paddingRight: inset }, ...customStyles }
  const about = articleTitle ? `: ${articleTitle}` : ''
  return (
    <View
      {...(featureFlags.ENABLE_A11Y_ACTIONS && {
        accessibilityLabel: `Contenido del artículo${about}`,
        accessibilityHint: 'Contenido principal del artículo, navega por elementos para leer',
      })}
    >
      <Html
        html={prepareHtml(html)}
        contentWidth={contentWidth}
        tagStyles={tagStyles}
        onLinkPress={followLink}
        renderElement={embedFor}
        linkHint="Doble toque para seguir el enlace"
        labelLink={(href, words) => (isElsewhere(href) ? `${words}, enlace externo` : undefined)}
        imageLabel={`Imagen del artículo${about}`}
      />
    </View>
  )
}

function isElsewhere(href: string) {
  const address = processUrlForNavigation(href)
  return /^https?:/i.test(address) && !(URL.canParse(address) && isWebsiteHost(new URL(address).hostname))
}

/** Answers taps on links. A hurried second tap is dropped. */
function useArticleLinks(variant: string, { shouldAnnounce, announceLoadingState }: Voice) {
  const container = useContext(NavigationContainerRefContext)
  const navigation = useContext(NavigationContext) ?? container
  const { openModal } = useExperienceModal()
  const { openPrompt } = useModalManager()
  const { goTo } = useAnchors()
  const lastTapAt = useRef(0)

  return (href: string) => {
    if (href.startsWith('#')) {
      goTo(href.slice(1))
      return
    }
    if (!navigation) {
      openUrl.open(href).catch((error: unknown) => log.warn('[HtmlFormat] No se pudo abrir la URL:', error))
      return
    }
    if (shouldAnnounce) {
      const what = isElsewhere(href) ? 'Abriendo enlace externo' : 'Navegando a artículo relacionado'
      announceLoadingState('loading', what)
    }
    const now = Date.now()
    if (now - lastTapAt.current < TAP_GUARD_MS) {
      log.debug('🚫 [HtmlFormat] Bloqueando clic rápido duplicado en link')
      return
    }
    lastTapAt.current = now
    handleHtmlLinkNavigation(href, navigation, openModal, openPrompt, variant)
  }
}

/** The article whose arrival is about to be announced. */
let arriving: string | undefined

/** Tells a screen reader that the text is there: once, however many pieces it comes in. */
function useLoadedAnnouncement(articleTitle: string | undefined, { shouldAnnounce, announceLoadingState }: Voice) {
  useEffect(() => {
    if (!shouldAnnounce || !articleTitle || arriving === articleTitle) return
    arriving = articleTitle
    const timer = setTimeout(() => {
      arriving = undefined
      announceLoadingState('loaded', `contenido del artículo: ${articleTitle}`)
    }, LOADED_AFTER_MS)
    return () => {
      arriving = undefined
      clearTimeout(timer)
    }
  }, [shouldAnnounce, articleTitle, announceLoadingState])
}
