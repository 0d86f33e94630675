import { createContext, useContext, useState, type PropsWithChildren } from 'react'

interface VerMasModal {
  isOpen: boolean
  open: () => void
  close: () => void
}

// Outside the frame, in the audio player's own bar, the button has no sheet to open.
const VerMasModalContext = createContext<VerMasModal>({ isOpen: false, open: () => {}, close: () => {} })

/** Whether the "Ver más" sheet is open. */
export function VerMasModalProvider({ children }: PropsWithChildren) {
  const [isOpen, setIsOpen] = useState(false)
  const value = { isOpen, open: () => setIsOpen(true), close: () => setIsOpen(false) }
  return <VerMasModalContext value={value}>{children}</VerMasModalContext>
}

export const useVerMasModal = () => useContext(VerMasModalContext)
