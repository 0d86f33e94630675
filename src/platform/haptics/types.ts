export interface Haptics {
  impact(kind: 'light' | 'medium' | 'heavy'): Promise<void>
  notification(kind: 'success' | 'warning' | 'error'): Promise<void>
}
