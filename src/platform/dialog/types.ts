export interface DialogButton {
  text: string
  onPress?: () => void
  /** "cancel" is also what leaving the dialog means. */
  style?: 'default' | 'cancel' | 'destructive'
}

export interface Dialog {
  /** Without buttons there is one, "OK". */
  alert(title: string, message?: string, buttons?: DialogButton[]): void
}
