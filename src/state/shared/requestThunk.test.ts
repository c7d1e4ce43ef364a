import type { Action } from 'redux'
import { getQelStore } from '../getQelStore'
import { LOGOUT_USER_SUCCESS } from './createReducer'
import { requestThunk } from './requestThunk'

const setUp = () => {
  const store = getQelStore()
  const sent: string[] = []
  const note = ({ type }: Action) => sent.push(type)
  const ask = (name: string, key?: string) => {
    let ends = { answer: () => {}, fail: () => {} }
    const outcome = requestThunk({
      key,
      request: { type: `${name} asked` },
      call: () => new Promise<void>((answer, fail) => (ends = { answer, fail })),
      success: () => ({ type: `${name} came` }),
      error: () => ({ type: `${name} failed` }),
    })(note as never, store.getState, undefined)
    return async (end: keyof typeof ends) => {
      ends[end]()
      return (await outcome).status
    }
  }
  return { ask, sent, signOut: () => store.dispatch({ type: LOGOUT_USER_SUCCESS }) }
}

test.each(['answer', 'fail'] as const)('a sign-out drops a call that goes on to %s', async end => {
  const { ask, sent, signOut } = setUp()
  const before = ask('before')
  signOut()
  const after = ask('after')
  expect(await before(end)).toBe('dropped')
  expect(await after(end)).toBe(end === 'fail' ? 'failed' : 'done')
  expect(sent).toEqual([
    'before asked',
    'after asked',
    `after ${end === 'fail' ? 'failed' : 'came'}`,
  ])
})

test('of one key only the latest call counts, also once that one is over', async () => {
  const { ask, sent } = setUp()
  const [early, late, latest, other] = [ask('a', 'x'), ask('b', 'x'), ask('c', 'x'), ask('d', 'y')]
  await early('fail')
  await latest('answer')
  await late('answer')
  await other('answer')
  expect(sent.slice(4)).toEqual(['c came', 'd came'])
})
