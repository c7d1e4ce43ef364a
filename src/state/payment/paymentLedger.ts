import { cardPayment } from '@/device/cardPayment'
import { secureStorage } from '@/device/secureStorage'
import type { QelStore } from '../getQelStore'
import {
  openPaymentKey,
  parseOpenPayment,
  stageOf,
  type OpenPayment,
  type Stage,
} from './openPayment'

export interface Confirmed {
  /** What the confirmation itself has returned, if anything. */
  status?: string
  hasGoneOut: boolean
}

const ledgers = new WeakMap<QelStore, Map<string, PaymentLedger>>()

/** The same for every page of the challenge, and beyond a sign-out. */
export const getPaymentLedger = (store: QelStore, userId: string, challengeId: string) => {
  const key = openPaymentKey(userId, challengeId)
  const all = ledgers.get(store) ?? new Map<string, PaymentLedger>()
  const ledger = all.get(key) ?? new PaymentLedger(key)
  ledgers.set(store, all.set(key, ledger))
  return ledger
}

/** Keeps one open payment, and writes Stripe's word on it down. Knows of no screen and no slice. */
export class PaymentLedger {
  /** As last read or changed. */
  payment: OpenPayment | null = null
  /** Set while one is under way. Resolves when its outcome is written down. */
  confirmation?: Promise<Confirmed>

  /** Whether the storage holds the last change. */
  private saved = Promise.resolve(true)

  constructor(private readonly key: string) {}

  /** Rejects when the storage does. */
  async read() {
    const { saved } = this
    if (!(await saved)) return
    const stored = await secureStorage.getItem(this.key)
    if (saved === this.saved) this.payment = parseOpenPayment(stored)
  }

  /** Tells whether the storage has taken it. If not, it is still known until the next start. */
  keep(payment: OpenPayment | null) {
    this.payment = payment
    this.saved = this.saved
      .then(() =>
        payment
          ? secureStorage.setItem(this.key, JSON.stringify(payment))
          : secureStorage.removeItem(this.key),
      )
      .then(
        () => true,
        () => false,
      )
    return this.saved
  }

  /** A late word changes nothing: neither about a replaced order, nor against money that has come. */
  async moveTo(stage: Stage, { orderId }: OpenPayment) {
    const { payment } = this
    if (!payment || payment.orderId !== orderId || payment.stage === stage) return
    if (payment.stage === 'paid' || (payment.stage === 'charged' && stage !== 'paid')) return
    await this.keep({ ...payment, stage })
  }

  /** Asks Stripe about a payment that is not known to be charged. */
  async check() {
    const { confirmation, payment } = this
    if (confirmation) await confirmation
    else if (payment?.stage === 'sent' || payment?.stage === 'unpaid') await this.ask(payment)
  }

  /** Only for a new order, and only in the place of none or of an unpaid one. */
  confirm(payment: OpenPayment, paymentMethodId: string, isWanted: () => boolean) {
    this.confirmation = this.send(payment, paymentMethodId, isWanted).finally(() => {
      this.confirmation = undefined
    })
  }

  private async send(
    payment: OpenPayment,
    paymentMethodId: string,
    isWanted: () => boolean,
  ): Promise<Confirmed> {
    const before = this.payment
    if (!(await this.keep(payment)) || !isWanted()) {
      await this.keep(before)
      return { hasGoneOut: false }
    }
    const { connectedAccount, orderSecret = '' } = payment
    const status = await cardPayment
      .confirm({ connectedAccount }, { isWanted, orderSecret, paymentMethodId })
      .catch(() => undefined)
    // An error proves nothing: only the answer may be lost.
    await (status ? this.moveTo(stageOf(status), payment) : this.ask(payment))
    return { hasGoneOut: true, status }
  }

  private async ask(payment: OpenPayment) {
    const { connectedAccount, orderSecret = '' } = payment
    const status = await cardPayment
      .getStatus({ connectedAccount }, orderSecret)
      .catch(() => undefined)
    await this.moveTo(stageOf(status), payment)
  }
}
