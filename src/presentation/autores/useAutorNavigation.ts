import { useNavigation } from '@react-navigation/native'
import type { InfoAutor } from '@/domain/entities/nota'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { log } from '@/shared/lib/log'

/** Opens an author's page. Until authors can be loaded, everyone is taken for a staff writer. */
export function useAutorNavigation() {
  const navigation = useNavigation()
  return {
    async navigateToAutorScreen({ slug, nombre, imagen }: InfoAutor) {
      if (!slug) {
        log.error('❌ [useAutorNavigation] Autor sin slug:', nombre)
        return
      }
      const params = { authorSlug: slug, authorName: nombre, authorAvatar: imagen }
      handleNavigate('RedactorScreen', navigation, params)
    },
  }
}
