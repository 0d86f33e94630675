import { mundialApiService } from '@/infrastructure/api/mundialApiService'
import { useMundialLiveStore } from './useMundialLiveStore'

/** Every match of the tournament, for all who read the store. */
export async function fetchAllFixtures() {
  const fixtures = await mundialApiService.getAllFixtures()
  // A tournament without matches is a fault of the service's, and must not empty the calendar.
  if (!fixtures.length) throw new Error('getAllFixtures → empty')
  useMundialLiveStore.getState().setAllFixtures(fixtures)
  return fixtures
}
