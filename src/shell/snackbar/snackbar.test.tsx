import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { renderScreen } from '@/start/testing/renderScreen'
import { showSnackBar, type SnackBarConfig } from '@/state'
import { getTheme } from '@/theme'
import { SnackbarHost, SnackbarView } from '.'

test('a message that comes while another is shown shares the rest of its time', () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] })
  const { store } = renderScreen(<SnackbarHost />)
  const show = (config: Partial<SnackBarConfig>) =>
    act(() => void store.dispatch(showSnackBar(config)))
  const isVisible = () => store.getState().snackbarReducer.isVisible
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
