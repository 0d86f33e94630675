import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native'
import type { InfoAutor } from '@/domain/entities/nota'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { useAutorNavigation } from '@/presentation/autores/useAutorNavigation'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { useLook } from '@/presentation/theme/look'
import { scaleTextStyle } from '@/presentation/theme/textScale'
import { SIDE_INSET } from './html/htmlStyles'

interface RenderAutoresProps {
  autores: InfoAutor[]
  /** Another look than that of the place. */
  variant?: string
  fontSizeMultiplier?: number
}

/** The people who wrote an article; each leads to a page of their own. */
export function RenderAutores({ autores, variant, fontSizeMultiplier = 1 }: RenderAutoresProps) {
  const { width } = useWindowDimensions()
  const look = useLook(variant)
  const { openAutor, pending } = useAutorNavigation()
  if (!autores.length) return null

  const name = scaleTextStyle(styles.name, fontSizeMultiplier)
  return (
    <View style={[styles.row, { paddingHorizontal: width * SIDE_INSET }]}>
      {autores.map((autor, i) => {
        const isBusy = autor.slug !== '' && autor.slug === pending
        return (
          <TouchableOpacity
            key={autor.slug || autor.idAutor || `author-${i}`}
            activeOpacity={0.7}
            // Without a slug there is no page to open.
            disabled={isBusy || autor.slug === ''}
            onPress={() => void openAutor(autor)}
            style={[styles.chip, isBusy && styles.busy]}
            accessibilityRole="button"
            accessibilityLabel={`Ver perfil de ${autor.nombre}`}
            accessibilityHint="Navegar al perfil del autor"
          >
            {autor.imagen !== '' && (
              <OptimizedImage source={autor.imagen} recyclingKey={autor.imagen} style={styles.photo} />
            )}
            <Text style={[name, { color: look.isDark ? look.accent : look.text }]}>{autor.nombre}</Text>
            {isBusy && <ActivityIndicator size="small" color={colors.gris55} />}
          </TouchableOpacity>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.lg, marginTop: SPACING.lg },
  chip: { minHeight: 48, flexShrink: 1, justifyContent: 'center', gap: SPACING.xs },
  busy: { opacity: 0.6 },
  photo: { width: 60, height: 60, borderRadius: 30, backgroundColor: colors.grisbase },
  name: { fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.sm },
})
