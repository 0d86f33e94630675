import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useCachedContentLists, useSectionContentList } from '@/application/contenido/contentLists'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import type { NotaSummary } from '@/domain/entities/nota'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import { NotesCarouselList } from '@/presentation/components/carousels/NotesCarouselList'
import { useLook } from '@/presentation/theme/look'
import { sectionSlug } from '@/shared/utils/sectionSlug'
import { createArticuloStyles } from './notaScreenStyles'

const MAX_NOTAS = 10

/** More articles of the same section, to go on reading. */
export function MasDeSeccion({ nota }: { nota: NotaDetail }) {
  const { width } = useWindowDimensions()
  const fontSizeMultiplier = useFontSizeStore(selectFontSizeMultiplier)
  const styles = createArticuloStyles(useLook(), width, fontSizeMultiplier)
  const notas = useNotasOfSameSection(nota)
  if (!notas.length) return null
  return (
    <View style={styles.recirculacionWrapper}>
      <NotesCarouselList
        infinite
        showDots={false}
        header={`Más de ${nota.section}`}
        originalData={notas}
        fontSizeMultiplier={fontSizeMultiplier}
      />
    </View>
  )
}

/** The section's own list first, then what other lists hold of it. */
function useNotasOfSameSection({ id, section }: NotaDetail) {
  const slug = sectionSlug(section)
  const { data: ofSection } = useSectionContentList(slug)
  const collections = useCachedContentLists('collection')

  const fromCollections = collections.flatMap(({ notas }) => notas.filter((nota) => sectionSlug(nota.section) === slug))
  const found = new Map<string, NotaSummary>()
  for (const nota of slug ? [...(ofSection?.notas ?? []), ...fromCollections] : []) {
    if (nota.id !== id && nota.thumbnailUrl && !found.has(nota.id)) found.set(nota.id, nota)
  }
  const notas = [...found.values()].slice(0, MAX_NOTAS)

  // The carousel returns to its start with every new list, and any fetch in the app brings an equal one.
  const [shown, setShown] = useState(notas)
  const isSame = shown.length === notas.length && shown.every((nota, i) => nota === notas[i])
  if (!isSame) setShown(notas)
  return isSame ? shown : notas
}
