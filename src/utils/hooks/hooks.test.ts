import { act, renderHook } from '@testing-library/react-native'
import { useLatestGuard, useOneAtATime } from '.'

test('two presses in one moment act once, and a failed work frees the button', async () => {
  const { result } = renderHook(useOneAtATime)
  let fail = (_error: Error) => {}
  const work = jest.fn(() => new Promise((_, reject) => (fail = reject)))
  let first = Promise.resolve()
  act(() => {
    first = result.current.run(work)
    void result.current.run(work)
  })
  expect(work).toHaveBeenCalledTimes(1)
  expect(result.current.isBusy).toBe(true)

  await act(async () => {
    fail(new Error('refused'))
    await expect(first).rejects.toThrow('refused')
  })
  expect(result.current.isBusy).toBe(false)
  act(() => void result.current.run(work))
  expect(work).toHaveBeenCalledTimes(2)
})

test('only the call begun last counts, and only while its component is there', () => {
  const { result, unmount } = renderHook(useLatestGuard)
  const calls = [result.current.begin(), result.current.begin()]
  expect(calls.map(isLatest => isLatest())).toEqual([false, true])
  unmount()
  expect(calls.map(isLatest => isLatest())).toEqual([false, false])
})
