import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import { useSelector } from 'react-redux'
import { checkoutConstants, checkoutSelectors } from '@/engine/store'
import type { CheckoutStep } from '@/engine/store/checkout/constants'
import { useTranslation } from '@/i18n'
import { getStoreClientId } from '@/state'
import type { Payment } from '@/state/payment'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { CardPaymentSection } from './CardPaymentSection'
import { StepScrollView } from './containers'
import { CheckoutStepHeader } from './headers'
import { OrderTotalBar, PromoCodeLine, ShippingAddressLine } from './orderLines'
import { useGoToStep, useOnShow, type ChallengeNames } from './steps'
import { FreeOrder, WaitingForm } from './WaitingForm'

export const OrderSummaryStep = ({ payment, ...names }: ChallengeNames & { payment: Payment }) => {
  const t = useTranslation()
  const goToStep = useGoToStep()
  const clientId = useSelector(getStoreClientId)
  const { coupon, product, shipping } = useSelector(checkoutSelectors.checkoutDataSelector)
  const content = useRef<ScrollView>(null)
  const viewHeight = useRef(0)

  useOnShow(() =>
    MixpanelService.track(mixpanelEvents.PAYMENT_FLOW, {
      offerName: product.identifier,
      clientId,
      ...names,
      paymentStep: mixpanelParams.ORDER_INFO,
      ...(coupon.identifier && { promoOfferName: coupon.identifier }),
    }),
  )

  const { phase } = payment
  if (phase === 'undecided' || phase === 'unfinished') {
    return <WaitingForm message={t(`ds-checkout.payment.${phase}`)} onRetry={payment.resume} />
  }
  if (phase === 'resuming' || phase === 'paid' || !product._id) return <WaitingForm />
  if (product.price === 0) return <FreeOrder payment={payment} />

  const leaveFor = (step: CheckoutStep) => () => {
    if (!payment.isIdle()) return
    payment.setFailure(undefined)
    goToStep(step)
  }
  return (
    <>
      <CheckoutStepHeader
        backAction={leaveFor(checkoutConstants.CHECKOUT_PROCESS_PRODUCT_ITEM)}
        title={t('ds-payment.order.title')}
      />
      <OrderTotalBar />
      <StepScrollView
        ref={content}
        onLayout={({ nativeEvent }) => (viewHeight.current = nativeEvent.layout.height)}
      >
        <PromoCodeLine onPress={leaveFor(checkoutConstants.CHECKOUT_PROCESS_COUPON)} />
        <ShippingAddressLine onPress={leaveFor(checkoutConstants.CHECKOUT_PROCESS_ADDRESS)} />
        {shipping ? (
          <CardPaymentSection
            payment={payment}
            showDownTo={y => content.current?.scrollTo({ y: Math.max(0, y - viewHeight.current) })}
          />
        ) : null}
      </StepScrollView>
    </>
  )
}
