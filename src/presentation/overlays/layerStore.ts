import type { ReactNode } from 'react'
import { create } from 'zustand'
import { useVerMasModal } from '@/application/layout/useVerMasModal'
import { modalManager } from '@/application/overlays/modalManager'

/** Everything that can stand over the screens, from the lowest to the highest. */
const LAYERS = ['menu', 'banner', 'player', 'sheet', 'dialog', 'ad', 'toast'] as const

export type LayerName = (typeof LAYERS)[number]

export interface LayerContent {
  name: LayerName
  visible?: boolean
  /** Makes it cover all that lies below: only it answers, and going back closes it. */
  onClose?: () => void
  /** Closes it at once, where `onClose` asks first or only goes a step back. */
  onLeave?: () => void
  /** Makes it a dialog of this name, unless the content is one itself. */
  label?: string
  animation?: 'none' | 'fade' | 'slide'
  children?: ReactNode
}

export interface HostedLayer extends LayerContent {
  id: string
}

export const useLayerStore = create<{ layers: HostedLayer[] }>(() => ({ layers: [] }))

export const covers = ({ visible = true, onClose }: LayerContent) => visible && onClose !== undefined

/** Something lies over the screens and keeps the reader from them. */
export const useIsCovered = () => useLayerStore(({ layers }) => layers.some(covers))

const rank = ({ name }: HostedLayer) => LAYERS.indexOf(name)

/** Of two layers with the same name, the one that opened last is above. */
export function putLayer(layer: HostedLayer) {
  const { layers } = useLayerStore.getState()
  const known = layers.find(({ id }) => id === layer.id)
  const isOpening = !known || (covers(layer) && !covers(known))
  useLayerStore.setState({
    layers: isOpening
      ? [...layers.filter((other) => other !== known), layer].sort((a, b) => rank(a) - rank(b))
      : layers.map((other) => (other === known ? layer : other)),
  })
}

export const removeLayer = (id: string) =>
  useLayerStore.setState(({ layers }) => ({ layers: layers.filter((layer) => layer.id !== id) }))

/** Clears the way for a place that opens from outside: a notification's article, or a link. */
export function closeLayers() {
  const { layers } = useLayerStore.getState()
  for (const { onLeave, onClose } of layers.filter(covers).reverse()) (onLeave ?? onClose)?.()
  useVerMasModal.getState().close()
  // Questions wait in line.
  modalManager.dismissAll()
}
