export type FontSizePreference = 'small' | 'normal' | 'large'

/** By how much the reader's choice enlarges a text. */
export const USER_FONT_SIZE_MULTIPLIERS = { small: 1, normal: 1.3, large: 1.6 } as const

/** Line height over type size: larger text needs more air. */
export const USER_LINE_HEIGHT_MULTIPLIERS = { small: 1.3, normal: 1.4, large: 1.5 } as const
