import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { ScreenNames } from '@/config/routes'
import { secureStorage } from '@/device/secureStorage'
import type { RequestHandle } from '@/engine/api'
import { resetsActions } from '@/engine/store'
import { renderScreen } from '@/start/testing/renderScreen'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { login, logout, type QelStore } from '@/state'
import { openPaymentKey } from '@/state/payment/openPayment'
import { MixpanelService } from '@/tracking'
import { FIRST_ADDED } from '../../../../local-services/data/sample'
import { tokenOf } from '../../../../local-services/requests'
import type { Fault } from '../../../../local-services/switchboard'
import { ChallengeScreen } from '../tabs/challenges/page/ChallengeScreen'

jest.mock('@/shell/kit/HtmlWebView/HtmlWebView', () => ({ HtmlWebView: () => null }))
// Jest loads the phone's card module. These tests pay with the browser's simulated cards instead.
jest.mock('@/device/cardPayment', () => ({
  cardPayment: jest.requireActual('@/device/simulatedCards').simulatedCards,
}))

let mockAnswersMayCome: Promise<void> | undefined
jest.mock('@/engine/api/payments', () => {
  const { PaymentsApi } = jest.requireActual('@/engine/api/payments')
  return {
    PaymentsApi: class extends PaymentsApi {
      constructor(...settings: unknown[]) {
        super(...settings)
        for (const name of ['checkCoupon', 'createOrder']) {
          const call = this[name]
          this[name] = async (inputs: unknown) => {
            const handle: RequestHandle = await call(inputs)
            await mockAnswersMayCome
            return handle
          }
        }
      }
    },
  }
})

const patiently = { timeout: 20_000 }
const [ANN, BEN] = [idOf('a', 1), idOf('a', 2)]
const [SHIRT, MARATHON, FREE] = [idOf('d', 9), idOf('d', 10), idOf('d', 11)]
const KEY = openPaymentKey(ANN, SHIRT)

const CONFIRM = { path: '/card-simulator/confirm' }
const STATUS = { path: '/card-simulator/status' }
const ORDER = { method: 'POST', path: '/payments/order' }
const UPDATE = { method: 'PUT', path: '/payments/order' }
const REGISTER = { method: 'POST', path: `/core/v3/users/${ANN}/clients` }

const THANKS = 'Thank you for your order!'
const ERROR_LINE = /^Something went wrong/
const UNDECIDED = /^We do not know yet/
const UNFINISHED = /^Your card has been charged/
const NOT_REGISTERED = 'We could not register you'

const arm = (fault: Fault) => services.post('/dev/faults', fault)
const see = (text: string | RegExp) => screen.findByText(text, {}, patiently)
const press = async (name: string | RegExp, role = 'button') => {
  const controls = await screen.findAllByRole(role, { name, disabled: false }, patiently)
  // Presses the last match, since the page under the checkout has a back button too.
  fireEvent.press(controls.at(-1)!)
}
const requests = () => services.requests()
const count = async ({ method = 'POST', path }: Fault) =>
  (await requests()).filter(each => each.method === method && each.path.startsWith(path)).length
const sent = (call: Fault) => waitFor(async () => expect(await count(call)).toBe(1), patiently)
const charges = () => services.get<unknown[]>('/dev/charges')
const stage = async () => JSON.parse((await secureStorage.getItem(KEY)) ?? '{}').stage
const chargeLate = () =>
  services.send('PATCH', `/dev/records/orders/${idOf('7', FIRST_ADDED)}`, {
    cardStatus: 'succeeded',
  })

const open = async (id = SHIRT, store?: QelStore) =>
  renderScreen(ChallengeScreen, { params: { id }, store: store ?? (await startStore(1)) })
type Page = Awaited<ReturnType<typeof open>>

const reachOrder = async () => {
  await press('Join the challenge')
  await see(/^Price: /)
  await press('Pay by card')
}
const pay = async (card = 'pays') => {
  await press(new RegExp(card), 'radio')
  await press('Pay')
}
const restart = async () => {
  screen.unmount()
  return open()
}
const openAnother = ({ navigation }: Page, id: string) =>
  act(() => navigation.navigate(ScreenNames.CHALLENGE_DETAILS, { id }))
const signInAs = async ({ store }: Page, id: string) => {
  screen.unmount()
  await store.dispatch(logout())
  await store.dispatch(login({ id, token: tokenOf({ _id: id }) }))
  return open(SHIRT, store)
}

/**
 * Lets calls to the payments service go out, but holds their responses until the returned function
 * is called.
 */
const holdAnswers = () => {
  let release = () => {}
  mockAnswersMayCome = new Promise<void>(resolve => (release = resolve))
  return release
}

const storageOperations = { ...secureStorage }
const track = jest.spyOn(MixpanelService, 'track')
const expectPaidOnce = async (orders = 1) => {
  await see('You are registered')
  expect(await charges()).toMatchObject([{ amount: 2500, member: ANN }])
  expect(await count(ORDER)).toBe(orders)
  const completions = track.mock.calls.filter(([, of]) => of?.paymentStep === 'paymentCompleted')
  expect(completions).toMatchObject([['Payment flow', { finalPrice: '€25.00' }]])
  await waitFor(async () => expect(await stage()).toBeUndefined(), patiently)
}

beforeEach(async () => {
  track.mockClear()
  mockAnswersMayCome = undefined
  await secureStorage.removeItem(KEY)
})

describe('a charged card ends in a registration', () => {
  const ways: Record<string, (page: Page) => Promise<unknown>> = {
    'the register button': async () => {
      await press(/Close|Contact support/)
      await press('Join the challenge')
    },
    'a refresh': async ({ store }) =>
      act(() => {
        const challenge = store.getState().challenge.details.data
        store.dispatch(resetsActions.resetRelatedChallengeData({ challenge }))
      }),
    'another challenge': async page => {
      openAnother(page, MARATHON)
      await see('From €15.00')
      await press('Join the challenge')
      await see('Choose your offer')
      openAnother(page, SHIRT)
    },
    'another try': () => press('Try again'),
    'a restart': restart,
    'signing out and in': page => signInAs(page, ANN),
  }
  const lostAnswers = [
    { ...CONFIRM, cut: true },
    { ...STATUS, status: 500 },
  ]

  test.each<[string, way: string, Fault[], string | RegExp]>([
    ['no word on the confirmation', 'the register button', lostAnswers, UNDECIDED],
    ['no word on the confirmation', 'a restart', lostAnswers, UNDECIDED],
    ['a refused update', 'another challenge', [{ ...UPDATE, status: 500 }], UNFINISHED],
    ['a refused update', 'another try', [{ ...UPDATE, status: 500 }], UNFINISHED],
    ['a lost update', 'a refresh', [{ ...UPDATE, cut: true }], UNFINISHED],
    ['an empty update', 'signing out and in', [{ ...UPDATE, body: {} }], UNFINISHED],
    ['a refused registration', 'a restart', [{ ...REGISTER, status: 500 }], NOT_REGISTERED],
  ])('after %s, by way of %s', async (_what, way, faults, message) => {
    const page = await open()
    await reachOrder()
    for (const fault of faults) await arm(fault)
    await pay()
    await see(message)
    await ways[way]!(page)
    await see(THANKS)
    await expectPaidOnce()
    expect(await count(CONFIRM)).toBe(1)
  })

  test.each([CONFIRM, REGISTER])('at once when the answer of $path is lost', async call => {
    await open()
    await reachOrder()
    await arm({ ...call, cut: true })
    await pay()
    await see(THANKS)
    await expectPaidOnce()
  })

  test('when the help site has been seen after a refused registration', async () => {
    const { navigation } = await open()
    await reachOrder()
    await arm({ ...REGISTER, status: 500 })
    await pay()
    await press('Contact support')
    expect(navigation.getCurrentRoute()?.params).toMatchObject({ absolute: true })
    act(() => navigation.goBack())
    await press('Join the challenge')
    await expectPaidOnce()
  })

  test('when the challenge has ended meanwhile', async () => {
    await open()
    await reachOrder()
    await arm({ ...UPDATE, status: 500 })
    await pay()
    await see(UNFINISHED)
    const timeframe = { end: new Date(Date.now() - 1000).toISOString() }
    await services.send('PATCH', `/dev/records/challenges/${SHIRT}`, { timeframe })
    await restart()
    await see(THANKS)
    expect(await charges()).toHaveLength(1)
  })

  test.each([
    ['the update', UPDATE],
    ['the registration', REGISTER],
  ])('when %s is never answered, and the checkout is opened again', async (_what, call) => {
    await open()
    await reachOrder()
    await arm({ ...call, delay: 'forever' })
    await pay()
    await sent(call)
    await press('Close')
    await press('Join the challenge')
    await see(THANKS)
    await expectPaidOnce()
    expect(await count(call)).toBe(2)
  })
})

test.each([
  ['the update', UPDATE],
  ['the registration', REGISTER],
])('a page that is left and opened again during %s sends nothing twice', async (_what, call) => {
  const { store } = await open()
  await reachOrder()
  await arm({ ...call, delay: 1500 })
  await pay()
  await sent(call)
  screen.unmount()
  await open(SHIRT, store)
  await see(THANKS)
  await expectPaidOnce()
  expect([await count(UPDATE), await count(REGISTER)]).toEqual([1, 1])
})

test.each([
  ['also for another page of it', true],
  ['also without its page', false],
])('a free order counts after another challenge has opened, %s', async (_how, isOrderedAgain) => {
  const order = async () => {
    await press('Join the challenge')
    await press('Confirm my place')
  }
  const page = await open(FREE)
  const release = holdAnswers()
  await order()
  await sent(ORDER)
  openAnother(page, MARATHON)
  await see('From €15.00')
  if (isOrderedAgain) {
    openAnother(page, FREE)
    await order()
  }
  release()
  await sent(REGISTER)
  if (!isOrderedAgain) {
    expect(page.store.getState().checkout).toMatchObject({ context: null, data: { order: {} } })
    openAnother(page, FREE)
  }
  await see('You are registered')
  expect([await count(ORDER), await count(REGISTER)]).toEqual([1, 1])
})

describe('while a confirmation is under way', () => {
  const holdConfirmation = async () => {
    const { cardPayment } = jest.requireMock('@/device/cardPayment')
    const { confirm } = cardPayment
    let release = () => {}
    const held = jest.spyOn(cardPayment, 'confirm').mockImplementationOnce(async (...inputs) => {
      const status = await confirm(...inputs)
      await new Promise<void>(resolve => (release = resolve))
      return status
    })
    const page = await open()
    await reachOrder()
    await pay()
    const unheld = release
    await waitFor(() => expect(release).not.toBe(unheld), patiently)
    held.mockRestore()
    return { page, release }
  }

  test('it leads to the registration, and another open challenge hears nothing of it', async () => {
    const { page, release } = await holdConfirmation()
    openAnother(page, MARATHON)
    await see('From €15.00')
    release()
    await sent(REGISTER)
    expect(page.store.getState().checkout).toMatchObject({ context: null, data: { order: {} } })
    openAnother(page, SHIRT)
    await expectPaidOnce()
    expect(await count(REGISTER)).toBe(1)
  })

  test('a checkout that is opened again waits for it', async () => {
    const { release } = await holdConfirmation()
    await press('Close')
    await press('Join the challenge')
    await waitFor(() => expect(screen.queryByText('Your order')).toBeNull(), patiently)
    release()
    await expectPaidOnce()
    expect(await count(STATUS)).toBe(0)
  })

  test('the next member sees nothing of it, and its outcome is kept', async () => {
    const { page, release } = await holdConfirmation()
    await signInAs(page, BEN)
    release()
    await waitFor(async () => expect(await stage()).toBe('charged'), patiently)
    await reachOrder()
    await see('Enter my address')
    expect(await count(UPDATE)).toBe(0)
  })
})

test('a payment that stays processing allows no new order', async () => {
  await open()
  await reachOrder()
  await pay('processing')
  await see(UNDECIDED)
  await restart()
  await see(UNDECIDED)
  await chargeLate()
  await press('Try again')
  await expectPaidOnce()
})

test('a payment that is charged after it was found unpaid is not ordered again', async () => {
  await open()
  await reachOrder()
  await arm({ ...CONFIRM, delay: 'forever' })
  await pay()
  await sent(CONFIRM)
  await restart()
  await press('Pay by card')
  expect(await stage()).toBe('unpaid')
  await chargeLate()
  await pay()
  await expectPaidOnce()
})

test.each<[string, card: string, RegExp, orders: number, Fault | null]>([
  ['a declined card', 'declined', /^Your card was not accepted/, 2, null],
  ['a card without payment method', 'cannot be used', /^Your card was not accepted/, 1, null],
  ['a refused order', 'pays', ERROR_LINE, 2, { ...ORDER, status: 500 }],
  ['an order without a secret', 'pays', ERROR_LINE, 2, { ...ORDER, body: { _id: 'x' } }],
])('%s charges nothing, and the next try pays', async (_what, card, message, orders, fault) => {
  await open()
  await reachOrder()
  if (fault) await arm(fault)
  await pay(card)
  await see(message)
  await press('Back')
  await press('Pay by card')
  expect(await charges()).toEqual([])
  await pay()
  await expectPaidOnce(orders)
})

test('a card is not ordered again while Stripe does not say that the last one was declined', async () => {
  await open()
  await reachOrder()
  await pay('declined')
  await see(/^Your card was not accepted/)
  await arm({ ...STATUS, status: 500 })
  await pay()
  await see(ERROR_LINE)
  expect(await count(ORDER)).toBe(1)
  await press('Pay')
  await expectPaidOnce(2)
})

test.each([
  ['getItem', 0],
  ['setItem', 1],
] as const)('no card is confirmed when %s of the storage fails', async (operation, orders) => {
  await open()
  await reachOrder()
  await see('Your order')
  const broken = jest.spyOn(secureStorage, operation)
  const works = storageOperations[operation] as (...inputs: string[]) => Promise<never>
  broken.mockImplementation(((...inputs: string[]) =>
    inputs[0] === KEY ? Promise.reject(new Error('Locked')) : works(...inputs)) as never)
  await pay()
  await see(ERROR_LINE)
  broken.mockRestore()
  expect([await count(ORDER), await count(CONFIRM)]).toEqual([orders, 0])
  await pay()
  await expectPaidOnce(orders + 1)
})

test('the K at the end of a Chilean tax number may be small, and is sent as a capital', async () => {
  const user = `/dev/records/users/${ANN}`
  await services.send('PATCH', user, { locations: { country: 'CL' } })
  await open()
  await reachOrder()
  fireEvent.changeText(await screen.findByLabelText('Tax number', {}, patiently), '12.345.678-k')
  await pay()
  await expectPaidOnce()
  const order = (await requests()).find(({ path }) => path.startsWith(ORDER.path))
  expect(order?.body).toMatchObject({ taxIds: { cl_tin: '12.345.678-K' } })
})

test('closing before the order has come charges nothing', async () => {
  const { store } = await open()
  await reachOrder()
  const release = holdAnswers()
  await pay()
  await sent(ORDER)
  await press('Back')
  expect(screen.getByText('Your order')).toBeTruthy()
  await press('Close')
  release()
  await waitFor(() => expect(store.getState().checkout.data.order._id).toBeTruthy(), patiently)
  // A modal that is sliding out takes no touches, but the test could still press a choice in it.
  await waitFor(() => expect(screen.queryAllByRole('radio')).toHaveLength(0), patiently)
  await press('Join the challenge')
  await pay()
  await expectPaidOnce(2)
  expect(await count(CONFIRM)).toBe(1)
})

test('a check of a promo code ends with its step', async () => {
  const { store } = await open()
  await reachOrder()
  await press('Add a promo code')
  const release = holdAnswers()
  fireEvent.changeText(screen.getByLabelText('PROMO CODE'), 'HALF')
  await press('Apply')
  await sent({ method: 'GET', path: '/payments/coupon' })
  await press('Back')
  release()
  await pay()
  await expectPaidOnce()
  expect(store.getState().checkout.data.coupon).toEqual({ code: null })
})

test('a member who has paid reads as registered, also when the challenge cannot be reloaded', async () => {
  await open()
  await reachOrder()
  await arm({ path: `/core/v3/challenges/${SHIRT}?`, status: 500, times: 9 })
  await pay()
  await see(THANKS)
  await press("Let's go")
  await see('You are registered')
})

test('a free offer can lack its currency, and the list of its questions can contain null', async () => {
  const offer = {
    price: 0,
    currency: null,
    display: { title: 'Guest', customerInformation: [null] },
  }
  const body = [5, 1].map(number => ({ ...offer, _id: idOf('f', number) }))
  await arm({ path: `/core/v3/challenges/${FREE}/products`, body })
  await open(FREE)
  await see('From 0.00')
  await press('Join the challenge')
  fireEvent.press((await screen.findAllByRole('radio', {}, patiently))[0]!)
  await press('Continue')
  await see('Price: 0.00')
  await press('Confirm my place')
  await see('Your place is booked!')
})

test('an offer without a price says so, and is not the lowest', async () => {
  const offer = { currency: 'eur', display: { title: 'Guest' } }
  const body = [
    { ...offer, _id: idOf('f', 5) },
    { ...offer, _id: idOf('f', 1), price: 1500 },
  ]
  await arm({ path: `/core/v3/challenges/${FREE}/products`, body })
  await open(FREE)
  await see('From €15.00')
  await press('Join the challenge')
  fireEvent.press(await see('-'))
  await press('Continue')
  await see('Price: -')
})

test('failed products and a failed free order can be tried again', async () => {
  const products = { path: `/core/v3/challenges/${FREE}/products`, status: 400, times: 3 }
  await arm(products)
  await arm({ ...ORDER, status: 500 })
  await open(FREE)
  await press('Price not loaded. Try again')
  await waitFor(() => expect(screen.getAllByText('-')).toHaveLength(1), patiently)
  await press('Join the challenge')
  await press('Pay by card')
  await press('Try again')
  await press('Confirm my place')
  await see(ERROR_LINE)
  await press('Try again')
  await see('Your place is booked!')
  await see('You are registered')
  expect(await count(ORDER)).toBe(2)
})
