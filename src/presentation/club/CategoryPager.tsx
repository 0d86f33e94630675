import { useEffect, useEffectEvent } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import type { ClubCategory } from '@/domain/entities/club'
import { buildClubImageUrl } from '@/infrastructure/api/clubApiService'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { colors } from '@/presentation/theme/colors'
import { CLUB_LAYOUT, FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { initialOf } from './BenefitCard'
import { fitWords } from './fitWords'
import { PagingButton } from './PagingButton'
import { usePaging } from './usePaging'

interface CategoryPagerProps {
  categories: ClubCategory[]
  selectedId: string | null
  onToggle: (id: string) => void
}

/** The club's categories, four at a time. */
export function CategoryPager({ categories, selectedId, onToggle }: CategoryPagerProps) {
  const { width } = useWindowDimensions()
  const chip = (width - 2 * SPACING.lg) / CLUB_LAYOUT.numCatCols
  const paging = usePaging(CLUB_LAYOUT.numCatCols * chip, 2)
  const isPaged = categories.length > CLUB_LAYOUT.numCatCols

  const showSelected = useEffectEvent(() => {
    const index = categories.findIndex(({ id }) => id === selectedId)
    if (index >= 0) paging.moveTo((index + 0.5) * chip - (width - 2 * SPACING.lg) / 2)
  })
  useEffect(() => showSelected(), [selectedId])

  return (
    <View style={styles.frame}>
      <ScrollView {...paging.listProps}>
        {categories.map(({ id, categoria, icon_path }) => {
          const isSelected = id === selectedId
          const icon = buildClubImageUrl(icon_path)
          return (
            <Pressable
              key={`cat-${id}`}
              role="button"
              aria-label={categoria}
              aria-pressed={isSelected}
              onPress={() => onToggle(id)}
              style={({ pressed }) => [styles.chip, { width: chip }, pressed && { opacity: 0.7 }]}
            >
              <View style={[styles.ring, isSelected && styles.selectedRing]}>
                <View style={styles.disc}>
                  {icon ? (
                    <OptimizedImage source={icon} recyclingKey={icon} contentFit="contain" style={styles.icon} />
                  ) : (
                    <Text style={styles.initial}>{initialOf(categoria)}</Text>
                  )}
                </View>
              </View>
              <Text
                numberOfLines={2}
                allowFontScaling={false}
                style={[
                  styles.name,
                  { fontSize: fitWords(categoria, chip, FONT_SIZE.caption) },
                  isSelected && styles.selectedName,
                ]}
              >
                {categoria}
              </Text>
            </Pressable>
          )
        })}
      </ScrollView>
      {isPaged && !paging.isAtStart && (
        <PagingButton to="previous" label="Categoría anterior" onPress={paging.movePrevious} />
      )}
      {isPaged && !paging.isAtEnd && <PagingButton to="next" label="Categoría siguiente" onPress={paging.moveNext} />}
    </View>
  )
}

const { catCircleSize, catImageSize } = CLUB_LAYOUT

const styles = StyleSheet.create({
  frame: { marginHorizontal: SPACING.lg },
  chip: { alignItems: 'center', paddingVertical: SPACING.xs },
  ring: { padding: 2, borderWidth: 2, borderColor: colors.transparent, borderRadius: catCircleSize },
  selectedRing: { borderColor: colors.clubMain },
  disc: {
    width: catCircleSize,
    height: catCircleSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: catCircleSize / 2,
    backgroundColor: colors.gris05,
  },
  icon: { width: catImageSize, height: catImageSize },
  initial: { color: colors.gris50, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.lg },
  name: {
    marginTop: SPACING.xxs,
    color: colors.negroSuave,
    fontFamily: FONT_FAMILY.regular,
    textAlign: 'center',
  },
  selectedName: { color: colors.clubMain, fontFamily: FONT_FAMILY.bold },
})
