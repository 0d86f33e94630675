import { act, renderHook } from '@testing-library/react-native'
import { useClubModal, useExperienceModal, useWebViewModal, WebViewModalProvider } from './WebViewModalProvider'

it('holds the page that was asked for last', () => {
  const { result } = renderHook(
    () => ({ page: useWebViewModal(), experiences: useExperienceModal(), club: useClubModal() }),
    { wrapper: WebViewModalProvider },
  )
  act(() => result.current.experiences.openModal())
  expect(result.current.page).toMatchObject({ isModalOpen: true, url: 'https://experiencias.trevandal.test' })
  act(() => result.current.club.openModal())
  expect(result.current.page.url).toBe('https://club.trevandal.test/#/home')
  act(() => result.current.club.closeModal())
  expect(result.current.page).toMatchObject({ isModalOpen: false, url: '' })
})

it.each([useWebViewModal, useExperienceModal, useClubModal])('%p needs the provider', (useModal) => {
  jest.spyOn(console, 'error').mockImplementation()
  expect(() => renderHook(() => useModal())).toThrow('useWebViewModal must be used within a WebViewModalProvider')
})
