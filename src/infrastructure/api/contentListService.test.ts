import { makeElemento, makeNota } from '../../../test/makeNota'
import { ContentListError, fetchCollectionContentList, fetchSectionContentList } from './contentListService'

const request = jest.spyOn(globalThis, 'fetch')
const report = jest.spyOn(console, 'error').mockImplementation()
beforeEach(() => jest.clearAllMocks())

it('asks for a collection by its trimmed id', async () => {
  request.mockResolvedValue(Response.json([makeElemento()]))
  await expect(fetchCollectionContentList(' PORTADA ')).resolves.toEqual({
    source: { kind: 'collection', id: 'PORTADA' },
    notas: [makeNota()],
    fetchedAt: expect.any(Number),
  })
  expect(request.mock.calls[0]?.[0]).toBe('https://cache.trevandal.test/collections?website=ruredezevuv&_id=PORTADA')
})

it('asks for a section by its path, and tells its status when it fails', async () => {
  request.mockResolvedValue(new Response('', { status: 404 }))
  const error = await fetchSectionContentList('/cultura/mirellandura/').catch((reason) => reason)
  expect(error).toBeInstanceOf(ContentListError)
  expect(error).toMatchObject({ message: 'Section fetch failed: 404', status: 404 })
  expect(request.mock.calls[0]?.[0]).toBe(
    'https://cache.trevandal.test/search/published?website=ruredezevuv&section=%2Fcultura%2Fmirellandura',
  )
  expect(report).toHaveBeenCalledWith('[RE1]', '[contentListService] section fetch failed', {
    slug: 'cultura/mirellandura',
    error: 'Section fetch failed: 404',
  })
})

it('asks nothing without an id or slug', async () => {
  await expect(fetchCollectionContentList(' ')).rejects.toThrow('Collection content list requires id')
  await expect(fetchSectionContentList('//')).rejects.toThrow('Section content list requires slug')
  expect(request).not.toHaveBeenCalled()
})
