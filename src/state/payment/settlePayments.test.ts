import { waitFor } from '@testing-library/react-native'
import { secureStorage } from '@/device/secureStorage'
import { userChallengesActions } from '@/engine/store'
import { giveUpWaiting } from '@/start/testing/giveUpWaiting'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { brazeEvents, engagement, MixpanelService } from '@/tracking'
import { tokenOf } from '../../../local-services/requests'
import type { Fault } from '../../../local-services/switchboard'
import { getOwnChallenge, loadChallengeAndParticipation } from '../challenge/openChallenge'
import { openPaymentKey, parseOpenPayment, type OpenPayment, type Stage } from './openPayment'
import { PaymentFlow } from './paymentFlow'
import { PaymentLedger } from './paymentLedger'
import { getNotedChallenges } from './paymentNotes'
import { settlePayments } from './settlePayments'

// Jest loads the phone's card module.
jest.mock('@/device/cardPayment', () => ({
  cardPayment: jest.requireActual('@/device/simulatedCards').simulatedCards,
}))

const [ANN, SHIRT] = [idOf('a', 1), idOf('d', 9)]
const UPDATE = '/payments/order'
const REGISTER = `/core/v3/users/${ANN}/clients`
const token = tokenOf({ _id: ANN })

/** Leaves the phone as it is when the application ends during a payment. */
const leaveOpen = async (
  stage: Stage,
  { card = 'pays', ...payment }: Partial<OpenPayment> & { card?: string } = {},
) => {
  const [product] = await services.get<{ _id: string }[]>(
    `/core/v3/challenges/${SHIRT}/products`,
    token,
  )
  const order = { userId: ANN, productId: product?._id }
  const created = await services.send('POST', '/payments/order', order, token)
  const { _id: orderId, orderSecret } = created as { _id: string; orderSecret: string }
  await services.post('/card-simulator/confirm', { orderSecret, card })
  if (stage === 'paid') {
    const paid = { paymentStatus: 'succeeded' }
    await services.send('PUT', `/payments/order/${orderId}`, paid, token)
  }
  const price = { price: 2500, currency: 'EUR', priceToPay: 2500 }
  const isCompletionDue = stage !== 'paid'
  await new PaymentLedger(ANN, SHIRT).keep({
    ...{ orderId, orderSecret, ...price, clientId: idOf('c', 1), isCompletionDue, stage },
    ...payment,
  })
}

const track = jest.spyOn(MixpanelService, 'track')

/** Starts the application and lists which steps of the payment it sends. */
const start = async () => {
  const store = await startStore(1)
  await services.forgetRequests()
  track.mockClear()
  await settlePayments(store, ANN, await getNotedChallenges(ANN))
  return listSteps()
}
const listSteps = async () =>
  (await services.requests()).flatMap(({ method, path }) => {
    if (method === 'POST' && path.startsWith(REGISTER)) return 'registration'
    return method === 'PUT' && path.startsWith(UPDATE) ? 'update' : []
  })
const countCompletions = () =>
  track.mock.calls.filter(([, of]) => of?.paymentStep === 'paymentCompleted').length

beforeEach(() => new PaymentLedger(ANN, SHIRT).keep(null))

test.each<[Stage, steps: string[], completions: number]>([
  ['sent', ['update', 'registration'], 1],
  ['charged', ['update', 'registration'], 1],
  ['paid', ['registration'], 0],
  // Stripe has charged it after it was last asked.
  ['unpaid', ['update', 'registration'], 1],
])('a start registers a member whose payment was left %s, once', async (...expected) => {
  const [stage, steps, completions] = expected
  await leaveOpen(stage)
  expect(await start()).toEqual(steps)
  expect(countCompletions()).toBe(completions)
  expect(await start()).toEqual([])
})

test('a payment that was not charged registers nobody, and is asked about once more', async () => {
  await leaveOpen('sent', { card: 'declined' })
  expect(await start()).toEqual([])
  expect(await getNotedChallenges(ANN)).toEqual([SHIRT])
  expect(await start()).toEqual([])
  expect(await getNotedChallenges(ANN)).toEqual([])
})

test('a payment that was not charged stays so while Stripe does not respond', async () => {
  await leaveOpen('unpaid', { card: 'declined' })
  await services.arm('/card-simulator/status', { status: 500 })
  expect(await start()).toEqual([])
  const stored = await secureStorage.getItem(openPaymentKey(ANN, SHIRT))
  expect(parseOpenPayment(stored)?.stage).toBe('unpaid')
  expect(await getNotedChallenges(ANN)).toEqual([SHIRT])
  expect(await start()).toEqual([])
  expect(await getNotedChallenges(ANN)).toEqual([])
})

test('another client leaves the payment to the one that was paid', async () => {
  await leaveOpen('paid', { clientId: idOf('c', 2) })
  expect(await start()).toEqual([])
  expect(await getNotedChallenges(ANN)).toEqual([SHIRT])
})

test.each<[string, Omit<Fault, 'path'>, next: string[]]>([
  ['a lost response', { drop: true }, ['registration']],
  ['a failure of the server', { status: 500 }, ['registration']],
  ['a refusal', { status: 400, body: { userMsg: 'payment-required' } }, []],
])('the start after %s sends %j', async (_what, fault, next) => {
  await leaveOpen('paid')
  await services.arm(REGISTER, { method: 'POST', ...fault })
  expect(await start()).toEqual(['registration'])
  expect(await start()).toEqual(next)
})

test('a slow registration is sent again for a further caller, and counts once', async () => {
  await leaveOpen('paid')
  const store = await startStore(1)
  await services.forgetRequests()
  await services.arm(REGISTER, { method: 'POST', delay: 6000 })
  const logEvent = jest.spyOn(engagement, 'logCustomEvent')
  await Promise.all([1, 2, 3].map(() => settlePayments(store, ANN, [SHIRT])))
  expect(await listSteps()).toEqual(['registration', 'registration'])
  const entries = logEvent.mock.calls.filter(
    ([name]) => name === brazeEvents.ACTION_CHALLENGE_ENTERED,
  )
  expect(entries).toHaveLength(1)
})

test('an update that succeeds after its repeat has failed leads on to the registration', async () => {
  await leaveOpen('charged')
  const flow = new PaymentFlow(await startStore(1), ANN, SHIRT)
  await services.arm(UPDATE, { method: 'PUT', delay: 4000 })
  await services.arm(UPDATE, { method: 'PUT', status: 500 })
  const opened = flow.show()
  await waitFor(async () => expect(await listSteps()).toEqual(['update']))
  const timers = jest.spyOn(globalThis, 'setTimeout')
  let hasFailed = false
  flow.subscribe(() => (hasFailed ||= flow.getView().phase === 'unfinished'))
  flow.show()
  while (!hasFailed) {
    await services.requests()
    giveUpWaiting(timers, 5000)
  }
  timers.mockRestore()
  await opened
  expect(flow.getView()).toMatchObject({ phase: 'paid', registration: 'succeeded' })
})

test('a member whom the challenge shows as registered is not registered again', async () => {
  await leaveOpen('paid')
  const payload = { challenge: SHIRT, restart: false }
  await services.post(`${REGISTER}/${idOf('c', 1)}/challenges`, payload, token)
  expect(await start()).toEqual([])
  expect(await secureStorage.getItem(openPaymentKey(ANN, SHIRT))).toBeNull()
})

test('a member whom another screen has registered is left to the page', async () => {
  await leaveOpen('paid')
  const store = await startStore(1)
  store.dispatch(loadChallengeAndParticipation(SHIRT))
  await waitFor(() => expect(getOwnChallenge(store.getState(), SHIRT)).toBeTruthy())
  // The challenge itself does not say so, as after a failed reload.
  store.dispatch(userChallengesActions.challengeRegisterSuccess())
  await settlePayments(store, ANN, [SHIRT])
  expect(await getNotedChallenges(ANN)).toEqual([])
})
