import type { TextStyle } from 'react-native'
import { FONT_FAMILY } from '@/presentation/theme/layoutTokens'

// Of the display face, in fractions of the type size.
const DESCENDERS = 0.26
const BELOW_BASELINE = 0.425
const NATURAL_LINE = 1.675
/** A "j" reaches out to the left of its line. */
const OVERHANG = 0.14

/**
 * A headline in the display face. Its lines are closer than the face's own, and a text cut to some lines would lose the
 * accents of its first and the tails of its last line: a margin inside gives them room, the same outside takes it back.
 */
export function headline(fontSize: number, lineHeight: number, minLines = 0) {
  const room = BELOW_BASELINE - (NATURAL_LINE - lineHeight / fontSize) / 2
  const inside = Math.ceil(Math.max(0, DESCENDERS - room) * fontSize)
  const beside = Math.ceil(OVERHANG * fontSize)
  return {
    fontFamily: FONT_FAMILY.display,
    fontSize,
    lineHeight,
    paddingVertical: inside,
    marginVertical: -inside,
    paddingLeft: beside,
    marginLeft: -beside,
    // In a browser a text cut to some lines would otherwise lose this margin at its right.
    maxWidth: '110%',
    ...(minLines > 0 && { minHeight: minLines * lineHeight + 2 * inside }),
  } satisfies TextStyle
}

/** Author and time under a card's headline, as a share of their usual size: smaller than the headline itself. */
export const SMALL_PRINT = 0.83
