import { createContext, useContext, type PropsWithChildren } from 'react'
import { PRESETS, type LayoutPreset } from './presets'

interface LayoutPresetValue {
  preset: LayoutPreset
  routeName?: string
}

const LayoutPresetContext = createContext<LayoutPresetValue>({ preset: PRESETS.default })

/** Tells what stands inside the frame which bars surround it. */
export function LayoutPresetProvider({ preset, routeName, children }: PropsWithChildren<LayoutPresetValue>) {
  return <LayoutPresetContext value={{ preset, routeName }}>{children}</LayoutPresetContext>
}

export const useLayoutPreset = () => useContext(LayoutPresetContext)
