import { memo } from 'react'
import { Text, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import { getNoteTargetScreen } from '@/presentation/navigation/noteTarget'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { PlusIcon } from '@/presentation/icons/PlusIcon'
import { useLook } from '@/presentation/theme/look'
import { featureFlags } from '@/shared/config/featureFlags'
import { isKestramo } from '@/shared/utils/isKestramo'
import { normalizeSection } from '@/shared/utils/normalizeSection'
import { Cover } from '../Cover'
import { heading } from '../heading'
import { createCollectionCardStyles } from './collectionCardStyles'
import { SMALL_PRINT } from './headline'
import { spokenActions } from './spokenActions'
import { noteIdOf, useNotaLink } from './useNotaLink'

export interface CollectionCardProps {
  note: NotaSummary
  style?: StyleProp<ViewStyle>
  /** Another look than that of the place. */
  variant?: string
  accessibilityLabel?: string
  accessibilityHint?: string
  cardWidth?: number
  cardHeight?: number
  fontSizeMultiplier?: number
}

/** A note in a carousel: section, headline, author and time above the picture. */
export const CollectionCard = memo(function CollectionCard({
  note,
  style,
  variant,
  accessibilityLabel,
  accessibilityHint = 'Doble toque para leer el artículo',
  cardWidth,
  cardHeight,
  fontSizeMultiplier = 1,
}: CollectionCardProps) {
  const { width, height } = useWindowDimensions()
  const look = useLook(variant)
  const styles = createCollectionCardStyles(width, height, fontSizeMultiplier).in(look)
  const isPremium = isKestramo(note.contentRestriction)
  const label = normalizeSection(note.section) || 'GENERAL'
  const { href, onPress } = useNotaLink({
    screen: getNoteTargetScreen({ section: note.section, opinionColumna: note.opinionColumna, url: note.url }),
    params: { id: noteIdOf(note.id), variant: look.variant, source: 'CollectionCard' },
    url: note.url,
  })
  const spoken = featureFlags.ENABLE_A11Y_ACTIONS
  const pictureLabel = spoken ? `Imagen del artículo: ${note.headline}` : undefined

  return (
    <PressableLink
      href={href}
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        !!cardWidth && !!cardHeight && { width: cardWidth },
        pressed && { opacity: 0.8 },
        style,
      ]}
      {...(spoken && {
        accessibilityLabel: accessibilityLabel ?? describe(note, label),
        accessibilityHint,
        ...spokenActions(onPress),
      })}
    >
      <View style={styles.content}>
        <Text style={styles.section} {...(spoken && { ...heading(4), 'aria-label': `Sección: ${label}` })}>
          {label}
        </Text>
        <Text
          numberOfLines={4}
          style={styles.headline}
          {...(spoken && { ...heading(3), 'aria-label': `Título del artículo: ${note.headline}` })}
        >
          {note.headline}
        </Text>
        <View style={styles.metadata}>
          {isPremium && (
            <View style={styles.badge}>
              <PlusIcon />
            </View>
          )}
          <MetadataInfo
            credits={note.credits}
            displayDate={note.displayDate}
            styleText={styles.metadataText}
            relojColorOverride={look.isDark ? look.accent : undefined}
            variant={look.variant}
            context="carousel"
            containerLines={2}
            fontSizeMultiplier={SMALL_PRINT}
            style={{ flexShrink: 1 }}
          />
        </View>
      </View>
      {!!(note.portadaVideoUrl || note.thumbnailUrl) && (
        <Cover
          videoUrl={note.portadaVideoUrl}
          source={note.thumbnailUrl}
          contentFit="contain"
          accessibilityLabel={pictureLabel}
          style={styles.picture}
        />
      )}
    </PressableLink>
  )
})

export default CollectionCard

function describe({ section, headline, credits, displayDate, contentRestriction }: NotaSummary, label: string) {
  const parts = [
    'Artículo de colección',
    section && `Sección ${label}`,
    `Título: ${headline}`,
    credits.length && `Por ${credits.join(', ')}`,
    displayDate && `Publicado ${displayDate}`,
    isKestramo(contentRestriction) && 'Contenido premium',
  ]
  return parts.filter(Boolean).join(', ')
}
