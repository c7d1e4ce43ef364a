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
import { noteChallenge } from './paymentNotes'
import { sendAgain } from './sendAgain'

export interface Confirmed {
  /** The status that the confirmation itself has returned, if any. */
  status?: string
  hasGoneOut: boolean
}

interface Step<Outcome> {
  outcome: Promise<Outcome>
  /** Whether its request is about to be sent again. */
  isRepeatDue: boolean
}

const ledgers = new WeakMap<QelStore, Map<string, PaymentLedger>>()

/**
 * Returns the ledger of a member's payment for a challenge. All pages of the challenge share it,
 * even after a sign-out.
 */
export const getPaymentLedger = (store: QelStore, userId: string, challengeId: string) => {
  const key = openPaymentKey(userId, challengeId)
  const all = ledgers.get(store) ?? new Map<string, PaymentLedger>()
  const ledger = all.get(key) ?? new PaymentLedger(userId, challengeId)
  ledgers.set(store, all.set(key, ledger))
  return ledger
}

/**
 * Stores one open payment, and updates it with Stripe's responses. Uses neither screens nor the
 * store.
 */
export class PaymentLedger {
  /** The payment as last read or changed. */
  payment: OpenPayment | null = null
  /** Set while a confirmation is pending. Resolves once its outcome is stored. */
  confirmation?: Promise<Confirmed>
  /** The last order that cost nothing. It counts even if its page has gone, so others wait for it. */
  freeOrder?: Promise<unknown>
  /** How many requests have registered the member. */
  registrations = 0

  /** Whether the storage holds the last change. */
  private saved = Promise.resolve(true)
  private readonly key: string
  private readonly steps = new Map<string, Step<unknown>>()

  constructor(
    private readonly userId: string,
    private readonly challengeId: string,
  ) {
    this.key = openPaymentKey(userId, challengeId)
  }

  /** Reads the payment from the storage. Rejects if that fails. */
  async read() {
    const { saved } = this
    if (!(await saved)) return
    const stored = await secureStorage.getItem(this.key)
    if (saved === this.saved) this.payment = parseOpenPayment(stored)
  }

  /**
   * Stores the payment, or removes it if null. Returns whether that worked. If not, the change
   * lasts until the next start.
   */
  keep(payment: OpenPayment | null) {
    this.payment = payment
    this.saved = this.saved
      .then(() => noteChallenge(this.userId, this.challengeId, Boolean(payment)))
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

  /**
   * Lets only the challenge's page continue the payment from now on, until it changes again. Ignores
   * errors: the next start then continues it once more.
   */
  async leaveToPage() {
    await this.saved
    await noteChallenge(this.userId, this.challengeId, false).catch(() => {})
  }

  /**
   * Takes a step of the payment. It may be under way already, since a page that was left continues
   * its payment, and may be open again. Its request may never get a response, so a further caller
   * waits a few seconds, and then sends it again.
   */
  take<Outcome>(
    name: string,
    send: () => Promise<Outcome>,
    isSuccess: (outcome: Outcome) => boolean,
  ): Promise<Outcome> {
    const running = this.steps.get(name) as Step<Outcome> | undefined
    if (running?.isRepeatDue) return running.outcome
    const repeat = () => {
      step.isRepeatDue = false
      return send()
    }
    const step: Step<Outcome> = {
      outcome: running ? sendAgain(running.outcome, repeat, isSuccess) : send(),
      isRepeatDue: Boolean(running),
    }
    this.steps.set(name, step)
    step.outcome.finally(() => {
      if (this.steps.get(name) === step) this.steps.delete(name)
    })
    return step.outcome
  }

  /**
   * Changes the payment's stage. Ignores late responses about a replaced order, or that contradict
   * a successful charge.
   */
  async moveTo(stage: Stage, { orderId }: OpenPayment) {
    const { payment } = this
    if (!payment || payment.orderId !== orderId || payment.stage === stage) return
    if (payment.stage === 'paid' || (payment.stage === 'charged' && stage !== 'paid')) return
    await this.keep({ ...payment, stage })
  }

  /**
   * Asks Stripe about a payment that is not known to be charged. Returns false if there was no
   * response.
   */
  async check() {
    const { confirmation, payment } = this
    if (confirmation) await confirmation
    else if (payment?.stage === 'sent' || payment?.stage === 'unpaid') return this.ask(payment)
    return true
  }

  /**
   * Confirms the payment of a new order. It must not replace a payment that may have been charged.
   */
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
    // After an error, the card may still have been charged, so Stripe is asked for the status.
    await (status ? this.moveTo(stageOf(status), payment) : this.ask(payment))
    return { hasGoneOut: true, status }
  }

  /** Without a response, the payment stays as it is. */
  private async ask(payment: OpenPayment) {
    const { connectedAccount, orderSecret = '' } = payment
    const status = await cardPayment
      .getStatus({ connectedAccount }, orderSecret)
      .catch(() => undefined)
    if (status === undefined) return false
    await this.moveTo(stageOf(status), payment)
    return true
  }
}
