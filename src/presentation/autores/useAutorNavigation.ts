import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { useAutorStore } from '@/application/autores/useAutorStore'
import type { InfoAutor } from '@/domain/entities/nota'
import type { NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { log } from '@/shared/lib/log'

/** Opens an author's page once the author is known: a columnist's, or a staff writer's. */
export function useAutorNavigation() {
  const navigation = useNavigation<NavigationHandle>()
  const latest = useRef('')
  const [pending, setPending] = useState('')
  const loading = useAutorStore((state) => pending !== '' && (state.loading[pending] ?? false))
  const error = useAutorStore((state) => (pending && state.error[pending]) || null)
  const currentAutorData = useAutorStore((state) => state.autores[pending])

  /** Rejects for an author without a slug, and when the load fails. Of two taps the later one leads. */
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
    const autor = useAutorStore.getState().autores[slug]
    if (latest.current !== slug || autor?.slug !== slug) return
    latest.current = ''
    const { nombre, imagen, notas, autor_opinion } = autor
    navigation.navigate(
      autor_opinion ? 'ColumnistaScreen' : 'RedactorScreen',
      {
        autorData: autor,
        authorName: nombre,
        authorSlug: slug,
        authorAvatar: imagen,
        notas,
        isOpinionAuthor: autor_opinion,
      },
      { pop: true },
    )
  }

  return { navigateToAutorScreen, loading, error, currentAutorData }
}
