import { dropMembershipSaves, queueMembershipSave } from './membershipSaves'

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
