import { View, type ViewProps } from 'react-native'

interface KeyViewProps extends ViewProps {
  /** What the keys do, by their names in browsers: "ArrowLeft", "+". */
  keys: Partial<Record<string, () => void>>
}

interface KeyPress {
  nativeEvent: KeyboardEvent
  preventDefault: () => void
}

/** A view that can be used by keyboard while the focus is anywhere in it. */
export function KeyView({ keys, ...props }: KeyViewProps) {
  const press = (event: KeyPress) => {
    const { key, ctrlKey, metaKey, altKey } = event.nativeEvent
    const action = keys[key]
    if (!action || ctrlKey || metaKey || altKey) return
    // The arrows would also scroll the list.
    event.preventDefault()
    action()
  }
  // The toolkit hands the event on, but its types do not know it.
  const events = { onKeyDown: press } as ViewProps
  return <View {...props} {...events} />
}
