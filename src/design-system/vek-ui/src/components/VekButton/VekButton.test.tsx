import { render, screen, userEvent } from '@testing-library/react-native'
import { Gift } from '@/icons'
import { VekButton } from './VekButton'

test.each([
  [{}, 1],
  [{ disabled: true }, 0],
  [{ loading: true }, 0],
  [{ loading: true, icon: <Gift /> }, 0],
])('with %j a press is taken %p times', async (inputs, times) => {
  const onPress = jest.fn()
  render(<VekButton title="Join" onPress={onPress} {...inputs} />)
  await userEvent.press(screen.getByRole('button', { name: 'Join' }))
  expect(onPress).toHaveBeenCalledTimes(times)
})

test.each([
  ['the primary colour', {}, '#FFFFFF'],
  ['yellow', { backgroundColor: '#FFC72F' }, '#1F2020'],
  ['nothing', { backgroundColor: 'transparent' }, '#FFFFFF'],
  ['the disabled colour', { disabled: true }, '#1F2020'],
  ['yellow by a style', { buttonStyle: { backgroundColor: '#FFC72F' } }, '#1F2020'],
  ['yellow, in a colour of its own', { titleStyle: { color: 'red' } }, 'red'],
  [
    'a disabled one in a colour of its own',
    { disabled: true, titleStyle: { color: 'red' }, disabledTitleStyle: { color: 'blue' } },
    'blue',
  ],
])('the title can be read on %s', (_, inputs, color) => {
  render(<VekButton title="Join" onPress={() => {}} backgroundColor="#1278A7" {...inputs} />)
  expect(screen.getByText('Join')).toHaveStyle({ color })
})
