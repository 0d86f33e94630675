import { foldText } from './foldText'

/** "Ciencia & Salud" → "ciencia-y-salud": a section's name or path as the website writes it. */
export const sectionSlug = (name = '') =>
  foldText(name.trim())
    .replace(/&/g, 'y')
    .replace(/\s+/g, '-')
    .replace(/[^a-z\d/-]/g, '')
