import { createResource, keepUnchanged, type ResourceNews } from './resource'

type Entry = { id: string; text: string }
const entry = (id: string, text = id): Entry => ({ id, text })

function setUp(isUsable?: (data: Entry[]) => boolean) {
  const state: ResourceNews<Entry[]> = {}
  const answers: { resolve: (data: Entry[]) => void; reject: (error: Error) => void }[] = []
  const resource = createResource<Entry[]>({
    name: 'entries',
    fetch: () => new Promise((resolve, reject) => answers.push({ resolve, reject })),
    freshMs: 1000,
    held: () => ({ data: state.data, fetchedAt: state.fetchedAt ?? 0 }),
    publish: (news) => Object.assign(state, news),
    isUsable,
  })
  return { state, answers, resource }
}
const settle = () => new Promise((resolve) => setTimeout(resolve))

it('asks once, however many want it, and drops what comes after it was cancelled', async () => {
  const { state, answers, resource } = setUp()
  void resource.load()
  void resource.load(true)
  await settle()
  expect(answers).toHaveLength(1)
  resource.cancel()
  const next = resource.load()
  await settle()
  answers[1]!.resolve([entry('new')])
  await next
  answers[0]!.resolve([entry('old')])
  await settle()
  expect(state).toMatchObject({ data: [entry('new')], loading: false, error: null })
  await resource.load()
  expect(answers).toHaveLength(2)
})

it('keeps what is held when a refresh fails or comes back empty', async () => {
  const { state, answers, resource } = setUp((data) => data.length > 0)
  void resource.load()
  await settle()
  answers[0]!.resolve([entry('a')])
  await settle()
  jest.spyOn(console, 'error').mockImplementation()
  for (const fail of [() => answers[1]!.reject(new Error('down')), () => answers[2]!.resolve([])]) {
    void resource.load(true)
    await settle()
    fail()
    await settle()
    expect(state).toMatchObject({ data: [entry('a')], loading: false, error: expect.any(String) })
  }
})

it('keeps unchanged entries the same objects when others come before them', () => {
  const before = [entry('a'), entry('b')]
  const after = keepUnchanged(before, [entry('new'), entry('a'), entry('b', 'changed')])
  expect(after[1]).toBe(before[0])
  expect(after[2]).toEqual(entry('b', 'changed'))
  expect(keepUnchanged(before, [entry('a'), entry('b')])).toBe(before)
})
