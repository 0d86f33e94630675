import { act, screen } from '@testing-library/react-native'
import { ga4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'
import hemerotecaService from '@/infrastructure/services/hemeroteca/HemerotecaService'
import { renderInApp } from '../../../test/renderInApp'
import { HemerotecaFlipbookView } from './HemerotecaFlipbookView'

const logResult = jest.spyOn(ga4Bridge, 'logHemerotecaEditionResult').mockResolvedValue()
const getPages = jest.spyOn(hemerotecaService, 'getSignedPageData')

beforeEach(() => jest.clearAllMocks())

it('says that a date has no edition, to the reader and to analytics', async () => {
  getPages.mockResolvedValue([])
  renderInApp(<HemerotecaFlipbookView visible dateIso="1950-03-01" />)
  await act(() => jest.advanceTimersByTimeAsync(0))
  expect(screen.getByText('No se han encontrado registros de la fecha solicitada.')).toBeOnTheScreen()
  const published = { publication_year: 1950, publication_month: 3 }
  expect(logResult.mock.calls).toEqual([[{ status: 'empty', ...published, page_count: 0 }]])
})

it.each([
  ['ends', () => Promise.resolve([])],
  ['fails', () => Promise.reject(new Error('offline'))],
])('forgets an edition that is closed while it loads, and is silent when its load %s', async (_, end) => {
  const clear = jest.spyOn(hemerotecaService, 'clearSignedPageSession')
  getPages.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 1000)).then(end))
  renderInApp(<HemerotecaFlipbookView visible dateIso="1950-03-01" />)
  await act(() => jest.advanceTimersByTimeAsync(500))
  clear.mockClear()
  screen.unmount()
  expect(clear).toHaveBeenCalledWith('1950-03-01')
  await jest.advanceTimersByTimeAsync(1000)
  expect(getPages).toHaveBeenCalledTimes(1)
  expect(logResult).not.toHaveBeenCalled()
})
