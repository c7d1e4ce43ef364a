import { limitWait, PATIENCE } from './patience'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test('a request that outlasts the time in the background can still be answered', () => {
  const giveUp = jest.fn()
  limitWait(giveUp)
  const stop = limitWait(giveUp)
  jest.setSystemTime(Date.now() + 10 * PATIENCE)
  jest.advanceTimersByTime(PATIENCE)
  expect(giveUp).not.toHaveBeenCalled()
  stop()
  jest.advanceTimersByTime(PATIENCE)
  expect(giveUp).toHaveBeenCalledTimes(1)
})
