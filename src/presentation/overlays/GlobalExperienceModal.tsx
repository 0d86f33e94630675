import { useWebViewModal } from '@/application/overlays/WebViewModalProvider'
import { colors } from '@/presentation/theme/colors'
import { WebSheet } from './WebSheet'

/** The one page that any part of the app can open over everything. */
export function GlobalExperienceModal() {
  const { isModalOpen, url, title = 'Página web', closeModal } = useWebViewModal()
  return (
    <WebSheet
      label={title}
      bar={{ color: colors.primary, exit: 'close' }}
      source={{ uri: url }}
      visible={isModalOpen}
      onClose={closeModal}
    />
  )
}
