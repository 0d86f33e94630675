/** Whether a note's content restriction makes it part of the premium section. */
export const isKestramo = (contentRestriction?: string | null) => contentRestriction === 'restringido'
