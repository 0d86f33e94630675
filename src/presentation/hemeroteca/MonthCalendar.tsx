import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { heading } from '@/presentation/components/heading'
import { addMonths, FIRST_DATE, isInArchive, LAST_DATE, monthDays, monthTitle } from '@/shared/utils/hemerotecaDates'

interface MonthCalendarProps {
  /** "YYYY-MM" */
  month: string
  selected: string
  /** Of the whole calendar. */
  width: number
  onMonthChange: (month: string) => void
  onSelect: (dateIso: string) => void
}

const WEEKDAYS = ['D', 'L', 'M', 'M', 'J', 'V', 'S']
const GAP = SPACING.xs

/** A month of the archive, to choose a day from. */
export function MonthCalendar({ month, selected, width, onMonthChange, onSelect }: MonthCalendarProps) {
  const side = Math.floor((width - 6 * GAP) / 7)
  const turn = (step: number, sign: string, label: string, end: string) => {
    const isDisabled = month === end.slice(0, 7)
    return (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityState={{ disabled: isDisabled }}
        disabled={isDisabled}
        onPress={() => onMonthChange(addMonths(month, step))}
        style={[styles.turn, isDisabled && styles.disabled]}
      >
        <Text style={styles.sign}>{sign}</Text>
      </TouchableOpacity>
    )
  }
  return (
    <View style={{ width: 7 * side + 6 * GAP, alignSelf: 'center' }}>
      <View style={styles.bar}>
        {turn(-1, '<', 'Mes anterior', FIRST_DATE)}
        <Text {...heading(3)} aria-live="polite" style={styles.title}>
          {monthTitle(month)}
        </Text>
        {turn(1, '>', 'Mes siguiente', LAST_DATE)}
      </View>
      <View aria-hidden style={styles.days}>
        {WEEKDAYS.map((initial, i) => (
          <Text key={i} style={[styles.weekday, { width: side }]}>
            {initial}
          </Text>
        ))}
      </View>
      <View style={styles.days}>
        {monthDays(month).map((dateIso) => {
          const isDisabled = !isInArchive(dateIso)
          const isSelected = dateIso === selected
          const isOther = dateIso.slice(0, 7) !== month
          return (
            <TouchableOpacity
              key={dateIso}
              accessibilityRole="button"
              accessibilityLabel={`Seleccionar ${dateIso}`}
              accessibilityState={{ disabled: isDisabled, selected: isSelected }}
              disabled={isDisabled}
              onPress={() => onSelect(dateIso)}
              style={[
                styles.day,
                { width: side, height: side },
                isOther && styles.otherMonth,
                isSelected && styles.selected,
                isDisabled && styles.disabled,
              ]}
            >
              <Text
                maxFontSizeMultiplier={1.3}
                style={[styles.number, isOther && { color: colors.gris60 }, isSelected && styles.selectedNumber]}
              >
                {Number(dateIso.slice(8))}
              </Text>
            </TouchableOpacity>
          )
        })}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: SPACING.xs },
  turn: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.borderSutil,
    borderRadius: RADIUS.lg,
  },
  sign: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.lg, color: colors.azulTrevandal },
  title: { flexShrink: 1, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md, color: colors.textPrimary },
  days: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, marginBottom: GAP },
  weekday: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.caption, color: colors.gris60, textAlign: 'center' },
  day: { alignItems: 'center', justifyContent: 'center', borderRadius: RADIUS.lg },
  otherMonth: { backgroundColor: colors.gris05 },
  selected: { backgroundColor: colors.azulTrevandal },
  disabled: { opacity: 0.35 },
  number: { fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.sm, color: colors.textPrimary },
  selectedNumber: { fontFamily: FONT_FAMILY.bold, color: colors.white },
})
