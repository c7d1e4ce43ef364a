import { useEffect, useLayoutEffect, useState, useSyncExternalStore } from 'react'
import { useQelStore } from '../storeHooks'
import { PaymentFlow } from './paymentFlow'

interface PaymentOptions {
  /** Like `challengeId`, this must not change while the caller is mounted. */
  userId: string
  challengeId: string
  isRegistered: boolean
  isPageInView: boolean
  isCheckoutShown: boolean
  openCheckout: () => void
}

export type Payment = ReturnType<typeof usePayment>

/**
 * The payment for a page's challenge. Call it above the checkout's steps, which mount and unmount.
 */
export const usePayment = ({
  challengeId,
  isCheckoutShown,
  isPageInView,
  isRegistered,
  openCheckout,
  userId,
}: PaymentOptions) => {
  const store = useQelStore()
  const [flow] = useState(() => new PaymentFlow(store, userId, challengeId))
  const view = useSyncExternalStore(flow.subscribe, flow.getView)

  // A layout effect runs before the effects of the steps, one of which creates an order.
  useLayoutEffect(() => {
    flow.attach(openCheckout)
    return () => flow.attach(undefined)
  }, [flow, openCheckout])

  useEffect(() => {
    if (isRegistered) flow.close()
    else if (isPageInView) flow.visit()
  }, [flow, isPageInView, isRegistered])

  useEffect(() => {
    if (!isCheckoutShown) return
    flow.show()
    return () => flow.hide()
  }, [flow, isCheckoutShown])

  return {
    ...view,
    /** Undefined until the registration has ended. */
    registration: isRegistered ? ('succeeded' as const) : view.registration,
    isIdle: flow.isIdle,
    pay: flow.pay,
    resume: flow.resume,
    setFailure: flow.setFailure,
  }
}
