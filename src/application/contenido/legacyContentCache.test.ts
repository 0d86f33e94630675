import { isLegacyContentCacheKey } from './legacyContentCache'

jest.mock('@/platform/keyValue', () => ({}))

it('spares the menus and everything else that is in use', () => {
  const legacy = ['collections-store', 'sections-store', 'collection_4W4RIWJ6_A', 'section_de-ultima']
  const current = ['section_:nav-bar', 'section_:nav-bar:timestamp', 'section_a_b', 'collection_', 'my-sections-store']
  expect([...current, ...legacy].filter(isLegacyContentCacheKey)).toEqual(legacy)
})
