import { inWords, isSectionPath, SECTION_SLUGS, sectionTitleAt } from '@/shared/config/sections'
import { encode, type RouteRow } from '../navigation/RouteRow'

export const seccionesRoutes: RouteRow[] = [
  {
    name: 'Seccion',
    title: ({ section }) => sectionTitleAt(String(section ?? '')),
    screenName: 'SectionScreen',
    load: () => import('./SectionScreen'),
    soon: true,
    preset: 'homeSection',
    aliases: SECTION_SLUGS,
    aliasesWithParams: ['buscador', 'search-results'],
    links: [
      {
        path: 'seccion/:section',
        read: ({ section, isSearch }) => ({ section, isSearch: isSearch === 'true' }),
      },
    ],
    address({ section, isSearch }) {
      const path = String(section ?? '')
      if (!isSearch && isSectionPath(path)) return path
      return `seccion/${encode(path || 'inicio')}${isSearch ? '?isSearch=true' : ''}`
    },
  },
  {
    name: 'TagScreen',
    title: ({ tag }) => inWords(String(tag ?? '')),
    screenName: 'TagsScreen',
    load: () => import('./TagsScreen'),
    preset: 'tags',
    aliases: ['tag', 'tags'],
    requiresParams: true,
    links: ['tag/:tag'],
  },
]
