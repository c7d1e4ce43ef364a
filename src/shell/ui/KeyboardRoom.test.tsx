import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, Platform, Text } from 'react-native'
import { KeyboardRoom } from './KeyboardRoom'

jest.mock('@/config/platform', () => ({ isAndroid: true }))

test('on Android the room of the keyboard is given back when it closes', async () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const tell = (event: string, screenY: number) =>
    act(async () => DeviceEventEmitter.emit(event, { endCoordinates: { screenY } }))
  render(
    <KeyboardRoom testID="room">
      <Text>field</Text>
    </KeyboardRoom>,
  )
  const room = screen.getByTestId('room')
  await act(async () =>
    fireEvent(room, 'layout', {
      persist: () => {},
      nativeEvent: { layout: { x: 0, y: 24, width: 360, height: 776 } },
    }),
  )
  await tell('keyboardDidShow', 500)
  expect(room).toHaveStyle({ paddingBottom: 300 })
  // For a closed keyboard, Android reports the height between the system bars.
  await tell('keyboardDidHide', 728)
  expect(room).toHaveStyle({ paddingBottom: 0 })
})
