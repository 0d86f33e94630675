import { useNavigation } from '@react-navigation/native'
import { StyleSheet, Text, View } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { getNoteTargetScreen } from '@/presentation/navigation/noteTarget'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { inLooks, useLook } from '@/presentation/theme/look'
import { scaleTextStyle } from '@/presentation/theme/textScale'
import { SIDE_INSET } from '../html/htmlStyles'

interface RelatedCardProps {
  note: NotaSummary
  /** Another look than that of the place. */
  variant?: string
  fontSizeMultiplier?: number
}

/** As many as a headline may take in letters of the smallest size; larger ones need more. */
const LINES = 3

/** Another article, named by the one that is open. */
export function RelatedCard({ note, variant, fontSizeMultiplier = 1 }: RelatedCardProps) {
  const navigation = useNavigation()
  const look = useLook(variant)
  const { tarjeta, foto, titulo } = sheets.in(look)
  const open = () =>
    handleNavigate(getNoteTargetScreen(note), navigation, { id: note.id, variant: look.variant, source: 'RelatedCard' })
  return (
    <PressableLink href={note.url} onPress={open} style={tarjeta}>
      {note.thumbnailUrl !== '' && (
        <OptimizedImage source={note.thumbnailUrl} recyclingKey={note.thumbnailUrl} style={foto} />
      )}
      <View style={{ flex: 2 }}>
        <Text numberOfLines={Math.ceil(LINES * fontSizeMultiplier)} style={scaleTextStyle(titulo, fontSizeMultiplier)}>
          {note.headline}
        </Text>
      </View>
    </PressableLink>
  )
}

export const createRelatedCardStyles = (width: number, multiplier = 1) =>
  inLooks((look) =>
    StyleSheet.create({
      tarjeta: {
        flexDirection: 'row',
        alignItems: 'center',
        gap: SPACING.sm,
        paddingVertical: SPACING.sm,
        paddingHorizontal: width * SIDE_INSET,
        backgroundColor: look.quiet,
        // Too close to the ground around it to do without.
        ...(look.isDark && {
          borderColor: look.accent,
          borderTopWidth: BORDER_WIDTH.hairline,
          borderBottomWidth: BORDER_WIDTH.hairline,
        }),
      },
      foto: { flex: 1, height: 100, borderRadius: RADIUS.sm },
      titulo: { fontFamily: FONT_FAMILY.display, fontSize: FONT_SIZE.md * multiplier, color: look.text },
    }),
  )

const sheets = createRelatedCardStyles(375)
