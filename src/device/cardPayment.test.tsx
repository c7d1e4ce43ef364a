import { render } from '@testing-library/react-native'
import { Appearance, Linking } from 'react-native'
import * as platform from '@/config/platform'
import { cardPayment } from './cardPayment'
import { listenForLinks } from './links'

const mockStripe = {
  CardForm: jest.fn((_props: { cardStyle: object }) => null),
  createPaymentMethod: jest.fn(),
  handleURLCallback: jest.fn(async () => true),
  initStripe: jest.fn(async (_settings: object) => {}),
  retrievePaymentIntent: jest.fn(),
}
jest.mock('@stripe/stripe-react-native', () => mockStripe)

const account = { connectedAccount: 'acct_one' }
const missing = { error: { stripeErrorCode: 'resource_missing', message: 'No such pi_secret' } }

test('only Stripe’s own word counts as a status, and no error quotes the secret', async () => {
  mockStripe.retrievePaymentIntent
    .mockResolvedValueOnce({ paymentIntent: { status: 'RequiresAction' } })
    .mockResolvedValueOnce(missing)
    .mockResolvedValueOnce({ error: { message: 'No network for pi_secret' } })
  expect(await cardPayment.getStatus(account, 'pi_secret')).toBe('requiresaction')
  expect(await cardPayment.getStatus(account, 'pi_secret')).toBeNull()
  await expect(cardPayment.getStatus(account, 'pi_secret')).rejects.toThrow(/^(?!.*pi_secret)/)
  expect(mockStripe.initStripe.mock.calls).toMatchObject(
    Array(3).fill([{ stripeAccountId: 'acct_one' }]),
  )
})

test('Android’s messages for developers are kept from members, and those about cards are not', async () => {
  const offline = { type: null, localizedMessage: 'IOException during API request to Stripe' }
  const declined = { type: 'card_error', localizedMessage: 'Your card has expired.' }
  const make = (error: object) => {
    mockStripe.createPaymentMethod.mockResolvedValueOnce({ error })
    return cardPayment.createPaymentMethod(account)
  }
  const system = jest.replaceProperty(platform, 'isAndroid', true)
  await expect(make(offline)).rejects.toThrow(/^(?!.*IOException)/)
  expect(await make(declined)).toEqual({ message: declined.localizedMessage })
  system.restore()
  expect(await make(offline)).toEqual({ message: offline.localizedMessage })
})

test('a payment is not taken for missing when another account has come between', async () => {
  mockStripe.retrievePaymentIntent.mockImplementationOnce(async () => {
    await cardPayment.start({ connectedAccount: 'acct_other' })
    return missing
  })
  await expect(cardPayment.getStatus(account, 'pi_secret')).rejects.toThrow()
})

test('the return from a bank goes to the library alone', () => {
  const listen = jest.spyOn(Linking, 'addEventListener')
  const listener = jest.fn()
  listenForLinks(listener)
  const [bank, other] = ['fennrow://safepay/?secret=pi_secret', 'fennrow://app/safepay']
  for (const url of [bank, other]) listen.mock.lastCall?.[1]({ url })
  expect(mockStripe.handleURLCallback.mock.calls).toEqual([[bank]])
  expect(listener.mock.calls).toEqual([[other]])
})

test.each([
  ['light', '#ffffff'],
  ['dark', undefined],
] as const)('a light form on an iPhone in %s mode keeps the ground %s', (mode, backgroundColor) => {
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue(mode)
  const formOn = (ground: string) => (
    <cardPayment.Form
      colors={{ accent: '', border: '', error: '', ground, hint: '', text: '' }}
      isDark={false}
      onCompleteChange={() => {}}
    />
  )
  render(formOn('#ffffff')).rerender(formOn('#000000'))
  expect(mockStripe.CardForm.mock.lastCall?.[0].cardStyle).toMatchObject({ backgroundColor })
})
