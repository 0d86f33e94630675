import type { ReactNode } from 'react'
import { Pressable, ScrollView, Text, View } from 'react-native'
import type { UserProfileStyles } from './userProfileStyles'

interface Option {
  value: string
  /** Stands before the text. */
  mark: ReactNode
  text: string
  note?: string
}

interface OptionPickerProps {
  title: string
  options: Option[]
  chosen: string
  onChoose: (value: string) => void
  styles: UserProfileStyles
}

/** A list to choose one entry from, in the flow of a form. */
export const OptionPicker = ({ title, options, chosen, onChoose, styles }: OptionPickerProps) => (
  <View role="radiogroup" aria-label={title} style={styles.picker}>
    <Text style={styles.pickerTitle}>{title}</Text>
    <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.pickerList}>
      {options.map(({ value, mark, text, note }, i) => {
        const isChosen = value === chosen
        return (
          <Pressable
            key={value}
            role="radio"
            aria-checked={isChosen}
            aria-label={note ? `${text} ${note}` : text}
            onPress={() => onChoose(value)}
            style={({ pressed }) => [
              styles.option,
              i === options.length - 1 && styles.lastOption,
              isChosen && styles.chosenOption,
              pressed && styles.pressed,
            ]}
          >
            {mark}
            <View style={styles.grow}>
              <Text style={[styles.optionText, isChosen && styles.chosenText]}>{text}</Text>
              {note && <Text style={styles.optionCode}>{note}</Text>}
            </View>
            {isChosen && (
              <View aria-hidden style={styles.check}>
                <Text style={styles.checkText}>✓</Text>
              </View>
            )}
          </Pressable>
        )
      })}
    </ScrollView>
  </View>
)
