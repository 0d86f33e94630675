import { foldText } from '@/shared/utils/foldText'

/** "Más Noticias" → "mas-noticias", as the keys of the preferences are written. */
export const sectionKeyOf = (name: string) => foldText(name.trim()).replace(/\s+/g, '-')

/** Notifications name sections more loosely than the menu: "Deportes" also means "trevandal-deportes". */
export const isSameSection = (one: string, other: string) => one.includes(other) || other.includes(one)
