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
import { getAvatarByUserType } from '@/presentation/layout/sidebar/userAvatar'
import type { NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  CLUB_LAYOUT,
  FONT_FAMILY,
  FONT_SIZE,
  RADIUS,
  scaleFont,
  SPACING,
} from '@/presentation/theme/layoutTokens'
import { BenefitCard } from './BenefitCard'
import { CategoryPager } from './CategoryPager'
import { ClubCardIcon } from './ClubCardIcon'
import { ClubRuRedezevuvLogo } from './ClubRuRedezevuvLogo'
import { HeroCarousel, visibleSlides } from './HeroCarousel'
import { useClubSearch } from './useClubSearch'

/** The members' club: every benefit, by category or by search. */
export function ClubRuRedezevuvScreen() {
  const { width } = useWindowDimensions()
  const { categories, isLoading, isError, refresh } = useClubBenefitsByCategories()
  const heroes = useClubHeroCarousels()
  const search = useClubSearch(categories)
  const { found, settled, title, isBrowsing, selectedId, toggle } = search
  const label = [styles.label, { fontSize: scaleFont(FONT_SIZE.sm, width) }]

  return (
    <View style={styles.screen}>
      <ClubBar />
      <ScreenContent
        loading={isLoading}
        error={isError}
        onRetry={refresh}
        failure="No se pudieron cargar los beneficios del club."
        staleBanner={false}
        empty={<Text style={styles.nothing}>El club no tiene beneficios por ahora.</Text>}
      >
        {categories.length > 0 && (
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <SearchField query={search.query} onChange={search.setQuery} onClear={search.clear} />
            {search.query === '' && <HeroCarousel slides={visibleSlides(heroes.data ?? [])} />}
            {search.query === '' && (
              <>
                <View style={styles.row}>
                  <Text {...heading(2)} style={label}>
                    VIZOZOD CATEGORÍAS
                  </Text>
                  {selectedId !== null && (
                    <Pressable role="button" hitSlop={SPACING.sm} onPress={() => toggle(selectedId)}>
                      <Text style={styles.link}>Restablecer</Text>
                    </Pressable>
                  )}
                </View>
                <CategoryPager categories={categories} selectedId={selectedId} onToggle={toggle} />
              </>
            )}
            {isBrowsing && (
              <>
                <Text {...heading(2)} style={[label, styles.row]}>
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
                          hitSlop={SPACING.sm}
                          onPress={() => toggle(id)}
                        >
                          <Text style={styles.link}>Ver más</Text>
                        </Pressable>
                      </View>
                      <ScrollView
                        horizontal
                        showsHorizontalScrollIndicator={false}
                        contentContainerStyle={{ paddingHorizontal: SPACING.lg }}
                      >
                        {beneficios.map((benefit) => (
                          <BenefitCard key={`ccat-${id}-${benefit.id}`} benefit={benefit} isCompact />
                        ))}
                      </ScrollView>
                    </View>
                  ))}
              </>
            )}
            {!isBrowsing && found.length > 0 && (
              <>
                <Text {...heading(2)} style={[styles.category, styles.row]}>
                  {title}
                </Text>
                <View style={styles.grid}>
                  {found.map((benefit, i) => (
                    // A benefit may stand in two categories.
                    <View key={`benefit-${benefit.id}-${i}`} style={{ width: (width - 2 * SPACING.lg - GAP) / 2 }}>
                      <BenefitCard benefit={benefit} />
                    </View>
                  ))}
                </View>
              </>
            )}
            {!isLoading && !found.length && settled !== '' && (
              <Text role="status" style={styles.nothing}>
                No se encontraron beneficios para &quot;{settled}&quot;
              </Text>
            )}
            {isLoading && <ActivityIndicator size="large" color={colors.clubMain} />}
          </ScrollView>
        )}
      </ScreenContent>
    </View>
  )
}

const GAP = 12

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
    <Text aria-hidden>🔍</Text>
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
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: SPACING.lg,
    paddingHorizontal: SPACING.md,
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.gris20,
    borderRadius: RADIUS.pill,
  },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 48,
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
  link: { color: colors.clubMain, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.sm },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingHorizontal: SPACING.lg },
  nothing: {
    margin: SPACING.xl,
    color: colors.gris60,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.md,
    textAlign: 'center',
  },
})
