import { dropMembershipSaves, queueMembershipSave, waitForMembershipSaves } from './membershipSaves'

test('saves go out one after another, and a refused one does not hold up the next', async () => {
  const log: string[] = []
  let refuse = (_reason: string) => {}
  const first = queueMembershipSave(() => {
    log.push('first')
    return new Promise((_, reject) => (refuse = reject))
  })
  const second = queueMembershipSave(async () => log.push('second'))
  await new Promise(resolve => setTimeout(resolve))
  expect(log).toEqual(['first'])

  refuse('refused')
  await expect(first).rejects.toBe('refused')
  await second
  expect(log).toEqual(['first', 'second'])
})

test('a save without a response holds up the next for 30 seconds', async () => {
  jest.useFakeTimers()
  const failed = expect(queueMembershipSave(() => new Promise(() => {}))).rejects.toThrow()
  const next = jest.fn(async () => {})
  void queueMembershipSave(next)
  await jest.advanceTimersByTimeAsync(29_999)
  expect(next).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(next).toHaveBeenCalled()
  await failed
  jest.useRealTimers()
})

test('signing out drops those that wait, and the next member waits for none of them', async () => {
  let answer = () => {}
  void queueMembershipSave(() => new Promise<void>(resolve => (answer = resolve)))
  const save = jest.fn(async () => 'saved')
  const waiting = queueMembershipSave(save)
  await new Promise(resolve => setTimeout(resolve))

  dropMembershipSaves()
  await expect(queueMembershipSave(async () => 'of the next member')).resolves.toBeTruthy()
  answer()
  await expect(waiting).resolves.toBeUndefined()
  expect(save).not.toHaveBeenCalled()
})

describe('whoever leaves', () => {
  beforeEach(() => void jest.useFakeTimers())
  afterEach(() => void jest.useRealTimers())

  const leave = () => {
    const onLeft = jest.fn()
    void waitForMembershipSaves().then(onLeft)
    return onLeft
  }

  test('waits for all saves, also for one that is added meanwhile', async () => {
    const answers: (() => void)[] = []
    const save = () => new Promise<void>(resolve => answers.push(resolve))
    void queueMembershipSave(save)
    void queueMembershipSave(save)
    const onLeft = leave()
    void queueMembershipSave(save)
    for (const position of [0, 1, 2]) {
      await jest.advanceTimersByTimeAsync(1000)
      expect(onLeft).not.toHaveBeenCalled()
      answers[position]!()
    }
    await jest.advanceTimersByTimeAsync(0)
    expect(onLeft).toHaveBeenCalled()
  })

  test('waits for five seconds at most', async () => {
    void queueMembershipSave(() => new Promise(() => {}))
    const onLeft = leave()
    await jest.advanceTimersByTimeAsync(4999)
    expect(onLeft).not.toHaveBeenCalled()
    await jest.advanceTimersByTimeAsync(1)
    expect(onLeft).toHaveBeenCalled()
  })
})
