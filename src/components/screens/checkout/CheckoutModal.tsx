import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useLayoutEffect } from 'react'
import { useSelector } from 'react-redux'
import {
  challengeSelectors,
  checkoutSelectors,
  productsActions,
  productsSelectors,
} from '@/engine/store'
import {
  CHECKOUT_PROCESS_ADDRESS,
  CHECKOUT_PROCESS_COUPON,
  CHECKOUT_PROCESS_FINISH,
  CHECKOUT_PROCESS_ORDER,
  CHECKOUT_PROCESS_PRODUCT_ITEM,
  CHECKOUT_PROCESS_PRODUCT_SELECTION,
} from '@/engine/store/checkout/constants'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { StepModal } from '@/shell/kit/AppModal/StepModal'
import { getConnectedUser, useQelDispatch } from '@/state'
import { usePayment } from '@/state/payment'
import { CheckoutFinishStep } from './CheckoutFinishStep'
import { OrderSummaryStep } from './OrderSummaryStep'
import { ProductItemStep } from './ProductItemStep'
import { ProductSelectionStep } from './ProductSelectionStep'
import { PromoCodeStep } from './PromoCodeStep'
import { ShippingAddressStep } from './ShippingAddressStep'
import { useGoToStep } from './steps'

interface CheckoutModalProps {
  isVisible: boolean
  onClose: () => void
  /** Called for a payment that was left open, so that the page shows the modal. */
  onOpen: () => void
}

/**
 * The paid registration for the challenge in the store. Mount it only while that is the page's
 * challenge.
 */
export const CheckoutModal = (props: CheckoutModalProps) => {
  const challenge = useSelector(challengeSelectors.getChallengeDetailsDataSelector)
  const { _id: userId } = useSelector(getConnectedUser)
  if (!challenge || !userId || !challengeUtils.isPaidRegistration(challenge.registration)) {
    return null
  }
  return (
    <Checkout {...props} key={`${userId} ${challenge._id}`} challenge={challenge} userId={userId} />
  )
}

const Checkout = ({
  challenge,
  isVisible,
  onClose,
  onOpen,
  userId,
}: CheckoutModalProps & { challenge: Challenge; userId: string }) => {
  const { _id: challengeId, display, name: challengeName, timeframe } = challenge
  const context = useSelector(checkoutSelectors.checkoutContextSelector)
  const { price } = useSelector(checkoutSelectors.checkoutProductSelector)
  const isPageInView = useIsFocused()
  const isRegistered = challengeUtils.isCurrentUserRegistered(challenge)
  const payment = usePayment({
    challengeId,
    isCheckoutShown: isVisible && isPageInView,
    isPageInView,
    isRegistered,
    openCheckout: onOpen,
    userId,
  })
  const isOrdinary = payment.isReady && payment.phase === 'idle' && !isRegistered
  useStart(challenge, isOrdinary, onClose)

  const names = { challengeId, challengeName }
  const summary = { badge: display?.badge, timeframe, title: display?.title }
  const steps = [
    {
      key: CHECKOUT_PROCESS_PRODUCT_SELECTION,
      component: <ProductSelectionStep {...summary} />,
      canBeClosed: true,
    },
    {
      key: CHECKOUT_PROCESS_PRODUCT_ITEM,
      component: <ProductItemStep {...names} {...summary} />,
      canBeClosed: true,
    },
    {
      key: CHECKOUT_PROCESS_ORDER,
      component: <OrderSummaryStep {...names} payment={payment} />,
      canBeClosed: payment.phase !== 'idle' || price === 0,
    },
    { key: CHECKOUT_PROCESS_ADDRESS, component: <ShippingAddressStep {...names} /> },
    { key: CHECKOUT_PROCESS_COUPON, component: <PromoCodeStep /> },
    {
      key: CHECKOUT_PROCESS_FINISH,
      component: <CheckoutFinishStep onClose={onClose} payment={payment} />,
      canBeClosed: !payment.registration,
    },
  ]
  const step = steps.find(({ key }) => key === context)
  const hasStep = step && (!isRegistered || payment.phase === 'paid')
  return (
    <StepModal
      activeStep={step?.key ?? ''}
      closable={false}
      isVisible={Boolean(payment.isReady && hasStep)}
      label={display?.title ?? ''}
      onClose={onClose}
      steps={steps}
      withCloseButton={Boolean(step?.canBeClosed)}
    />
  )
}

/** Opens the step at which the checkout begins or resumes, unless an open payment decides that. */
const useStart = ({ _id, timeframe }: Challenge, isOrdinary: boolean, onClose: () => void) => {
  const dispatch = useQelDispatch()
  const goToStep = useGoToStep()
  const context = useSelector(checkoutSelectors.checkoutContextSelector)
  const product = useSelector(checkoutSelectors.checkoutProductSelector)
  const offers = useSelector(productsSelectors.productsDataSelector)?.length ?? 0

  const start = useEffectEvent(() => {
    // Only an open payment can open the checkout of a past challenge, and this one has turned out
    // unpaid.
    if (challengeUtils.getChallengeTimeframeStatus(timeframe) === 'past') return onClose()
    const first = offers > 1 ? CHECKOUT_PROCESS_PRODUCT_SELECTION : CHECKOUT_PROCESS_PRODUCT_ITEM
    const isLost =
      context === CHECKOUT_PROCESS_FINISH || (context === CHECKOUT_PROCESS_ORDER && !product._id)
    goToStep(!context || isLost ? first : context)
  })
  useLayoutEffect(() => {
    if (isOrdinary) start()
  }, [isOrdinary])

  const loadMissingProducts = useEffectEvent(() => {
    if (!offers) dispatch(productsActions.loadProducts(_id))
  })
  useEffect(() => {
    if (isOrdinary) loadMissingProducts()
  }, [isOrdinary])
}
