import type { NotifiableSection, NotificationPreferences } from '@/domain/entities/notificacion'
import type { Usuario } from '@/domain/entities/usuario'
import { registerPushTokenWithBackend, updateNotificationPreferences } from '@/infrastructure/api/notificationsApi'
import {
  PERMISSION_REFUSED,
  registerForPushNotificationsAsync,
} from '@/infrastructure/services/notifications/registerForPushNotificationsAsync'
import { safeAsyncStorage } from '@/infrastructure/storage/safeAsyncStorage'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { decodeJson, isRecord } from '@/shared/utils/read'
import { useUserTypeStore } from '../cuenta/useUserTypeStore'
import { createDefaultSectionPreferences } from './notifiableSections'
import {
  preferencesRestored,
  readSectionPreferences,
  useNotificationPreferencesStore,
} from './useNotificationPreferencesStore'

const store = useNotificationPreferencesStore
const currentReader = () => useUserTypeStore.getState().usuario

/** On or off for all sections at once. Never rejects. */
export async function setMasterEnabled(isOn: boolean) {
  const asker = currentReader()
  await preferencesRestored
  if (isOn) {
    try {
      store.setState({ pushToken: await registerForPushNotificationsAsync() })
    } catch (error) {
      if (errorText(error) === PERMISSION_REFUSED) return
      // A device without a token still has its inbox.
      log.warn('[NotificationPreferencesStore] Error solicitando permisos', error)
    }
  }
  const reader = currentReader()
  // The phone may take its time, and the next reader may have a choice of their own.
  if (reader && reader.id !== asker?.id && (await readOwnChoice(reader.id))) return
  switchAll(isOn)
  if (!reader) return
  // The switch answers at once, however slow the connection is.
  void syncWithBackend()
  await keepOwnChoice(reader.id).catch((error: unknown) =>
    log.error('[NotificationPreferencesStore] Error guardando', error),
  )
}

function switchAll(masterEnabled: boolean) {
  const keys = Object.keys(store.getState().sectionPreferences)
  const sectionPreferences = Object.fromEntries(keys.map((key) => [key, masterEnabled]))
  store.setState({ masterEnabled, sectionPreferences, loading: false, initialized: true })
}

/** Keeps the sections as chosen. The answer is about the device: the back end hears of it in the end. Never rejects. */
export async function savePreferences() {
  const reader = currentReader()
  if (!reader) return { success: false, message: 'Usuario no identificado' }
  store.setState({ saving: true })
  try {
    await keepOwnChoice(reader.id)
    await syncWithBackend()
    return { success: true, message: 'Preferencias guardadas correctamente' }
  } catch (error) {
    log.error('[NotificationPreferencesStore] Error guardando', error)
    return { success: false, message: 'Error al guardar las preferencias' }
  } finally {
    store.setState({ saving: false })
  }
}

/** Each reader of this device has a copy of their own choice. */
const keyOf = (userId: string) => `@notification_preferences_${userId}`

async function readOwnChoice(userId: string): Promise<NotificationPreferences | null> {
  const stored = decodeJson(await safeAsyncStorage.getItem(keyOf(userId)))
  if (!isRecord(stored)) return null
  return { masterEnabled: stored.masterEnabled === true, sections: readSectionPreferences(stored.sections) }
}

async function keepOwnChoice(userId: string) {
  const { masterEnabled, sectionPreferences: sections } = store.getState()
  const choice: NotificationPreferences = { masterEnabled, sections }
  if (!(await safeAsyncStorage.setItem(keyOf(userId), JSON.stringify(choice)))) {
    throw new Error('The choice of notifications could not be saved on the device')
  }
}

const LAST_SENT_TOKEN = 'last_sent_push_token'

/**
 * Goes on with the choice of whoever reads now. Notifications start by themselves with a device's first token, but never
 * against a choice that the reader has made.
 */
export async function startFor(reader: Usuario) {
  await initialize(reader.id)
  const hasChosen = (await readOwnChoice(reader.id)) !== null
  // Another reader may have come meanwhile, and has a start of their own.
  if (reader.id !== latestReader) return
  const lastSent = await safeAsyncStorage.getItem(LAST_SENT_TOKEN)
  const { pushToken, isBackendBehind } = store.getState()
  const isNewToken = pushToken !== null && pushToken !== lastSent
  if (isNewToken && !lastSent && !hasChosen) switchAll(true)
  if (isNewToken || isBackendBehind) await syncWithBackend()
}

let latestReader = ''

/** A reader who never chose goes on with what the device has. */
export async function initialize(userId: string, sections: NotifiableSection[] = []) {
  latestReader = userId
  await preferencesRestored
  const own = await readOwnChoice(userId)
  // Another reader may have come meanwhile.
  if (userId !== latestReader) return
  const isKnown = store.getState().initialized && store.getState().userId === userId
  if (store.getState().userId !== userId) {
    store.setState({ userId })
    // The back end still has this device with the choice of the reader before.
    if (own)
      store.setState({ masterEnabled: own.masterEnabled, sectionPreferences: own.sections, isBackendBehind: true })
  }
  if (sections.length && isKnown) store.getState().updateSections(sections)
  else if (sections.length) {
    const held = store.getState().sectionPreferences
    store.setState({ sectionPreferences: { ...createDefaultSectionPreferences(sections), ...held } })
  }
  store.setState({ loading: false, initialized: true })
}

let asked = 0
let running: Promise<void> | undefined

/**
 * Tells the back end what the reader wants. One request at a time, so that the latest choice is also the last to
 * arrive; what fails is sent again at the next start or with the next connection. Never rejects.
 */
export function syncWithBackend() {
  asked++
  store.setState({ isBackendBehind: true })
  running ??= sendLatest().finally(() => (running = undefined))
  return running
}

async function sendLatest() {
  let isTold = false
  for (let sent = 0; sent !== asked;) {
    sent = asked
    const reader = currentReader()
    if (!reader) return
    const { id, ppid, tipoUsuario } = reader
    const identity = [tipoUsuario === 'anonimo' ? ppid : id, ppid, tipoUsuario] as const
    const isNewDevice = await registerOnce(identity)
    const { masterEnabled, sectionPreferences: sections, pushToken } = store.getState()
    const wantsAll = masterEnabled && Object.values(sections).every(Boolean)
    isTold =
      (isNewDevice && wantsAll) ||
      (await updateNotificationPreferences({ masterEnabled, sections }, ...identity, pushToken)).success
  }
  if (isTold) store.setState({ isBackendBehind: false })
}

/** A device that is new to the back end gets everything, so this comes before the reader's wishes. Gives whether it was. */
async function registerOnce(identity: readonly [string, string, Usuario['tipoUsuario']]) {
  const { pushToken } = store.getState()
  if (!pushToken || pushToken === (await safeAsyncStorage.getItem(LAST_SENT_TOKEN))) return false
  const { success } = await registerPushTokenWithBackend(pushToken, ...identity)
  if (success) await safeAsyncStorage.setItem(LAST_SENT_TOKEN, pushToken)
  return success
}
