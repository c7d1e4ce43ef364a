import type { ReactNode } from 'react'
import { act, renderHook } from '@testing-library/react-native'
import { closeBelow, overWindows, useLastTurn, useLeaving, useTurn, WindowQueue } from './windows'

const startQueue = () => {
  const queue: (() => void)[] = []
  const wrapper = ({ children }: { children: ReactNode }) => (
    <WindowQueue.Provider value={queue}>{children}</WindowQueue.Provider>
  )
  return { queue, wrapper }
}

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
  // A modal that is closed before its turn leaves the queue to the others.
  first.rerender(true)
  first.rerender(false)
  act(() => void jest.runAllTimers())
  expect([first.result.current, second.result.current]).toEqual([false, true])
})

test('on iOS each modal leaves its own place, also in a browser, where the crash reporter wraps functions', () => {
  jest.useFakeTimers()
  const start = setTimeout
  const wrap = (each: unknown) => (typeof each === 'function' ? () => each() : each)
  const timers = jest
    .spyOn(global, 'setTimeout')
    .mockImplementation((run, delay, ...given) => start(run, delay, ...given.map(wrap)) as never)
  const { queue, wrapper } = startQueue()
  const first = renderHook(useTurn, { initialProps: true, wrapper })
  const second = renderHook(useTurn, { initialProps: true, wrapper })
  first.rerender(false)
  act(() => void jest.runAllTimers())
  expect([second.result.current, queue.length]).toEqual([true, 1])
  timers.mockRestore()
})

test('on iOS an open window gives up its last turn to one that comes later, and is back after it', () => {
  jest.useFakeTimers()
  const { wrapper } = startQueue()
  const last = renderHook(useLastTurn, { initialProps: true, wrapper })
  const other = renderHook(useTurn, { initialProps: false, wrapper })
  const turns = [true, false].map(isOtherWanted => {
    other.rerender(isOtherWanted)
    act(() => void jest.runAllTimers())
    return [last.result.current, other.result.current]
  })
  expect(turns).toEqual([
    [false, true],
    [true, false],
  ])
})

test('on iOS a window stays until the one over it has gone, which leaves the place to others', () => {
  jest.useFakeTimers()
  const { queue, wrapper } = startQueue()
  const over = renderHook(useTurn, { initialProps: true, wrapper })
  const close = jest.fn()
  closeBelow(queue, close)
  over.rerender(false)
  const next = renderHook(useTurn, { initialProps: true, wrapper })
  expect([close.mock.calls.length, next.result.current]).toEqual([0, false])
  act(() => void jest.runAllTimers())
  expect([close.mock.calls.length, next.result.current]).toEqual([1, true])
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
