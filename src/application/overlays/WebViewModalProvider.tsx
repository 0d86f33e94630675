import { createContext, useContext, useState, type PropsWithChildren } from 'react'
import { setting } from '@/shared/config/settings'

interface ShownPage {
  isModalOpen: boolean
  url: string
  title?: string
}

interface WebViewModal extends ShownPage {
  /** Shows a page over the whole app, in place of the one that is open. */
  openModal: (url: string, title?: string) => void
  closeModal: () => void
}

const CLOSED: ShownPage = { isModalOpen: false, url: '' }

const WebViewModalContext = createContext<WebViewModal | null>(null)

export function WebViewModalProvider({ children }: PropsWithChildren) {
  const [page, setPage] = useState(CLOSED)
  const openModal = (url: string, title?: string) => setPage({ isModalOpen: true, url, title })
  const closeModal = () => setPage(CLOSED)
  return <WebViewModalContext value={{ ...page, openModal, closeModal }}>{children}</WebViewModalContext>
}

export { WebViewModalProvider as ExperienceModalProvider }

export function useWebViewModal() {
  const value = useContext(WebViewModalContext)
  if (!value) throw new Error('useWebViewModal must be used within a WebViewModalProvider')
  return value
}

function usePageModal(url: string, title: string) {
  const { openModal, closeModal, isModalOpen } = useWebViewModal()
  return { openModal: () => openModal(url, title), closeModal, isModalOpen }
}

export const useExperienceModal = () => usePageModal(setting('EXPERIENCIAS_URL'), 'Experiencias El Trevandal')

export const useClubModal = () => usePageModal(`${setting('CLUB_ORIGIN')}/#/home`, 'Club El Trevandal')
