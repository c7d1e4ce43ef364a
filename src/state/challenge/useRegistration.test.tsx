import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { userChallengesActions } from '@/engine/store'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { engagement } from '@/tracking'
import { logout } from '../users/session'
import { loadChallengeAndParticipation } from './openChallenge'
import { useRegistration } from './useRegistration'

const patiently = { timeout: 20_000 }
const challengeId = idOf('d', 1)
const REGISTRATION = { method: 'POST', path: `/core/v3/users/${idOf('a', 1)}/clients` }

const mount = async (fault?: object) => {
  const store = await startStore(1)
  if (fault) await services.post('/dev/faults', { ...REGISTRATION, ...fault })
  store.dispatch(loadChallengeAndParticipation(challengeId))
  const logged = jest.spyOn(engagement, 'logCustomEvent').mockClear()
  const callbacks = { onSuccess: jest.fn(), onFailure: jest.fn() }
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  )
  const own = renderHook(() => useRegistration({ challengeId, ...callbacks }), { wrapper })
  act(() => own.result.current.register())
  const ended = () => waitFor(() => expect(own.result.current.isRunning).toBe(false), patiently)
  return { ...callbacks, ended, logged, own, store, wrapper }
}

test.each([
  ['answered', undefined],
  ['whose answer is cut off', { cut: true }],
])('a registration %s is one success, and only for its caller', async (_how, fault) => {
  const { ended, logged, onFailure, onSuccess, own, wrapper } = await mount(fault)
  const other = renderHook(() => useRegistration({ challengeId, onSuccess }), { wrapper })
  act(() => own.result.current.register())
  await ended()
  expect(own.result.current).toMatchObject({ error: null, hasSucceeded: true })
  expect(other.result.current.hasSucceeded).toBe(false)
  expect(onSuccess).toHaveBeenCalledTimes(1)
  expect(onFailure).not.toHaveBeenCalled()
  expect(logged.mock.calls).toEqual([
    ['action_challenge_entered', { challengeId, clientId: idOf('c', 1) }],
  ])
})

test.each([
  [{ status: 500 }, true],
  [{ status: 400, body: { userMsg: 'already-registered' } }, 'already-registered'],
  [{ status: 400, body: { userMsg: 'wrong-code' } }, 'wrong-code'],
])('a refusal %j that has registered nobody is the failure %s', async (fault, error) => {
  const { ended, logged, onFailure, own } = await mount(fault)
  await ended()
  expect(own.result.current).toMatchObject({ error, hasSucceeded: false })
  expect(onFailure.mock.calls).toEqual([[error]])
  expect(logged).not.toHaveBeenCalled()
})

test.each([
  ['another challenge', loadChallengeAndParticipation(idOf('d', 2))],
  ['a sign-out', logout()],
])('%s ends it without an outcome', async (_what, action) => {
  const { ended, onFailure, onSuccess, own, store } = await mount({ delay: 'forever' })
  await act(async () => store.dispatch(action as never))
  await ended()
  expect(own.result.current).toMatchObject({ error: null, hasSucceeded: false })
  expect([...onSuccess.mock.calls, ...onFailure.mock.calls]).toEqual([])
})

test('a success is logged also after its caller has gone and the flags were cleared', async () => {
  const { logged, onSuccess, own, store } = await mount()
  own.unmount()
  store.dispatch(userChallengesActions.resetUserChallenges())
  await waitFor(() => expect(logged).toHaveBeenCalledTimes(1), patiently)
  expect(onSuccess).not.toHaveBeenCalled()
})
