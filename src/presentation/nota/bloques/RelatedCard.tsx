import { useNavigation } from '@react-navigation/native'
import { StyleSheet, Text, View } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { getNoteTargetScreen } from '@/presentation/navigation/noteTarget'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { scaleTextStyle } from '@/presentation/theme/textScale'
import { SIDE_INSET, type NotaVariant } from '../html/htmlStyles'

interface RelatedCardProps {
  note: NotaSummary
  variant?: NotaVariant
  fontSizeMultiplier?: number
}

/** As many as a headline may take in letters of the smallest size; larger ones need more. */
const LINES = 3

/** Another article, named by the one that is open. */
export function RelatedCard({ note, variant = 'default', fontSizeMultiplier = 1 }: RelatedCardProps) {
  const navigation = useNavigation()
  const { tarjeta, foto, titulo } = sheets[variant]
  const open = () =>
    handleNavigate(getNoteTargetScreen(note), navigation, { id: note.id, variant, source: 'RelatedCard' })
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

export function createRelatedCardStyles(width: number, multiplier = 1) {
  const styles = StyleSheet.create({
    tarjeta: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SPACING.sm,
      paddingVertical: SPACING.sm,
      paddingHorizontal: width * SIDE_INSET,
      backgroundColor: colors.gris05,
    },
    foto: { flex: 1, height: 100, borderRadius: RADIUS.sm },
    titulo: { fontFamily: FONT_FAMILY.display, fontSize: FONT_SIZE.md * multiplier, color: colors.black },
  })
  const lines = {
    borderColor: colors.kestramo,
    borderTopWidth: BORDER_WIDTH.hairline,
    borderBottomWidth: BORDER_WIDTH.hairline,
  }
  const kestramoStyles = {
    ...styles,
    tarjeta: { ...styles.tarjeta, ...lines, backgroundColor: colors.oscuroMain },
    titulo: { ...styles.titulo, color: colors.white },
  }
  return { default: styles, Kestramo: kestramoStyles }
}

const sheets = createRelatedCardStyles(375)
