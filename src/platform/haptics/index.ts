import { ImpactFeedbackStyle, impactAsync, notificationAsync, NotificationFeedbackType } from 'expo-haptics'
import type { Haptics } from './types'

const impacts = {
  light: ImpactFeedbackStyle.Light,
  medium: ImpactFeedbackStyle.Medium,
  heavy: ImpactFeedbackStyle.Heavy,
}
const notifications = {
  success: NotificationFeedbackType.Success,
  warning: NotificationFeedbackType.Warning,
  error: NotificationFeedbackType.Error,
}

export const haptics: Haptics = {
  impact: (kind) => impactAsync(impacts[kind]),
  notification: (kind) => notificationAsync(notifications[kind]),
}
