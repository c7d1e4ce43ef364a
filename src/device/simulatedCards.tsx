import { useState } from 'react'
// eslint-disable-next-line no-restricted-imports -- it is not to look like the application
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { getBuildValue } from '@/config/build'
import type { CardFormProps, CardPayment } from './cardPaymentTypes'
import { fetchJson } from './fetchJson'

/** The test cards. Their keys are the names that the card simulator of the local services uses. */
const CARDS = {
  pays: 'Test card that pays',
  declined: 'Test card that is declined',
  processing: 'Test card that stays processing',
  unusable: 'Test card that cannot be used',
}

let chosenCard: string | undefined

// The words are not in the catalogue, so that nobody can make this pass for a real form.
const Form = ({ colors, onCompleteChange }: CardFormProps) => {
  const [chosen, setChosen] = useState<string>()
  const choose = (card: string) => {
    chosenCard = card
    setChosen(card)
    onCompleteChange(true)
  }
  return (
    <View role="radiogroup" style={[styles.frame, { borderColor: colors.hint }]}>
      <Text style={[styles.title, { color: colors.text }]}>Test payment: no card is charged</Text>
      {Object.entries(CARDS).map(([card, name]) => (
        <Pressable
          key={card}
          aria-checked={card === chosen}
          onPress={() => choose(card)}
          role="radio"
          style={styles.card}
        >
          <View
            style={[
              styles.dot,
              { borderColor: colors.hint },
              card === chosen && { backgroundColor: colors.accent },
            ]}
          />
          <Text style={{ color: colors.text }}>{name}</Text>
        </Pressable>
      ))}
    </View>
  )
}

/** Stands in for Stripe in the browser, in development and test builds with local values. */
export const simulatedCards: CardPayment = {
  isAvailable: () => Boolean(getBuildValue('CARD_SIMULATOR_URL')),
  start: async () => {},
  Form,
  createPaymentMethod: async () => (chosenCard === 'unusable' ? {} : { id: chosenCard }),
  confirm: async (_account, { isWanted, orderSecret, paymentMethodId }) => {
    if (!isWanted()) throw new Error('The payment was called off')
    return (await ask('confirm', { orderSecret, card: paymentMethodId })) ?? 'unknown'
  },
  getStatus: (_account, orderSecret) => ask('status', { orderSecret }),
}

const ask = async (call: string, data: object) => {
  const address = `${getBuildValue('CARD_SIMULATOR_URL')}/${call}`
  const { status } = await fetchJson<{ status: string | null }>(address, { method: 'POST', data })
  return status === null ? null : status.toLowerCase()
}

const styles = StyleSheet.create({
  frame: { borderRadius: 10, borderStyle: 'dashed', borderWidth: 2, padding: 12 },
  title: { fontWeight: 'bold', marginBottom: 4 },
  card: { alignItems: 'center', flexDirection: 'row', gap: 10, minHeight: 40 },
  dot: { borderRadius: 8, borderWidth: 2, height: 16, width: 16 },
})
