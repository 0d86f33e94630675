import { createContext, useContext, type PropsWithChildren } from 'react'
import type { LookName } from '@/domain/entities/frame'
import { isKestramo } from '@/shared/utils/isKestramo'
import { colors, overlay } from './colors'

/** The colours of one part of the newspaper. Shared pieces draw themselves with these alone. */
export interface Look {
  name: LookName
  /** What `variant` properties and routes call it. */
  variant: string
  isDark: boolean
  /** The page. */
  ground: string
  /** What lies on the page: cards, an article's sheet. */
  panel: string
  /** What stands back from it: boxes within a text, the place of a picture that is on its way. */
  quiet: string
  text: string
  /** Second lines, dates, hints. */
  muted: string
  /** The section's name over a headline. */
  label: string
  /** Links, controls, what is chosen. */
  accent: string
  line: string
  /** Where an opening's picture ends: the ground under its headline, after the same colour seen through. */
  fade: readonly [string, string]
}

const light = {
  variant: 'default',
  isDark: false,
  ground: colors.white,
  panel: colors.white,
  quiet: colors.gris05,
  text: colors.black,
  muted: colors.gris60,
  label: colors.azulTrevandal,
  accent: colors.azulTrevandal,
  line: colors.borderLine,
  fade: [overlay.main[0], colors.azulTrevandal],
} as const

const dark = {
  ...light,
  isDark: true,
  ground: colors.black,
  panel: colors.oscuroMain,
  quiet: colors.oscuroMain,
  text: colors.white,
  muted: colors.gris20,
  label: colors.white,
  line: colors.gris80,
  fade: [colors.transparent, colors.black],
} as const

/** A new part of the newspaper takes one row: what it shares with the light or the dark look, and what is its own. */
export const LOOKS: Record<LookName, Look> = {
  default: { ...light, name: 'default' },
  kestramo: { ...dark, name: 'kestramo', variant: 'Kestramo', accent: colors.kestramo },
}

const LookContext = createContext(LOOKS.default)

interface LookProviderProps extends PropsWithChildren {
  look?: LookName
}

export function LookProvider({ look = 'default', children }: LookProviderProps) {
  return <LookContext value={LOOKS[look]}>{children}</LookContext>
}

/** The colours where the caller stands. Components with a `variant` of their own hand it over, and it wins. */
export function useLook(variant?: string): Look {
  const look = useContext(LookContext)
  if (variant === undefined) return look
  return Object.values(LOOKS).find((one) => one.variant === variant) ?? LOOKS.default
}

/** A note of the premium section has its look wherever it stands. */
export const lookOfNota = (contentRestriction?: string) =>
  isKestramo(contentRestriction) ? LOOKS.kestramo : LOOKS.default

/** A style sheet in every look, each made when a place in that look first needs it. */
export function inLooks<Sheet>(make: (look: Look) => Sheet) {
  const made = new Map<Look, Sheet>()
  const sheetIn = (look: Look) => {
    const sheet = made.get(look) ?? make(look)
    made.set(look, sheet)
    return sheet
  }
  return {
    in: sheetIn,
    get styles() {
      return sheetIn(LOOKS.default)
    },
    get kestramoStyles() {
      return sheetIn(LOOKS.kestramo)
    },
  }
}
