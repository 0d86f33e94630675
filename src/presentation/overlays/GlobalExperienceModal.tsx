import { useWebViewModal } from '@/application/overlays/WebViewModalProvider'
import { overlayOnDemand } from './overlayOnDemand'

const WebPageModal = overlayOnDemand(() => import('./WebPageModal').then((unit) => unit.WebPageModal))

/** The one page that any part of the app can open over everything. */
export function GlobalExperienceModal() {
  const { isModalOpen, url, closeModal } = useWebViewModal()
  return <WebPageModal visible={isModalOpen} url={url} onClose={closeModal} />
}
