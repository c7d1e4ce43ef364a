import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { getQelStore, showSnackBar, type SnackBarConfig } from '@/state'
import { getTheme } from '@/theme'
import { SnackbarHost, SnackbarView } from '.'

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}

test('a message that comes while another is shown shares the rest of its time', () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] })
  const store = getQelStore()
  const show = (config: Partial<SnackBarConfig>) =>
    act(() => void store.dispatch(showSnackBar(config)))
  const isVisible = () => store.getState().snackbarReducer.isVisible
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <SnackbarHost />
      </SafeAreaProvider>
    </Provider>,
  )
  show({ title: 'Saved' })
  act(() => void jest.advanceTimersByTime(1000))
  show({ title: 'Saved again', duration: 9000 })
  expect(screen.getByText('Saved again')).toBeTruthy()
  act(() => void jest.advanceTimersByTime(1900))
  expect(isVisible()).toBe(true)
  act(() => void jest.advanceTimersByTime(200))
  expect(isVisible()).toBe(false)
})

test.each([
  ['success', 'available'],
  ['warning', 'orange'],
  ['error', 'error'],
  ['neutral', 'disabled'],
  ['info', 'available'],
] as const)('a message of the kind %s is %s', (type, color) => {
  const onClickAction = jest.fn()
  render(
    <SnackbarView
      rightAction={{ rightButtonText: 'Retry', onClickAction }}
      title="Told"
      type={type as 'success'}
    />,
  )
  fireEvent.press(screen.getByRole('button', { name: 'RETRY' }))
  expect(onClickAction).toHaveBeenCalledTimes(1)
  expect(JSON.stringify(screen.toJSON())).toContain(getTheme().colors[color])
})
