import { useRef } from 'react'
import type { TextInput } from 'react-native'

/**
 * What the keyboard's Enter does in a form: it goes to the next field that is still empty, and sends the form when there
 * is none. `values` are the fields' texts, in their order; the field at `i` takes the props that `keyOf(i)` gives.
 */
export function useFormKeys(values: string[], send: () => void) {
  const fields = useRef<(TextInput | null)[]>([])
  const enter = (from: number) => {
    const order = [...values.keys()]
    const next = [...order.slice(from + 1), ...order.slice(0, from)].find((i) => !values[i])
    if (next === undefined) send()
    else fields.current[next]?.focus()
  }
  return (i: number) => ({
    ref: (field: TextInput | null) => void (fields.current[i] = field),
    onSubmitEditing: () => enter(i),
    returnKeyType: i < values.length - 1 ? ('next' as const) : ('go' as const),
  })
}
