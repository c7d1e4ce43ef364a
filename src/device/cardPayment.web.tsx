import type { CardPayment } from './cardPaymentTypes'

const refuse = () => Promise.reject(new Error('This build takes no cards'))

const noCards: CardPayment = {
  isAvailable: () => false,
  start: refuse,
  Form: () => null,
  createPaymentMethod: refuse,
  confirm: refuse,
  getStatus: refuse,
}

const choose = () => {
  // The condition is spelled out here, since only then does Metro leave the simulated cards out of
  // every other build.
  if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
    const { simulatedCards } = require('./simulatedCards') as typeof import('./simulatedCards')
    if (simulatedCards.isAvailable()) return simulatedCards
  }
  return noCards
}

/** A browser takes no real card. */
export const cardPayment = choose()

export const takeBankReturn = (_link: string): boolean => false
