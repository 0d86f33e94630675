import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { useAutorError, useAutorLoading, useAutorStore } from '@/application/autores/useAutorStore'
import type { InfoAutor } from '@/domain/entities/nota'
import { moveTo } from '@/infrastructure/services/navigation/moveTo'
import { handleNavigate, type NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { log } from '@/shared/lib/log'
import { entryOf } from '@/shared/utils/read'

/** Opens an author's page once the author is known: a columnist's, or a staff writer's. */
export function useAutorNavigation() {
  const navigation = useNavigation<NavigationHandle & { isFocused: () => boolean }>()
  const latest = useRef('')
  const [pending, setPending] = useState('')
  const loading = useAutorLoading(pending)
  const error = useAutorError(pending)
  const currentAutorData = useAutorStore(({ autores }) => entryOf(autores, pending))

  /** Of two taps the later one leads, and none leads a reader who has gone elsewhere meanwhile. */
  const isAwaited = (slug: string) => latest.current === slug && navigation.isFocused()

  /** Rejects for an author without a slug, and when the load fails. */
  async function navigateToAutorScreen({ slug, ...credit }: Partial<InfoAutor>) {
    if (!slug) {
      log.error('❌ [useAutorNavigation] Autor sin slug:', credit)
      throw new Error('El autor no tiene un slug válido')
    }
    latest.current = slug
    setPending(slug)
    await useAutorStore
      .getState()
      .fetchScreenAutor(slug)
      .finally(() => setPending((current) => (current === slug ? '' : current)))
    const autor = entryOf(useAutorStore.getState().autores, slug)
    if (!isAwaited(slug) || autor?.slug !== slug) return
    const { nombre, imagen, notas, autor_opinion } = autor
    moveTo(navigation, autor_opinion ? 'ColumnistaScreen' : 'RedactorScreen', {
      autorData: autor,
      authorName: nombre,
      authorSlug: slug,
      authorAvatar: imagen,
      notas,
      isOpinionAuthor: autor_opinion,
    })
  }

  /** For a tap on a name: an author who does not load has a page too, which says so and can try again. */
  async function openAutor(autor: InfoAutor) {
    try {
      await navigateToAutorScreen(autor)
    } catch (failure) {
      log.error('❌ [useAutorNavigation] Error obteniendo datos del autor:', failure)
      const { slug, nombre, imagen } = autor
      if (slug && !isAwaited(slug)) return
      handleNavigate('ColumnistaScreen', navigation, {
        authorSlug: slug || undefined,
        authorName: nombre,
        authorAvatar: imagen,
      })
    }
  }

  return { navigateToAutorScreen, openAutor, pending, loading, error, currentAutorData }
}
