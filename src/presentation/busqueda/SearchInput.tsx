import { Keyboard, Pressable, StyleSheet, TextInput, View } from 'react-native'
import { BackArrowIcon } from '@/presentation/icons/BackArrowIcon'
import { CloseIcon } from '@/presentation/icons/CloseIcon'
import { SearchIcon } from '@/presentation/icons/SearchIcon'
import { useGoBack } from '@/presentation/navigation/useGoBack'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, ICON_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'

interface SearchInputProps {
  value: string
  onChangeText: (text: string) => void
  onSubmit: () => void
  /** Takes the place of going back. */
  onBack?: () => void
}

/** The bar in which the reader searches: back, field and search button. */
export function SearchInput({ value, onChangeText, onSubmit, onBack }: SearchInputProps) {
  const goBack = useGoBack()
  const clear = () => {
    onChangeText('')
    Keyboard.dismiss()
  }

  return (
    <View accessibilityRole="search" aria-label="Búsqueda de noticias" style={styles.bar}>
      <Pressable
        role="button"
        aria-label="Cerrar búsqueda"
        accessibilityHint="Regresar a la pantalla anterior"
        onPress={onBack ?? goBack}
        style={({ pressed }) => [styles.back, pressed && styles.pressed]}
      >
        <View aria-hidden>
          <BackArrowIcon color={colors.white} />
        </View>
      </Pressable>
      <View style={styles.group}>
        <TextInput
          role="searchbox"
          aria-label="Campo de búsqueda"
          accessibilityHint="Escribe para buscar noticias, temas o autores"
          placeholder="Busca notas, temas o autores"
          placeholderTextColor={colors.textPlaceholder}
          returnKeyType="search"
          value={value}
          onChangeText={onChangeText}
          onSubmitEditing={onSubmit}
          style={[styles.field, value !== '' && styles.clearableField]}
        />
        {value !== '' && (
          <Pressable
            role="button"
            aria-label="Limpiar búsqueda"
            accessibilityHint="Borrar el texto de búsqueda"
            hitSlop={SPACING.xs}
            onPress={clear}
            style={styles.clear}
          >
            <CloseIcon width={ICON_SIZE.xs} height={ICON_SIZE.xs} color={colors.gris55} />
          </Pressable>
        )}
        <Pressable
          role="button"
          aria-label="Buscar"
          accessibilityHint="Ejecutar la búsqueda de noticias"
          onPress={onSubmit}
          style={({ pressed }) => [styles.search, pressed && styles.pressed]}
        >
          <View aria-hidden>
            <SearchIcon width={ICON_SIZE.sm} height={ICON_SIZE.sm} color={colors.white} />
          </View>
        </Pressable>
      </View>
    </View>
  )
}

const BUTTON_WIDTH = 44

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: 80,
    backgroundColor: colors.azulTrevandal,
  },
  // What the field leaves of the bar, less the margin that it keeps at the right.
  back: { width: '15%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  group: {
    flexDirection: 'row',
    width: '80%',
    height: 44,
    overflow: 'hidden',
    borderRadius: RADIUS.sm,
    backgroundColor: colors.white,
  },
  field: {
    flex: 1,
    // A browser's field would rather push the button out than be narrow.
    minWidth: 0,
    paddingLeft: SPACING.sm,
    paddingRight: SPACING.xxs,
    paddingVertical: 0,
    color: colors.textPrimary,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.md,
  },
  // The clear control stands over its end.
  clearableField: { paddingRight: SPACING.xxl },
  clear: {
    position: 'absolute',
    top: 12,
    right: 48,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  search: {
    width: BUTTON_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.azulOscuro,
  },
  pressed: { opacity: 0.7 },
})
