/** "La mesa de redacción" becomes "La Mesa De Redacción", as the shows sign everywhere. */
export const toTitleCase = (text: string) => text.toLowerCase().replace(/(^|\s)\S/g, (letter) => letter.toUpperCase())

/** Whole minutes; less than one counts as one. Nothing when the length is unknown. */
export const minutesOf = (seconds: number) => (seconds ? `${Math.max(1, Math.floor(seconds / 60))} min` : '')

export const isoDateOf = (time: number) => (time ? new Date(time).toISOString() : '')
