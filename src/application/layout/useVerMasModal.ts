import { create } from 'zustand'

interface VerMasModal {
  isOpen: boolean
  open: () => void
  close: () => void
}

/** Whether the "Ver más" sheet is open. */
export const useVerMasModal = create<VerMasModal>((set) => ({
  isOpen: false,
  open: () => set({ isOpen: true }),
  close: () => set({ isOpen: false }),
}))
