import { FONT_FAMILY } from './layoutTokens'

export const AppFonts = {
  DuplicateSansRegular: FONT_FAMILY.regular,
  DuplicateSansMedium: FONT_FAMILY.medium,
  DuplicateSansBold: FONT_FAMILY.bold,
  IonicBold: FONT_FAMILY.display,
} as const

/** The families that the text of an article may ask for. */
export const systemFonts: string[] = Object.values(AppFonts)
