import { useWebViewModal } from '@/application/overlays/WebViewModalProvider'
import { WEBSITE_ORIGIN } from '@/shared/config/settings'

/** Shows the newspaper's privacy notice over the app. */
export function usePrivacyPolicy() {
  const { openModal } = useWebViewModal()
  return () => openModal(`${WEBSITE_ORIGIN}/aviso-de-privacidad`, 'Política de Privacidad')
}
