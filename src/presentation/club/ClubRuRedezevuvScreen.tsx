import { useNavigation } from '@react-navigation/native'
import {
  ActivityIndicator,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  TextInput,
  useWindowDimensions,
  View,
} from 'react-native'
import { useClubBenefitsByCategories, useClubHeroCarousels } from '@/application/club/clubQueries'
import { useUserContext } from '@/application/cuenta/UserProvider'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { heading } from '@/presentation/components/heading'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { SearchIcon } from '@/presentation/icons/SearchIcon'
import { getAvatarByUserType } from '@/presentation/layout/sidebar/userAvatar'
import type { NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  CLUB_LAYOUT,
  FONT_FAMILY,
  FONT_SIZE,
  ICON_SIZE,
  RADIUS,
  scaleFont,
  SPACING,
} from '@/presentation/theme/layoutTokens'
import { BenefitGrid, BenefitRow } from './BenefitLists'
import { CategoryPager } from './CategoryPager'
import { ClubCardIcon } from './ClubCardIcon'
import { ClubRuRedezevuvLogo } from './ClubRuRedezevuvLogo'
import { HeroCarousel, visibleSlides } from './HeroCarousel'
import { useClubSearch } from './useClubSearch'

/** The members' club: every benefit, by category or by search. */
export function ClubRuRedezevuvScreen() {
  const { width } = useWindowDimensions()
  const { categories, isLoading, error, refresh } = useClubBenefitsByCategories()
  const heroes = useClubHeroCarousels()
  // The benefits come after the slides above them, but not after slides that have to be asked for again.
  const isOpening = heroes.isLoading && heroes.failureCount === 0
  const search = useClubSearch(categories)
  const { found, settled, title, isBrowsing, selectedId, toggle } = search
  const label = [styles.label, { fontSize: scaleFont(FONT_SIZE.sm, width) }]

  return (
    <View style={styles.screen}>
      <ClubBar />
      <ScreenContent
        loading={isLoading}
        error={error}
        onRetry={refresh}
        failure="No se pudieron cargar los beneficios del club."
        staleBanner={false}
        empty={<Text style={styles.nothing}>El club no tiene beneficios por ahora.</Text>}
      >
        {categories.length > 0 && (
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <SearchField query={search.query} onChange={search.setQuery} onClear={search.clear} />
            {search.query === '' &&
              (heroes.isLoading ? (
                <ActivityIndicator size="large" color={colors.clubMain} aria-label="Cargando" style={styles.heroRoom} />
              ) : (
                <HeroCarousel slides={visibleSlides(heroes.data ?? [])} />
              ))}
            {search.query === '' && (
              <View>
                <View style={styles.row}>
                  <Text {...heading(2)} style={label}>
                    VIZOZOD CATEGORÍAS
                  </Text>
                  {selectedId !== null && (
                    <Pressable role="button" onPress={() => toggle(selectedId)} style={styles.linkArea}>
                      <Text style={styles.link}>Restablecer</Text>
                    </Pressable>
                  )}
                </View>
                <CategoryPager categories={categories} selectedId={selectedId} onToggle={toggle} />
              </View>
            )}
            {isBrowsing && !isOpening && (
              <>
                <Text {...heading(2)} style={[label, styles.row, { marginBottom: 0 }]}>
                  BENEFICIOS
                </Text>
                {categories
                  .filter(({ beneficios }) => beneficios.length)
                  .map(({ id, categoria, beneficios }) => (
                    <View key={`cat-section-${id}`}>
                      <View style={styles.row}>
                        <Text {...heading(3)} style={[styles.category, { fontSize: scaleFont(FONT_SIZE.lg, width) }]}>
                          {categoria}
                        </Text>
                        <Pressable
                          role="button"
                          aria-label={`Ver más de ${categoria}`}
                          onPress={() => toggle(id)}
                          style={styles.linkArea}
                        >
                          <Text style={styles.link}>Ver más</Text>
                        </Pressable>
                      </View>
                      <BenefitRow benefits={beneficios} />
                    </View>
                  ))}
              </>
            )}
            {!isBrowsing && found.length > 0 && (
              <>
                <Text {...heading(2)} style={[styles.category, styles.row]}>
                  {title}
                </Text>
                <BenefitGrid benefits={found} />
              </>
            )}
            {!isLoading && !found.length && settled !== '' && (
              <Text role="status" style={styles.nothing}>
                No se encontraron beneficios para &quot;{settled}&quot;
              </Text>
            )}
          </ScrollView>
        )}
      </ScreenContent>
    </View>
  )
}

function ClubBar() {
  const navigation = useNavigation<NavigationHandle>()
  const { userType, usuario } = useUserContext()
  const name = `${usuario?.nombre ?? ''} ${usuario?.apellido ?? ''}`.trim()
  const { cardIconSize, logoHeight, logoWidth } = CLUB_LAYOUT
  return (
    <View style={styles.bar}>
      <ClubRuRedezevuvLogo variant="negativo" width={logoWidth} height={logoHeight} />
      <View style={styles.shortcuts}>
        <Pressable
          role="button"
          aria-label="Mi tarjeta del club"
          onPress={() => navigation.navigate('MembresiaScreen')}
          style={({ pressed }) => [styles.shortcut, pressed && { opacity: 0.7 }]}
        >
          <ClubCardIcon size={cardIconSize} />
        </Pressable>
        <Pressable
          role="button"
          aria-label={name ? `Mi perfil del club, ${name}` : 'Mi perfil del club'}
          onPress={() => navigation.navigate('ClubPerfilScreen')}
          style={({ pressed }) => [styles.shortcut, pressed && { opacity: 0.7 }]}
        >
          <OptimizedImage source={getAvatarByUserType(userType)} style={styles.avatar} />
        </Pressable>
        {name !== '' && (
          <Text aria-hidden numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        )}
      </View>
    </View>
  )
}

interface SearchFieldProps {
  query: string
  onChange: (query: string) => void
  onClear: () => void
}

const SearchField = ({ query, onChange, onClear }: SearchFieldProps) => (
  <View style={styles.search}>
    <TextInput
      role="searchbox"
      aria-label="Buscar beneficios o marcas"
      placeholder="Buscar beneficios o marcas..."
      placeholderTextColor={colors.gris40}
      returnKeyType="search"
      autoCapitalize="none"
      autoCorrect={false}
      value={query}
      onChangeText={onChange}
      style={styles.input}
    />
    {query !== '' && (
      <Pressable role="button" aria-label="Limpiar búsqueda" onPress={onClear} style={styles.clear}>
        <Text>✕</Text>
      </Pressable>
    )}
    <SearchIcon width={ICON_SIZE.md} height={ICON_SIZE.md} color={colors.gris50} />
  </View>
)

const { stickyAvatarSize, usernameMaxWidth, sectionLetterSpacing } = CLUB_LAYOUT

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.lg,
    paddingVertical: SPACING.xs,
    backgroundColor: colors.clubMain,
  },
  shortcuts: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  shortcut: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  avatar: { width: stickyAvatarSize, height: stickyAvatarSize, borderRadius: stickyAvatarSize / 2 },
  name: { maxWidth: usernameMaxWidth, color: colors.white, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.sm },
  content: { gap: SPACING.md, paddingVertical: SPACING.md },
  // As high as the carousel that takes its place.
  heroRoom: { height: CLUB_LAYOUT.heroCardHeight + 12 },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: SPACING.lg,
    paddingRight: SPACING.md,
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.gris20,
    borderRadius: RADIUS.pill,
  },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 48,
    paddingHorizontal: SPACING.md,
    borderRadius: RADIUS.pill,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.md,
    color: colors.negroSuave,
  },
  clear: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: SPACING.lg,
    marginBottom: SPACING.xs,
  },
  label: { color: colors.gris60, fontFamily: FONT_FAMILY.bold, letterSpacing: sectionLetterSpacing },
  category: { flexShrink: 1, color: colors.negroSuave, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.lg },
  // High enough for a thumb, in a row that stays as low as its text.
  linkArea: { minHeight: 48, justifyContent: 'center', marginVertical: -SPACING.sm },
  link: { color: colors.clubMain, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.sm },
  nothing: {
    margin: SPACING.xl,
    color: colors.gris60,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.md,
    textAlign: 'center',
  },
})
