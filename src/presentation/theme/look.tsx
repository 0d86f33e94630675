import { createContext, useContext, type PropsWithChildren } from 'react'
import type { LookName } from '@/domain/entities/frame'
import { colors } from './colors'

/** The colours of one part of the newspaper. */
export interface Look {
  name: LookName
  isDark: boolean
  ground: string
  text: string
  /** Second lines, dates, hints. */
  muted: string
  accent: string
  line: string
}

export const LOOKS: Record<LookName, Look> = {
  default: {
    name: 'default',
    isDark: false,
    ground: colors.white,
    text: colors.black,
    muted: colors.gris60,
    accent: colors.azulTrevandal,
    line: colors.borderLine,
  },
  kestramo: {
    name: 'kestramo',
    isDark: true,
    ground: colors.black,
    text: colors.white,
    muted: colors.gris20,
    accent: colors.kestramo,
    line: colors.gris80,
  },
}

const LookContext = createContext(LOOKS.default)

export function LookProvider({ look = 'default', children }: PropsWithChildren<{ look?: LookName }>) {
  return <LookContext value={LOOKS[look]}>{children}</LookContext>
}

/** The colours where the caller stands. Components with a `variant` of their own hand it over, and it wins. */
export function useLook(variant?: string): Look {
  const look = useContext(LookContext)
  if (variant === undefined) return look
  return variant === 'Kestramo' ? LOOKS.kestramo : LOOKS.default
}
