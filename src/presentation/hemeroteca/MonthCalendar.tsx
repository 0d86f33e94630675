import { Text, TouchableOpacity, useWindowDimensions, View } from 'react-native'
import { heading } from '@/presentation/components/heading'
import { addMonths, calendarCells, FIRST_DATE, LAST_DATE, monthTitle } from '@/shared/utils/hemerotecaDates'
import { createHemerotecaScreenStyles } from './hemerotecaScreenStyles'

interface MonthCalendarProps {
  /** "YYYY-MM" */
  month: string
  selected: string
  onMonthChange: (month: string) => void
  onSelect: (dateIso: string) => void
}

const WEEKDAYS = ['D', 'L', 'M', 'M', 'J', 'V', 'S']

/** A month of the archive, to choose a day from. */
export function MonthCalendar({ month, selected, onMonthChange, onSelect }: MonthCalendarProps) {
  const { width } = useWindowDimensions()
  const styles = createHemerotecaScreenStyles(width)
  const turn = (step: number, sign: string, label: string, end: string) => {
    const isDisabled = month === end.slice(0, 7)
    return (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityState={{ disabled: isDisabled }}
        disabled={isDisabled}
        onPress={() => onMonthChange(addMonths(month, step))}
        style={[styles.monthButton, isDisabled && styles.disabled]}
      >
        <Text style={styles.monthButtonText}>{sign}</Text>
      </TouchableOpacity>
    )
  }
  return (
    <View style={styles.calendar}>
      <Text {...heading(2)} style={styles.calendarTitle}>
        Elige una fecha
      </Text>
      <View style={styles.monthBar}>
        {turn(-1, '<', 'Mes anterior', FIRST_DATE)}
        <Text {...heading(3)} aria-live="polite" style={styles.monthTitle}>
          {monthTitle(month)}
        </Text>
        {turn(1, '>', 'Mes siguiente', LAST_DATE)}
      </View>
      <View aria-hidden style={styles.days}>
        {WEEKDAYS.map((initial, i) => (
          <Text key={i} style={styles.weekday}>
            {initial}
          </Text>
        ))}
      </View>
      <View style={styles.days}>
        {calendarCells(month).map(({ dateIso, day, isCurrentMonth, isDisabled }) => {
          const isSelected = dateIso === selected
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
                !isCurrentMonth && styles.otherMonth,
                isSelected && styles.selected,
                isDisabled && styles.disabled,
              ]}
            >
              <Text
                maxFontSizeMultiplier={1.3}
                style={[styles.dayText, !isCurrentMonth && styles.otherMonthText, isSelected && styles.selectedText]}
              >
                {day}
              </Text>
            </TouchableOpacity>
          )
        })}
      </View>
    </View>
  )
}
