/** Whether a note's content restriction makes it part of the premium section. */
export const isKestramo = (contentRestriction?: string | null) => contentRestriction === 'restringido'

/** The same with what it was told by. */
export const detectKestramo = (contentRestriction?: string | null) => ({
  isKestramo: isKestramo(contentRestriction),
  reason: ['libre', 'restringido'].includes(contentRestriction ?? '') ? 'contentRestriction' : 'none',
})
