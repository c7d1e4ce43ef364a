import { cardPayment } from '@/device/cardPayment'
import { paymentsApi } from '@/engine/api'
import { checkoutActions, checkoutConstants, checkoutSelectors } from '@/engine/store'
import { answerTo } from '@/engine/store/checkout/answerTo'
import type { OrderUpdate } from '@/engine/store/checkout/actions'
import type { CheckoutStep } from '@/engine/store/checkout/constants'
import { bodyOf } from '@/engine/store/shared/operationWatchers'
import { challengeUtils, charUtils } from '@/engine/utils'
import type { Order, OrderRequest, Product } from '@/engine/utils/records'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import {
  fetchChallenge,
  getAsker,
  getOwnChallenge,
  hasRegisteredFor,
  runRegistration,
} from '../challenge'
import type { QelStore } from '../getQelStore'
import { mayBeCharged, type OpenPayment } from './openPayment'
import { getPaymentLedger, type Confirmed, type PaymentLedger } from './paymentLedger'

/**
 * - "idle": the ordinary checkout
 * - "paying": from a press of the pay button until its outcome
 * - "resuming": the next step of an open payment is running
 * - "undecided", "unfinished": the step has failed, with the payment still "sent" or "charged"
 * - "paid": the registration has been requested
 */
export type PaymentPhase = 'idle' | 'paying' | 'resuming' | 'undecided' | 'unfinished' | 'paid'

/** A translation key, or the message of the card library. */
export type PaymentFailure = { key: string } | { message: string }

export interface PaymentView {
  /** Whether the checkout is shown and knows its first step. */
  isReady: boolean
  phase: PaymentPhase
  failure?: PaymentFailure
  /** The completed payment. It stays after the open payment has been removed. */
  paid?: OpenPayment
  /** Undefined until the registration has ended. */
  registration?: 'succeeded' | 'failed'
}

export interface Purchase {
  product: Product
  priceToPay: number
  order: Omit<OrderRequest, 'paymentMethodId'>
}

/** Returns whether a run may continue with its next step. */
type GoesOn = () => boolean

const ERROR_LINE = { key: 'global.error' }
const CARD_ERROR = { key: 'ds-checkout.card.token-error' }

/**
 * Takes the member from the pay button, or from an open payment, to the registration. Each page has
 * a flow of its own. Once a payment has been sent, its flow continues without the page.
 */
export class PaymentFlow {
  private view: PaymentView = { isReady: false, phase: 'idle' }
  private readonly listeners = new Set<() => void>()
  private readonly ledger: PaymentLedger
  private openCheckout?: () => void
  private showing?: object
  private run?: object
  private isVisited = false
  private readonly clientId: string

  constructor(
    private readonly store: QelStore,
    private readonly userId: string,
    private readonly challengeId: string,
  ) {
    this.ledger = getPaymentLedger(store, userId, challengeId)
    this.clientId = getAsker(store.getState()).clientId
  }

  getView = () => this.view

  subscribe = (listener: () => void) => {
    this.listeners.add(listener)
    return () => void this.listeners.delete(listener)
  }

  /** Sets how the page opens its checkout, or undefined once the page has gone. */
  attach(openCheckout: (() => void) | undefined) {
    this.openCheckout = openCheckout
  }

  /** Looks for an open payment when the page is first in view, and continues it. */
  async visit() {
    if (this.isVisited) return
    this.isVisited = true
    await this.readQuietly()
    if (!this.isDue()) return
    if (this.ledger.payment?.stage === 'unpaid') await this.ledger.check()
    if (!this.isDue() || !mayBeCharged(this.ledger.payment)) return
    if (!this.showing) this.openCheckout?.()
    else if (this.isIdle()) await this.resume()
  }

  /** Called when the checkout is shown. Replaces any run that is still waiting. */
  async show() {
    if (!this.isDue()) return
    const showing = (this.showing = {})
    const goesOn = this.beginRun()
    await this.readQuietly()
    if (!goesOn()) return
    const isOpen = mayBeCharged(this.ledger.payment)
    const resumed = isOpen ? this.resume() : undefined
    this.tell({
      failure: undefined,
      isReady: this.showing === showing,
      ...(!isOpen && { phase: 'idle' }),
    })
    await resumed
  }

  /**
   * Called when the checkout is hidden. A confirmation that has been sent still leads to the
   * registration.
   */
  hide() {
    this.showing = undefined
    this.tell({ isReady: false })
  }

  /**
   * Continues an open payment without a page. Only the client that was paid may do so, and only
   * until the server has accepted or refused the registration.
   */
  async settle() {
    const { challengeId, clientId, ledger, store } = this
    await ledger.read()
    const before = ledger.payment
    if (!this.isDue() || (before?.clientId ?? clientId) !== clientId) return
    const goesOn = this.beginRun()
    const challenge = await fetchChallenge({ ...getAsker(store.getState()), challengeId }).catch(
      () => null,
    )
    if (!goesOn()) return
    if (challengeUtils.isCurrentUserRegistered(challenge)) return this.close()
    const hasAnswer = await ledger.check()
    if (mayBeCharged(ledger.payment)) await this.carryOn(goesOn)
    // A late confirmation can still charge a payment that was just found unpaid.
    else if (hasAnswer && before?.stage !== 'sent') await ledger.leaveToPage()
  }

  /**
   * Removes the open payment. Called when the loaded challenge shows that the member is registered.
   */
  close() {
    this.ledger.keep(null)
  }

  /**
   * Whether a payment can start. Unlike the values of the last render, this is always up to date.
   */
  isIdle = () => this.view.isReady && this.view.phase === 'idle'

  setFailure = (failure: PaymentFailure | undefined) => this.tell({ failure })

  /** Continues the open payment. */
  resume = async () => {
    if (!this.isDue()) return
    const goesOn = this.beginRun()
    this.goTo(CHECKOUT_PROCESS_ORDER)
    this.tell({ phase: 'resuming' })
    if (!this.ledger.confirmation) await this.ledger.check()
    await this.carryOn(goesOn)
  }

  pay = async (purchase: Purchase) => {
    if (!this.isIdle() || !this.isDue()) return
    const { showing } = this
    const goesOn = this.beginRun()
    this.tell({ phase: 'paying' })
    const failure = await this.buy(
      purchase,
      () => goesOn() && this.isOpen() && this.showing === showing,
    ).catch(() => ERROR_LINE)
    if (!failure) await this.carryOn(goesOn)
    else if (goesOn()) this.tell({ failure, phase: 'idle' })
  }

  /**
   * Creates the order and starts the confirmation of its payment. Returns a failure, or undefined
   * if `carryOn` can continue.
   */
  private async buy(
    { order, priceToPay, product }: Purchase,
    isWanted: () => boolean,
  ): Promise<PaymentFailure | undefined> {
    const { ledger } = this
    const mayOrder = () => isWanted() && !ledger.confirmation && !mayBeCharged(ledger.payment)
    const { connectedAccount, currency, price } = product

    await ledger.freeOrder
    await ledger.read()
    // A late confirmation or the bank's check may have charged the previous order after all.
    const isUnknown = isWanted() && !(await ledger.check())
    if (!mayOrder()) return undefined
    if (isUnknown) return ERROR_LINE

    const method =
      priceToPay === 0 ? undefined : await cardPayment.createPaymentMethod({ connectedAccount })
    if (method && !method.id) return method.message ? { message: method.message } : CARD_ERROR
    if (!mayOrder()) return undefined

    const ordering = this.createOrder({ ...order, ...(method && { paymentMethodId: method.id }) })
    if (!method) ledger.freeOrder = ordering
    const created = await ordering
    if (!created?._id) return ERROR_LINE
    const { _id: orderId, orderSecret, paymentStatus } = created
    const paid = { orderId, orderSecret, price, currency, connectedAccount, priceToPay }
    const payment = { ...paid, clientId: order.clientId }
    if (paymentStatus === 'SUCCEEDED') {
      await ledger.keep({ ...payment, stage: 'paid', isCompletionDue: priceToPay === 0 })
    } else if (!orderSecret || !method?.id) return ERROR_LINE
    else if (mayOrder()) {
      ledger.confirm({ ...payment, stage: 'sent', isCompletionDue: true }, method.id, isWanted)
    }
    return undefined
  }

  private async createOrder(request: OrderRequest) {
    const { store } = this
    const created = await answerTo(store, checkoutActions.createOrder(request))
    // The response replaces the order in the store, but another order needs the chosen items again.
    const { items } = checkoutSelectors.checkoutOrderSelector(store.getState())
    if (created !== undefined && request.items && !items && this.isOpen()) {
      store.dispatch(checkoutActions.updateCheckoutOrderItems(request.items))
    }
    return created
  }

  /** Continues from the last status that Stripe returned, as far as possible. */
  private async carryOn(goesOn: GoesOn) {
    const confirmed = await this.ledger.confirmation
    if (!goesOn()) return
    if (this.ledger.payment?.stage === 'charged') {
      this.reportCompletion()
      await this.sendStatus('succeeded')
    } else if (confirmed?.status) await this.sendStatus(confirmed.status)
    if (goesOn()) await this.conclude(confirmed)
  }

  private async sendStatus(paymentStatus: string) {
    const { payment } = this.ledger
    if (!payment) return
    const { orderId } = payment
    const isPaid = (order: Order | undefined) => order?.paymentStatus === 'SUCCEEDED'
    const order = await this.ledger.take(
      `${orderId} ${paymentStatus}`,
      async () => (this.isDue() ? this.updateOrder({ orderId, paymentStatus }) : undefined),
      isPaid,
    )
    if (!order || !isPaid(order)) return
    // The store ignores the response to an update that has been sent again.
    if (this.isOpen()) this.store.dispatch(checkoutActions.updateOrderSuccess(order))
    await this.ledger.moveTo('paid', payment)
    // A newer run may have given up on this update meanwhile.
    if (this.view.phase === 'unfinished') await this.resume()
  }

  /** The store holds the order of the open challenge, so it must not hear of any other. */
  private updateOrder(update: OrderUpdate) {
    if (this.isOpen()) return answerTo(this.store, checkoutActions.updateOrder(update))
    const { orderId, paymentStatus } = update
    const sent = paymentsApi.updateOrder({ orderId, payload: { paymentStatus } })
    return bodyOf(sent).catch(() => undefined)
  }

  private conclude(confirmed: Confirmed | undefined) {
    const { payment } = this.ledger
    switch (payment?.stage) {
      case 'paid':
        this.reportCompletion()
        this.goTo(CHECKOUT_PROCESS_FINISH)
        this.tell({ paid: payment, phase: 'paid', registration: undefined })
        return this.register()
      case 'charged':
        return this.tell({ phase: 'unfinished' })
      case 'sent':
        return this.tell({ phase: 'undecided' })
      default:
        return this.tell({
          phase: 'idle',
          ...(confirmed && { failure: confirmed.hasGoneOut ? CARD_ERROR : ERROR_LINE }),
        })
    }
  }

  private async register() {
    const { ledger, run } = this
    const outcome = await ledger.take(
      'registration',
      () => this.sendRegistration(),
      ended => ended === 'succeeded',
    )
    if (outcome === 'succeeded') this.tell({ registration: 'succeeded' })
    else if (outcome !== 'dropped') {
      // A newer run may have sent the registration again.
      if (this.run === run) this.tell({ registration: 'failed' })
    } else if (this.isDue()) {
      // The same member has signed in again meanwhile.
      await this.register()
    }
  }

  private async sendRegistration() {
    const { challengeId, ledger, store } = this
    if (!this.isDue()) return 'dropped'
    const { registrations } = ledger
    const isNews = () => ledger.registrations++ === registrations
    // If its reload has failed, the challenge does not show that the member is registered.
    const ended = hasRegisteredFor(store.getState(), challengeId)
      ? 'succeeded'
      : await runRegistration(store, challengeId, {}, { isPaid: true, isNews })
    if (ended === 'succeeded' || (ended !== 'dropped' && ended.isRefusal)) {
      await ledger.leaveToPage()
    }
    return ended
  }

  private reportCompletion() {
    const { payment } = this.ledger
    if (!payment?.isCompletionDue) return
    this.ledger.keep({ ...payment, isCompletionDue: false })
    const { clientId, language } = getAsker(this.store.getState())
    MixpanelService.track(mixpanelEvents.PAYMENT_FLOW, {
      challengeId: this.challengeId,
      clientId,
      finalPrice: charUtils.formatPriceCurrency(payment.priceToPay, payment.currency, language),
      paymentStep: mixpanelParams.PAYMENT_COMPLETED,
    })
  }

  private beginRun(): GoesOn {
    const run = (this.run = {})
    return () => this.run === run && this.isDue()
  }

  /**
   * Whether the paying member is signed in with the same client, and not registered as far as the
   * store knows.
   */
  private isDue() {
    const state = this.store.getState()
    const { clientId, userId } = getAsker(state)
    return (
      userId === this.userId &&
      clientId === this.clientId &&
      !challengeUtils.isCurrentUserRegistered(getOwnChallenge(state, this.challengeId))
    )
  }

  /** Whether the page exists and its challenge, with its checkout, is the one in the store. */
  private isOpen() {
    return Boolean(this.openCheckout && getOwnChallenge(this.store.getState(), this.challengeId))
  }

  private goTo(step: CheckoutStep) {
    if (this.isOpen()) this.store.dispatch(checkoutActions.loadCheckoutContext(step))
  }

  /** Ignores errors, since the pay button reads the payment again and shows them. */
  private readQuietly() {
    return this.ledger.read().catch(() => {})
  }

  private tell(change: Partial<PaymentView>) {
    this.view = { ...this.view, ...change }
    this.listeners.forEach(listener => listener())
  }
}

const { CHECKOUT_PROCESS_FINISH, CHECKOUT_PROCESS_ORDER } = checkoutConstants
