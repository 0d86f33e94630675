import { fireEvent, screen } from '@testing-library/react-native'
import { ga4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'
import { renderInApp } from '../../../test/renderInApp'
import { SearchInputWithQuery } from './SearchInputWithQuery'

it('hands on each new search once, without the blanks around it', () => {
  const logSearch = jest.spyOn(ga4Bridge, 'logSearch')
  const onSearchComplete = jest.fn()
  renderInApp(<SearchInputWithQuery onSearchComplete={onSearchComplete} />, { inFrame: true })
  const field = screen.getByLabelText('Campo de búsqueda')
  const submit = () => fireEvent.press(screen.getByLabelText('Buscar'))

  fireEvent.changeText(field, '  ')
  submit()
  fireEvent.changeText(field, ' tren ')
  submit()
  submit()
  expect(onSearchComplete.mock.calls).toEqual([['tren']])
  expect(logSearch.mock.calls).toEqual(Array(2).fill([{ search_term: 'tren' }]))

  fireEvent.press(screen.getByLabelText('Limpiar búsqueda'))
  expect(field).toHaveProp('value', '')
  expect(onSearchComplete).toHaveBeenCalledTimes(1)
})
