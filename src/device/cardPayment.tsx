import Constants from 'expo-constants'
import { useState } from 'react'
import { Appearance, StyleSheet } from 'react-native'
import { getStripePublishableKey } from '@/config/build'
import { isAndroid, isIOS } from '@/config/platform'
import type { CardAccount, CardFormProps, CardPayment } from './cardPaymentTypes'

export const cardPayment: CardPayment = {
  isAvailable: () => Boolean(getStripePublishableKey()),

  start: account => onBehalfOf(account, async () => {}),

  Form: props => <Form {...props} />,

  createPaymentMethod: account =>
    onBehalfOf(account, async () => {
      const { error, paymentMethod } = await stripe().createPaymentMethod({
        paymentMethodType: 'Card',
      })
      // On Android, an error that does not come from Stripe's servers has no type, and its message
      // is for developers. A missing network is one.
      if (isAndroid && error && !error.type) throw new Error('Stripe has not responded')
      return { id: paymentMethod?.id, message: error?.localizedMessage }
    }),

  confirm: (account, { isWanted, orderSecret, paymentMethodId }) =>
    onBehalfOf(account, async () => {
      if (!isWanted()) throw new Error('The payment was called off')
      const { paymentIntent } = await stripe().confirmPayment(orderSecret, {
        paymentMethodType: 'Card',
        paymentMethodData: { paymentMethodId },
      })
      return statusOf(paymentIntent)
    }),

  getStatus: (account, orderSecret) =>
    onBehalfOf(account, async () => {
      const switchesBefore = accountSwitches
      const { error, paymentIntent } = await stripe().retrievePaymentIntent(orderSecret)
      // If another call has switched to another account meanwhile, Stripe does not find the
      // payment, even if it has been charged.
      const isOwnAccount = switchesBefore === accountSwitches
      if (isOwnAccount && error?.stripeErrorCode === 'resource_missing') return null
      return statusOf(paymentIntent)
    }),
}

/**
 * A bank's check returns through a link that contains the payment's secret, so only Stripe's
 * library gets it. Returns false for any other link.
 */
export const takeBankReturn = (link: string): boolean => {
  if (!/^[^:/]+:\/\/safepay(?:$|[/?#])/.test(link)) return false
  stripe()
    .handleURLCallback(link)
    .catch(() => {
      // The state of the payment is asked for at the next visit.
    })
  return true
}

const Form = ({ colors, isDark, onCompleteChange }: CardFormProps) => {
  const { CardForm } = stripe()
  // Chosen once, since the form on iOS is emptied whenever its props change.
  const [cardStyle] = useState(() => {
    // The form on iOS uses the text colours of the phone's own light or dark mode, which are
    // unreadable on the background of the other mode.
    const takesGround = !isIOS || isDark === (Appearance.getColorScheme() === 'dark')
    return {
      backgroundColor: takesGround ? colors.ground : undefined,
      borderColor: colors.border,
      cursorColor: colors.accent,
      placeholderColor: colors.hint,
      textColor: colors.text,
      textErrorColor: colors.error,
    }
  })
  return (
    <CardForm
      autofocus
      cardStyle={cardStyle}
      // Android leaves the flag out for a card that is not complete.
      onFormComplete={({ complete }) => onCompleteChange(Boolean(complete))}
      style={styles.form}
    />
  )
}

const stripe = () =>
  require('@stripe/stripe-react-native') as typeof import('@stripe/stripe-react-native')

let turn: Promise<unknown> = Promise.resolve()
let heldAccount: string | undefined
let accountSwitches = 0

/**
 * The library holds one account at a time, so no other `initStripe` may run before `call` has
 * started.
 */
const onBehalfOf = async <Result,>(
  { connectedAccount }: CardAccount,
  call: () => Promise<Result>,
): Promise<Result> => {
  const begun = turn.then(async () => {
    if (heldAccount !== connectedAccount) accountSwitches += 1
    heldAccount = connectedAccount
    await stripe().initStripe({
      publishableKey: getStripePublishableKey() ?? '',
      stripeAccountId: connectedAccount,
      urlScheme: [Constants.expoConfig?.scheme].flat()[0],
    })
    // Wrapped in an object, so that the next call does not wait for this promise.
    return { answer: call() }
  })
  turn = begun.catch(() => {})
  return (await begun).answer
}

// Throws an error of its own, since those of the library can quote the payment's secret.
const statusOf = (paymentIntent: { status: string } | undefined) => {
  if (!paymentIntent) throw new Error('The state of the payment is not known')
  return paymentIntent.status.toLowerCase()
}

const styles = StyleSheet.create({ form: { height: isIOS ? 200 : 320, width: '100%' } })
