import { fireEvent, screen } from '@testing-library/react-native'
import { StyleSheet, Text } from 'react-native'
import { renderScreen } from '@/start/testing/renderScreen'
import { AppModal } from './AppModal'

// Tests know no measures from the start, like an application that was started in the background.
test('a modal keeps clear of the bars as soon as its window is measured', () => {
  renderScreen(
    <AppModal isVisible label="Question">
      <Text>Really?</Text>
    </AppModal>,
  )
  const insets = { top: 47, right: 0, bottom: 48, left: 0 }
  const frame = { x: 0, y: 0, width: 390, height: 844 }
  const providers = screen.UNSAFE_getAllByType('RNCSafeAreaProvider' as never)
  fireEvent(providers.at(-1)!, 'insetsChange', { nativeEvent: { frame, insets } })

  let room = screen.getByTestId('modal-content').parent
  while (room && !StyleSheet.flatten(room.props.style)?.marginTop) room = room.parent
  expect(room).toHaveStyle({ marginBottom: 48, marginTop: 47 })
})
