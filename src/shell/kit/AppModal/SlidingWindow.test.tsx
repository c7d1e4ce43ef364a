import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { renderScreen } from '@/start/testing/renderScreen'
import { AppModal } from './AppModal'
import { StepModal } from './StepModal'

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

test('for a moment, no touch reaches a modal that opens, nor its next step', async () => {
  const steps = ['first', 'second'].map(key => ({
    key,
    component: <Text testID="step">{key}</Text>,
  }))
  const Question = () => {
    const [activeStep, setActiveStep] = useState('first')
    const goOn = () => setActiveStep('second')
    return <StepModal {...{ activeStep, steps }} isVisible label="Question" onClose={goOn} />
  }
  // The last of several views in the same place takes the touches.
  const expectOnTop = (name: string) =>
    waitFor(() => {
      const views = screen.getAllByTestId(/step|modal-content|touch-guard/)
      expect(views.at(-1)).toHaveProp('testID', name)
    })
  renderScreen(<Question />)
  await expectOnTop('touch-guard')
  await expectOnTop('step')
  fireEvent.press(screen.getByRole('button'))
  await expectOnTop('touch-guard')
  await expectOnTop('step')
})
