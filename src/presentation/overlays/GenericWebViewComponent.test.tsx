import { fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { openUrl } from '@/platform/openUrl'
import { modalManager } from '@/application/overlays/modalManager'
import { renderInApp } from '../../../test/renderInApp'
import GenericWebViewComponent from './GenericWebViewComponent'

it('asks before it opens the club, and only in the browser', () => {
  const url = 'https://www.trevandal.test/?ir=ElCLUB'
  const onPress = jest.fn()
  const open = jest.spyOn(openUrl, 'open').mockResolvedValue()
  modalManager.openPrompt({ type: 'general.info' })
  renderInApp(
    <GenericWebViewComponent url={url} onPress={onPress}>
      <Text>Club</Text>
    </GenericWebViewComponent>,
  )
  fireEvent.press(screen.getByText('Club'))

  const { prompts } = modalManager.getSnapshot()
  expect(prompts.map(({ title }) => title)).toEqual(['Abrir en navegador'])
  expect(open).not.toHaveBeenCalled()
  prompts[0]!.actions.find(({ label }) => label === 'Abrir enlace')!.perform()
  expect(open).toHaveBeenCalledWith(url)
  expect(onPress).not.toHaveBeenCalled()
})
