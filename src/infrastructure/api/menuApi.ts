import { MENU_HIERARCHIES } from '@/shared/utils/parsers/parseMenu'
import { contentApi, WEBSITE } from './contentApi'

/** The entries of all the sidebar's menus, or none of them: a single menu that fails fails the whole. */
export async function fetchMenuEntries(): Promise<unknown[]> {
  const menus = await Promise.all(
    Object.values(MENU_HIERARCHIES).map((hierarchy) =>
      contentApi.read(
        '/navigation',
        { query: { ...WEBSITE, hierarchy } },
        (status) => `Error fetching ${hierarchy}: ${status}`,
      ),
    ),
  )
  return menus.flatMap((entries) => (Array.isArray(entries) ? entries : []))
}
