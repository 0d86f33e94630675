import { device } from '@/platform/device'
import { push } from '@/platform/push'
import { setting } from '@/shared/config/settings'

export const PERMISSION_REFUSED = 'Permission not granted to get push token for push notification!'

/** The address at which this device is reached, once the reader allows it. */
export async function registerForPushNotificationsAsync() {
  // Before anything can fail: the reader finds the app's notifications in the phone's settings by this channel.
  await push.createChannel()
  if (!device.isPhysical) throw new Error('Must use physical device for push notifications')
  if (!(await push.hasPermission()) && !(await push.requestPermission())) throw new Error(PERMISSION_REFUSED)
  const projectId = setting('PUSH_PROJECT_ID')
  if (!projectId) throw new Error('Project ID not found')
  return push.getToken(projectId)
}
