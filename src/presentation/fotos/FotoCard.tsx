import { Text } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import { getNoteTargetScreen } from '@/presentation/navigation/noteTarget'
import { NotaLink } from '@/presentation/components/cards/NotaLink'
import { noteIdOf } from '@/presentation/components/cards/useNotaLink'
import { Cover } from '@/presentation/components/Cover'
import { heading } from '@/presentation/components/heading'
import { normalizeSection } from '@/shared/utils/normalizeSection'
import type { createFotosListStyles } from './fotosStyles'

interface FotoCardProps {
  note: NotaSummary
  styles: ReturnType<typeof createFotosListStyles>
}

/** One photo gallery, which opens as an article. */
export function FotoCard({ note, styles }: FotoCardProps) {
  const { id, headline, section, opinionColumna, url, thumbnailUrl, portadaVideoUrl, credits, displayDate } = note
  return (
    <NotaLink
      screen={getNoteTargetScreen({ section, opinionColumna, url })}
      params={{ id: noteIdOf(id), variant: 'default', source: 'FotoCard' }}
      url={url}
      aria-label={`Fotogalería: ${headline}`}
      accessibilityHint="Doble toque para ver la galería completa"
      style={({ pressed }) => [styles.card, pressed && { opacity: 0.8 }]}
    >
      <Cover
        videoUrl={portadaVideoUrl}
        source={thumbnailUrl}
        accessibilityLabel={`${portadaVideoUrl ? 'Video' : 'Imagen'} de portada de ${headline}`}
        style={styles.picture}
      />
      <Text style={styles.section}>{normalizeSection(section)?.toUpperCase() || 'FOTOGALERÍA'}</Text>
      <Text {...heading(2)} numberOfLines={3} style={styles.headline}>
        {headline}
      </Text>
      <MetadataInfo
        credits={credits}
        displayDate={displayDate}
        styleText={styles.metadata}
        relojColorOverride="gris50"
        containerLines={1}
      />
    </NotaLink>
  )
}
