import { useClubBenefitDetailStore } from './clubBenefitDetailStore'
import { CLUB_FRESH_MS, useClubBenefitsByCatStore } from './clubBenefitsByCatStore'

jest.useFakeTimers()
jest.spyOn(console, 'error').mockImplementation()

const request = jest.spyOn(globalThis, 'fetch')
const answer = (data: unknown, status = 200) =>
  request.mockImplementation(async () => Response.json({ data }, { status }))

const benefit = { id: '12', beneficio: '2x1 en postres', marca: 'Café Luna' }
const catalogue = [
  { id: 3, categoria: 'Restaurantes', beneficios: [benefit, { beneficio: 'Sin número' }, 'basura'] },
  { id: 4, categoria: 'Antojos', beneficios: [benefit] },
]

beforeEach(() => {
  request.mockReset()
  useClubBenefitsByCatStore.setState(useClubBenefitsByCatStore.getInitialState(), true)
  useClubBenefitDetailStore.setState(useClubBenefitDetailStore.getInitialState(), true)
})

it('keeps the catalogue for a day, and longer when the club does not answer', async () => {
  const { fetchIfStale } = useClubBenefitsByCatStore.getState()
  const read = () => useClubBenefitsByCatStore.getState()
  answer(catalogue)
  await fetchIfStale()
  await fetchIfStale()
  expect(request).toHaveBeenCalledTimes(1)
  expect(read().categories.map(({ beneficios }) => beneficios.length)).toEqual([1, 1])
  expect(read().benefitIndex[12]).toMatchObject({ byCat: benefit, categoryId: '4', categoryName: 'Antojos' })

  jest.advanceTimersByTime(CLUB_FRESH_MS)
  for (const broken of [null, { lista: [] }, []]) {
    answer(broken)
    await fetchIfStale()
    expect(read()).toMatchObject({ isLoading: false, error: expect.any(String) })
    expect(read().categories).toHaveLength(2)
  }
  expect(request).toHaveBeenCalledTimes(4)
})

it('shows an incomplete benefit at once, and asks for it again until it is whole', async () => {
  const { fetchDetail, getCached, isFresh } = useClubBenefitDetailStore.getState()
  answer({ ...benefit, id: 12, terms_conditions: ['Uno por mesa.', null] })
  await fetchDetail(12)
  expect(getCached(12)).toMatchObject({
    marca: 'Café Luna',
    brand: { name: '' },
    terms_conditions: ['Uno por mesa.'],
  })
  expect(isFresh(12)).toBe(false)

  answer({ ...benefit, description: '' })
  await fetchDetail(12)
  await fetchDetail(12)
  expect(request).toHaveBeenCalledTimes(2)

  answer(null)
  await fetchDetail(99)
  expect(useClubBenefitDetailStore.getState().errorIds[99]).toBeTruthy()
})
