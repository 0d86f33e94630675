const mockDevice = new Map<string, string>()
jest.mock('@/platform/keyValue', () => ({
  keyValue: {
    getItem: async (key: string) => mockDevice.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockDevice.set(key, value),
  },
}))

const DAY = 24 * 3_600_000
const NOW = Date.parse('2026-03-04T15:00:00Z')
const KEY = 'notification-inbox-storage'

/** The inbox as after a start of the app. */
function start() {
  jest.resetModules()
  const unit = jest.requireActual<typeof import('./useNotificationInboxStore')>('./useNotificationInboxStore')
  const state = unit.useNotificationInboxStore.getState
  return {
    state,
    restored: unit.inboxRestored,
    async file(id: string) {
      state().addNotification({ title: 'Nación', body: id, data: { id } })
      await unit.inboxRestored
    },
    ids: () => state().notifications.map(({ noteId }) => noteId),
  }
}

beforeEach(() => {
  jest.useFakeTimers({ now: NOW })
  mockDevice.clear()
})

it('puts the tap that starts the app before what the device holds', async () => {
  const first = start()
  await first.file('uno')
  first.state().markAllAsRead()

  await start().file('dos')
  const last = start()
  await last.restored
  expect(last.state().notifications).toMatchObject([
    { noteId: 'dos', read: false },
    { noteId: 'uno', read: true },
  ])
})

it('files one article again only after a quarter of an hour', async () => {
  const inbox = start()
  await inbox.file('uno')
  jest.setSystemTime(NOW + 14 * 60_000)
  await inbox.file('uno')
  expect(inbox.ids()).toEqual(['uno'])
  jest.setSystemTime(NOW + 15 * 60_000)
  await inbox.file('uno')
  expect(inbox.ids()).toEqual(['uno', 'uno'])
})

it('keeps thirty items, each for a week', async () => {
  const inbox = start()
  for (let i = 1; i <= 31; i++) await inbox.file(`n${i}`)
  expect(inbox.ids()).toHaveLength(30)
  expect(inbox.ids()[29]).toBe('n2')
  jest.setSystemTime(NOW + 7 * DAY)
  const later = start()
  await later.restored
  expect(later.ids()).toEqual([])
})

it('starts with what is usable of a damaged inbox', async () => {
  const item = { id: 'a', title: 'Nación', receivedAt: new Date(NOW).toISOString(), noteId: 7, data: null }
  mockDevice.set(KEY, JSON.stringify({ notifications: [null, { id: 'b' }, item], readNoteIds: { 7: 'mañana' } }))
  const inbox = start()
  await inbox.restored
  expect(inbox.state()).toMatchObject({ notifications: [{ id: 'a', noteId: '7', data: {} }], readNoteIds: {} })
})
