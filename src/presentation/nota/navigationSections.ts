import { sectionSlug } from '@/shared/utils/sectionSlug'

/** Sections whose page goes by another name than the section itself. */
const SPECIAL_SLUGS = new Map([
  ['economia', 'cartera'],
  ['mirellandura', 'cultura/mirellandura'],
  ['trevandal-deportes', 'deportes'],
  ['mxm', 'minuto-x-minuto'],
])

/** The slug under which a section's page opens. */
export function getNavigationSectionName(section?: string) {
  const slug = sectionSlug(section)
  return SPECIAL_SLUGS.get(slug) ?? slug
}

/** Whether a section's page goes by another name than the section. */
export const hasSpecialNavigationPath = (section: string) => SPECIAL_SLUGS.has(sectionSlug(section))
