import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import { NotaLink } from '@/presentation/components/cards/NotaLink'
import { OpinionCarrouselCard } from '@/presentation/components/cards/OpinionCarrouselCard'
import { PLACEHOLDER_IMAGE } from '@/presentation/components/cards/placeholderImage'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, getAvatarSize, SPACING } from '@/presentation/theme/layoutTokens'

const SHOWN = 3

/** The day's first opinion pieces, one below the other. */
export function VoicesOpinionList({ data }: { data: NotaSummary[] }) {
  const { width } = useWindowDimensions()
  return (
    <View style={styles.list}>
      {data.slice(0, SHOWN).map((nota) => (
        <NotaLink
          key={nota.id}
          screen="NoteOpinionScreen"
          params={{ id: nota.id }}
          url={nota.url}
          style={({ pressed }) => [styles.nota, pressed && { opacity: 0.7 }]}
        >
          <OpinionCarrouselCard
            author={nota.credits[0] ?? 'Autor desconocido'}
            avatarSrc={nota.avatarUrl || PLACEHOLDER_IMAGE}
            title={nota.headline}
            opinionColumna={nota.opinionColumna}
            avatarSize={getAvatarSize(width, 'voices')}
            style={styles.card}
          />
        </NotaLink>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { marginHorizontal: '8%' },
  nota: {
    marginBottom: SPACING.xl,
    paddingBottom: SPACING.xl,
    borderBottomWidth: BORDER_WIDTH.hairline,
    borderBottomColor: colors.borderLine,
  },
  card: { padding: 0 },
})
