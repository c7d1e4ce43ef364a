import { useCallback, useEffect, useEffectEvent } from 'react'
import { useSelector } from 'react-redux'
import { checkoutActions, checkoutSelectors } from '@/engine/store'
import type { CheckoutStep } from '@/engine/store/checkout/constants'
import { useQelDispatch } from '@/state'

/** The challenge, as the analytics events of the steps name it. */
export interface ChallengeNames {
  challengeId: string
  challengeName?: string
}

export const useGoToStep = () => {
  const dispatch = useQelDispatch()
  return useCallback(
    (step: CheckoutStep) => void dispatch(checkoutActions.loadCheckoutContext(step)),
    [dispatch],
  )
}

/** Calls `work` when a step mounts, not at each render. */
export const useOnShow = (work: () => void) => {
  const onShow = useEffectEvent(work)
  useEffect(() => {
    onShow()
  }, [])
}

/** Returns the price in cents. A coupon can make it 0. */
export const usePriceToPay = () => {
  const { coupon, product } = useSelector(checkoutSelectors.checkoutDataSelector)
  return coupon.finalPrice ?? product.price
}
