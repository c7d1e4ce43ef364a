const STAGES = ['sent', 'charged', 'paid', 'unpaid'] as const

/**
 * - "sent": a confirmation may have gone out, and its outcome is not known
 * - "charged": Stripe has the money, and the payments service has to be told
 * - "paid": the payments service knows, and the member has to be registered
 * - "unpaid": not charged when Stripe was last asked
 */
export type Stage = (typeof STAGES)[number]

/** What is known about a member's money for one challenge, until they are registered. */
export interface OpenPayment {
  orderId: string
  /** None when there was nothing to pay. */
  orderSecret?: string
  /** Of the product, in cents. */
  price: number
  currency: string
  connectedAccount?: string
  /** After a coupon, in cents. */
  priceToPay: number
  stage: Stage
  /** The analytics event of its completion has yet to go out. */
  isCompletionDue?: boolean
}

export const openPaymentKey = (userId: string, challengeId: string) =>
  `openPayment.${userId}.${challengeId}`

export const parseOpenPayment = (stored: string | null): OpenPayment | null => {
  try {
    const payment = JSON.parse(stored ?? '') as OpenPayment
    return STAGES.includes(payment.stage) ? payment : null
  } catch {
    return null
  }
}

/** While it is, no order may be created and no card confirmed. */
export const mayBeCharged = (payment: OpenPayment | null) =>
  payment !== null && payment.stage !== 'unpaid'

const NOT_CHARGED = ['requirespaymentmethod', 'requiresconfirmation', 'requiresaction', 'canceled']

/** From Stripe's word: null for no such payment, undefined for no answer. */
export const stageOf = (status: string | null | undefined): Stage => {
  if (status === 'succeeded') return 'charged'
  return status === null || NOT_CHARGED.includes(status ?? '') ? 'unpaid' : 'sent'
}
