import * as Notifications from 'expo-notifications'
import type { Push, PushTap } from './types'

const toTap = ({ notification, actionIdentifier }: Notifications.NotificationResponse): PushTap => ({
  notification,
  isDefaultAction: actionIdentifier === Notifications.DEFAULT_ACTION_IDENTIFIER,
})

export const push: Push = {
  setForegroundHandler: (handleNotification) => Notifications.setNotificationHandler({ handleNotification }),
  async createChannel() {
    await Notifications.setNotificationChannelAsync('default', {
      name: 'default',
      importance: Notifications.AndroidImportance.MAX,
      vibrationPattern: [0, 250, 250, 250],
      lightColor: '#FF231F7C',
    })
  },
  hasPermission: async () => (await Notifications.getPermissionsAsync()).granted,
  isDenied: async () => (await Notifications.getPermissionsAsync()).status === Notifications.PermissionStatus.DENIED,
  requestPermission: async () => (await Notifications.requestPermissionsAsync()).granted,
  getToken: async (projectId) => (await Notifications.getExpoPushTokenAsync({ projectId })).data,
  subscribe({ onReceived, onTapped }) {
    const received = Notifications.addNotificationReceivedListener(onReceived)
    const tapped = Notifications.addNotificationResponseReceivedListener((response) => onTapped(toTap(response)))
    return () => {
      received.remove()
      tapped.remove()
    }
  },
  getLaunchTap() {
    const response = Notifications.getLastNotificationResponse()
    return response && toTap(response)
  },
  clearLaunchTap: () => Notifications.clearLastNotificationResponse(),
}
