import type { QelStore } from '../getQelStore'
import { PaymentFlow } from './paymentFlow'

/** Continues the member's payments for these challenges without their pages. */
export const settlePayments = (store: QelStore, userId: string, challengeIds: string[]) =>
  Promise.allSettled(
    challengeIds.map(challengeId => new PaymentFlow(store, userId, challengeId).settle()),
  )
