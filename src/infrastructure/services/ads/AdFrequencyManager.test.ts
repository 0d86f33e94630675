import AsyncStorage from '@react-native-async-storage/async-storage'
import type { InterstitialSessionStats, InterstitialTrigger } from '@/domain/entities/interstitial'
import type { UserType } from '@/domain/entities/usuario'
import { AdFrequencyManager } from './AdFrequencyManager'
import { getTriggerConfig } from './triggerConfigs'

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)

const MINUTE = 60_000
const sessionStats = {
  sessionStart: 0,
  articlesOpened: 3,
  averageReadingTimeMs: 20_000,
  consecutiveArticleNavigations: 1,
} as InterstitialSessionStats

const refusal = async (manager: AdFrequencyManager, trigger: InterstitialTrigger, userType: UserType = 'anonimo') =>
  (await manager.canShowAd(trigger, { userType, sessionStats }, getTriggerConfig(trigger))).reason

const at = (time: string) => jest.setSystemTime(new Date(`2026-12-22T${time}`))

beforeEach(async () => {
  jest.useFakeTimers()
  at('15:00:00')
  await AsyncStorage.clear()
})

/** Shows ads of every kind, some minutes apart, until there may be no more. */
async function showAll(manager: AdFrequencyManager, userType: UserType, minutesApart: number) {
  for (let shown = 0; ; shown++) {
    const kinds = ['nota_to_nota', 'section_to_nota', 'nota_to_home'] as const
    const trigger = kinds[shown % kinds.length]!
    const reason = await refusal(manager, trigger, userType)
    if (reason) return [shown, reason]
    await manager.registerImpression(trigger)
    jest.setSystemTime(Date.now() + minutesApart * MINUTE)
  }
}

it.each<[time: string, userType: UserType, minutesApart: number, shown: number, refusal: string]>([
  ['14:00:00', 'anonimo', 1, 8, 'hourly-cap'],
  ['18:00:00', 'anonimo', 1, 10, 'hourly-cap'],
  ['05:00:00', 'registrado', 1, 4, 'hourly-cap'],
  ['14:00:00', 'anonimo', 10, 12, 'session-cap'],
  ['03:00:00', 'anonimo', 13, 8, 'session-cap'],
])('from %s on, for "%s", an ad every %d min: %d, then %s', async (time, userType, minutesApart, shown, refusal) => {
  at(time)
  expect(await showAll(new AdFrequencyManager(), userType, minutesApart)).toEqual([shown, refusal])
})

it('waits between two ads, also across a restart, while the session begins anew', async () => {
  await showAll(new AdFrequencyManager(), 'anonimo', 10)
  const manager = new AdFrequencyManager()
  expect(await refusal(manager, 'nota_to_home')).toBeUndefined()
  await manager.registerImpression('nota_to_home')
  jest.setSystemTime(Date.now() + 49_999)
  expect(await refusal(new AdFrequencyManager(), 'nota_to_home')).toBe('global-cooldown')
  jest.setSystemTime(Date.now() + 1)
  expect(await refusal(new AdFrequencyManager(), 'nota_to_home')).toBeUndefined()
})

it.each(['{"hourlyCount":', '[]', '{"hourlyCount":{},"perTrigger":3}'])(
  'starts anew from the damaged record %s',
  async (text) => {
    await AsyncStorage.setItem('interstitial-frequency-state', text)
    expect(await refusal(new AdFrequencyManager(), 'nota_to_home')).toBeUndefined()
  },
)
