import { useState, type PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { openUrl } from '@/platform/openUrl'
import { useModalManager } from '@/application/overlays/ModalManagerProvider'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { CLUB_HOST } from '@/shared/config/website'
import { log } from '@/shared/lib/log'
import { siteLookOf } from './siteLook'
import { WebSheet } from './WebSheet'

type GenericWebViewProps = PropsWithChildren<{
  url: string
  /** What a screen reader calls the page. */
  title?: string
  /** Runs once the page is open. */
  onPress?: () => void
  containerStyle?: StyleProp<ViewStyle>
}>

/** Makes its content a link that opens a web page over the app, without the page's trackers and consent questions. */
export default function GenericWebViewComponent({
  url,
  title,
  onPress,
  containerStyle,
  children,
}: GenericWebViewProps) {
  const { openPrompt } = useModalManager()
  const [isShown, setIsShown] = useState(false)

  const askForBrowser = () =>
    openPrompt({
      type: 'navigation.externalLinkConfirm',
      overrides: {
        title: 'Abrir en navegador',
        message:
          'Para una mejor experiencia y cumplir con políticas de privacidad, este contenido se abrirá en tu navegador. ¿Deseas continuar?',
      },
      handlers: {
        confirmNavigation: () =>
          openUrl
            .open(url)
            .catch((error: unknown) => log.warn('[GenericWebViewComponent] No se pudo abrir la URL', error)),
      },
      queueStrategy: 'replace',
    })

  const open = () => {
    const address = url.toLowerCase()
    if (address.includes('club') || (CLUB_HOST && address.includes(CLUB_HOST))) {
      askForBrowser()
      return
    }
    setIsShown(true)
    onPress?.()
  }

  return (
    <>
      <PressableLink href={url} onPress={open} style={({ pressed }) => [containerStyle, pressed && { opacity: 0.7 }]}>
        {children}
      </PressableLink>
      <WebSheet
        isPrivate
        label={title ?? 'Página web'}
        bar={{ ...siteLookOf(url), exit: 'back' }}
        source={{ uri: url }}
        visible={isShown}
        onClose={() => setIsShown(false)}
      />
    </>
  )
}
