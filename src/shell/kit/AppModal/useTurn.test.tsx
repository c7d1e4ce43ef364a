import { act, renderHook } from '@testing-library/react-native'
import { useTurn } from './useTurn'

test('on iOS a window that opens while another closes waits until that one has gone', () => {
  jest.useFakeTimers()
  const first = renderHook(useTurn, { initialProps: true })
  const second = renderHook(useTurn, { initialProps: false })
  second.rerender(true)
  expect([first.result.current, second.result.current]).toEqual([true, false])
  first.rerender(false)
  expect([first.result.current, second.result.current]).toEqual([false, false])
  act(() => void jest.runAllTimers())
  expect([first.result.current, second.result.current]).toEqual([false, true])
  // One that is closed before its turn leaves the queue to the others.
  first.rerender(true)
  first.rerender(false)
  act(() => void jest.runAllTimers())
  expect([first.result.current, second.result.current]).toEqual([false, true])
})
