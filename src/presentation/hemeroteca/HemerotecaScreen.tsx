import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import {
  Keyboard,
  ScrollView,
  StyleSheet,
  Text,
  TextInput,
  TouchableOpacity,
  useWindowDimensions,
  View,
} from 'react-native'
import { useGA4Events } from '@/application/analytics/useGA4Events'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  LINE_HEIGHT,
  RADIUS,
  SCREEN_SPACING,
  SPACING,
} from '@/presentation/theme/layoutTokens'
import { isInArchive, LAST_DATE, parseDateParts } from '@/shared/utils/hemerotecaDates'
import { HemerotecaOverlay } from './HemerotecaOverlay'
import { MonthCalendar } from './MonthCalendar'

const FIELDS = [
  { part: 'day', label: 'Día', length: 2 },
  { part: 'month', label: 'Mes', length: 2 },
  { part: 'year', label: 'Año', length: 4 },
] as const

const INVALID = 'Ingresa una fecha válida.'
const OUTSIDE = 'La hemeroteca está disponible del 01/10/1916 al 31/12/2000.'
const ERROR_MS = 3000
const MAX_WIDTH = 680

function partsOf(dateIso: string) {
  const [year, month, day] = dateIso.split('-') as [string, string, string]
  return { day, month, year }
}

/** The newspaper's past: a date is typed or picked, and its edition opens. */
export default function HemerotecaScreen() {
  const isFocused = useIsFocused()
  const { width } = useWindowDimensions()
  const { logSearch, logSelectContent } = useGA4Events()
  const [selected, setSelected] = useState(LAST_DATE)
  const [month, setMonth] = useState(LAST_DATE.slice(0, 7))
  const [parts, setParts] = useState(() => partsOf(LAST_DATE))
  const [isReading, setIsReading] = useState(false)
  const error = useShortMessage()

  // Who comes back chooses again, from the date that was chosen.
  if (isReading && !isFocused) setIsReading(false)

  const select = (dateIso: string) => {
    setSelected(dateIso)
    setParts(partsOf(dateIso))
    error.clear()
  }
  const choose = (dateIso: string) => {
    select(dateIso)
    setMonth(dateIso.slice(0, 7))
  }

  /** Hands on the typed date, or says why there is none. */
  const withTypedDate = (open: (dateIso: string) => void) => {
    Keyboard.dismiss()
    const dateIso = parseDateParts(parts)
    if (!dateIso) error.show(INVALID)
    else if (!isInArchive(dateIso)) error.show(OUTSIDE)
    else open(dateIso)
  }

  const read = (dateIso: string) => {
    select(dateIso)
    logSearch({ search_term: dateIso, search_type: 'hemeroteca_date' })
    logSelectContent({ content_type: 'impreso', content_id: `hemeroteca_${dateIso}`, section: 'hemeroteca' })
    setIsReading(true)
  }

  const columnWidth = Math.min(width * 0.9, MAX_WIDTH)
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.screen}>
        <View style={[styles.column, { width: columnWidth }]}>
          <Text style={styles.kicker}>EL TREVANDAL</Text>
          <Text {...heading(1)} style={styles.title}>
            Hemeroteca
          </Text>
          <Text style={styles.text}>Consulta ediciones históricas y abre el flipbook de la fecha seleccionada.</Text>

          <View style={styles.row}>
            {FIELDS.map(({ part, label, length }) => (
              <View key={part} style={styles.field}>
                <Text aria-hidden style={styles.label}>
                  {label}
                </Text>
                <TextInput
                  accessibilityLabel={label}
                  keyboardType="number-pad"
                  maxLength={length}
                  value={parts[part]}
                  onChangeText={(text) => {
                    error.clear()
                    setParts({ ...parts, [part]: text.replace(/\D/g, '').slice(0, length) })
                  }}
                  style={styles.input}
                />
              </View>
            ))}
          </View>
          {error.text !== '' && (
            <Text accessibilityRole="alert" style={styles.error}>
              {error.text}
            </Text>
          )}
          <View style={styles.row}>
            <TouchableOpacity accessibilityRole="button" onPress={() => withTypedDate(choose)} style={styles.button}>
              <Text style={styles.buttonText}>Aplicar fecha</Text>
            </TouchableOpacity>
            <TouchableOpacity
              accessibilityRole="button"
              onPress={() => withTypedDate(read)}
              style={[styles.button, styles.filled]}
            >
              <Text style={[styles.buttonText, { color: colors.white }]}>Consultar edición</Text>
            </TouchableOpacity>
          </View>
          <Text style={styles.notice}>Las imágenes se cargan en línea y no estarán disponibles sin conexión.</Text>

          <View style={styles.box}>
            <Text {...heading(2)} style={styles.boxTitle}>
              Elige una fecha
            </Text>
            <MonthCalendar
              month={month}
              selected={selected}
              width={columnWidth - 2 * BOX_PADDING}
              onMonthChange={setMonth}
              onSelect={choose}
            />
          </View>
        </View>
      </ScrollView>
      {isReading && <HemerotecaOverlay dateIso={selected} onClose={() => setIsReading(false)} />}
    </>
  )
}

/** A text that goes by itself; a new one stays its whole time. */
function useShortMessage() {
  const [text, setText] = useState('')
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  const clear = () => {
    clearTimeout(timer.current)
    setText('')
  }
  return {
    text,
    clear,
    show(message: string) {
      clear()
      setText(message)
      timer.current = setTimeout(clear, ERROR_MS)
    },
  }
}

const BOX_PADDING = SPACING.xs

const text = { fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.md, lineHeight: LINE_HEIGHT.heading }

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  column: { alignSelf: 'center', paddingTop: SPACING.xl, paddingBottom: SCREEN_SPACING.screenBottom },
  kicker: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.caption, color: colors.azulTrevandal },
  title: { fontFamily: FONT_FAMILY.display, fontSize: FONT_SIZE.xxxl, color: colors.negroSuave },
  text: { ...text, marginTop: SPACING.xs, color: colors.textSecondary },
  row: { flexDirection: 'row', gap: SPACING.sm, marginTop: SPACING.md },
  field: { flex: 1 },
  label: { marginBottom: SPACING.xxs, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm, color: colors.textPrimary },
  input: {
    minHeight: 48,
    paddingHorizontal: SPACING.sm,
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.borderLine,
    borderRadius: RADIUS.lg,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.md,
    color: colors.textPrimary,
  },
  error: { ...text, marginTop: SPACING.xs, fontSize: FONT_SIZE.sm, color: colors.dangerDark },
  button: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    padding: SPACING.xs,
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.azulTrevandal,
    borderRadius: RADIUS.lg,
  },
  filled: { backgroundColor: colors.azulTrevandal },
  buttonText: {
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.sm,
    color: colors.azulTrevandal,
    textAlign: 'center',
  },
  notice: {
    ...text,
    marginTop: SPACING.md,
    padding: SPACING.sm,
    borderRadius: RADIUS.lg,
    overflow: 'hidden',
    backgroundColor: colors.lightYellow,
    fontSize: FONT_SIZE.sm,
    color: colors.warningDark,
  },
  box: {
    marginTop: SPACING.md,
    padding: BOX_PADDING,
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.borderSutil,
    borderRadius: RADIUS.lg,
  },
  boxTitle: {
    marginBottom: SPACING.xs,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.lg,
    color: colors.textPrimary,
  },
})
