const STAGES = ['sent', 'charged', 'paid', 'unpaid'] as const

/**
 * - "sent": a confirmation may have been sent, and its outcome is unknown
 * - "charged": Stripe has charged the member, and the payments service must be notified
 * - "paid": the payments service has been notified, and the member must be registered
 * - "unpaid": not charged when Stripe was last asked
 */
export type Stage = (typeof STAGES)[number]

/** What is known about a member's payment for one challenge, until the member is registered. */
export interface OpenPayment {
  orderId: string
  /** The client that the member has paid. Undefined if an earlier version has stored the payment. */
  clientId?: string
  /** Undefined if there was nothing to pay. */
  orderSecret?: string
  /** The price of the product, in cents. */
  price: number
  currency?: string | null
  connectedAccount?: string
  /** The price after a coupon, in cents. */
  priceToPay: number
  stage: Stage
  /** Whether the analytics event for the completed payment must still be sent. */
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

/**
 * Whether the member may have been charged. While this is true, no order may be created and no card
 * confirmed.
 */
export const mayBeCharged = (payment: OpenPayment | null) =>
  payment !== null && payment.stage !== 'unpaid'

const NOT_CHARGED = ['requirespaymentmethod', 'requiresconfirmation', 'requiresaction', 'canceled']

/** Returns the stage for a status from Stripe, which is null if there is no such payment. */
export const stageOf = (status: string | null): Stage => {
  if (status === 'succeeded') return 'charged'
  return status === null || NOT_CHARGED.includes(status) ? 'unpaid' : 'sent'
}
