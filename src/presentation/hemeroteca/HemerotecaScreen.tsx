import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { Keyboard, ScrollView, Text, TextInput, TouchableOpacity, useWindowDimensions, View } from 'react-native'
import { useGA4Events } from '@/application/analytics/useGA4Events'
import { heading } from '@/presentation/components/heading'
import { isInArchive, LAST_DATE, parseDateParts } from '@/shared/utils/hemerotecaDates'
import { HemerotecaOverlay } from './HemerotecaOverlay'
import { createHemerotecaScreenStyles } from './hemerotecaScreenStyles'
import { MonthCalendar } from './MonthCalendar'

const FIELDS = [
  { part: 'day', label: 'Día', length: 2 },
  { part: 'month', label: 'Mes', length: 2 },
  { part: 'year', label: 'Año', length: 4 },
] as const

const INVALID = 'Ingresa una fecha válida.'
const OUTSIDE = 'La hemeroteca está disponible del 01/10/1916 al 31/12/2000.'
const ERROR_MS = 3000

function partsOf(dateIso: string) {
  const [year, month, day] = dateIso.split('-') as [string, string, string]
  return { day, month, year }
}

/** The newspaper's past: a date is typed or picked, and its edition opens. */
export default function HemerotecaScreen() {
  const isFocused = useIsFocused()
  const { width } = useWindowDimensions()
  const styles = createHemerotecaScreenStyles(width)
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

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.screen}>
        <View style={styles.column}>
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
              <Text style={[styles.buttonText, styles.filledText]}>Consultar edición</Text>
            </TouchableOpacity>
          </View>
          <Text style={styles.notice}>Las imágenes se cargan en línea y no estarán disponibles sin conexión.</Text>

          <MonthCalendar month={month} selected={selected} onMonthChange={setMonth} onSelect={choose} />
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
