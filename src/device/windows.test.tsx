import { act, renderHook } from '@testing-library/react-native'
import { overWindows, useLeaving, useTurn } from './windows'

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

test('on iOS a page of the system waits for a window that the same press closes', async () => {
  jest.useFakeTimers()
  const open = jest.fn(async () => 'photo')
  const window = renderHook(useLeaving, { initialProps: false })
  const answer = overWindows(open)
  window.rerender(true)
  await act(() => jest.advanceTimersByTimeAsync(300))
  expect(open).not.toHaveBeenCalled()
  window.rerender(false)
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(open).toHaveBeenCalledTimes(1)
  await expect(answer).resolves.toBe('photo')
})
