import { useEffect, useRef, useState } from 'react'
import { StyleSheet, type ScrollView } from 'react-native'
import { useSelector } from 'react-redux'
import { WarningIcon } from '@/design-system/vek-icons'
import {
  checkoutActions,
  checkoutConstants,
  checkoutSelectors,
  productsActions,
  productsSelectors,
} from '@/engine/store'
import type { OrderItems } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { getConnectedUser, getStoreClientId, updateUser, useQelDispatch } from '@/state'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { ErrorContainer, FootButton, ModalContainer, StepScrollView, TextError } from './containers'
import { CheckoutChallengeHeader, CheckoutStepHeader, type ChallengeSummary } from './headers'
import { ProductDetails } from './ProductDetails'
import { ProductOptionPicker } from './ProductOptionPicker'
import { useGoToStep, useOnShow, type ChallengeNames } from './steps'

export const ProductItemStep = ({
  challengeId,
  challengeName,
  ...summary
}: ChallengeNames & ChallengeSummary) => {
  const t = useTranslation()
  const dispatch = useQelDispatch()
  const goToStep = useGoToStep()
  const clientId = useSelector(getStoreClientId)
  const { gears } = useSelector(getConnectedUser)
  const products = useSelector(productsSelectors.productsDataSelector)
  const productsError = useSelector(productsSelectors.productsErrorSelector)
  const { order, product } = useSelector(checkoutSelectors.checkoutDataSelector)
  const [selection, setSelection] = useState(order.items)
  const [hasError, setHasError] = useState(false)
  const isSubmitted = useRef(false)
  const content = useRef<ScrollView>(null)
  const options = product.display?.customerInformation ?? []

  useOnShow(() =>
    MixpanelService.track(mixpanelEvents.PAGE_VIEW, {
      pageViewType: mixpanelParams.PAID_CHALLENGE_CHECKOUT,
      id: challengeId,
      clientId,
    }),
  )

  const first = products?.[0]
  useEffect(() => {
    if (!product._id && first) dispatch(checkoutActions.updateCheckoutProduct(first))
  }, [dispatch, first, product._id])

  const answer = (type: string, subType: string, value: string | undefined) => {
    if (value === '') return
    const { [subType]: _before, ...others } = selection?.[type] ?? {}
    setSelection({ ...selection, [type]: value ? { ...others, [subType]: value } : others })
  }

  const confirm = () => {
    if (!product._id || isSubmitted.current) return
    if (options.length) {
      if (!selection) return setHasError(true)
      dispatch(updateUser({ gears: withAnswers(gears, selection) })).catch(() => {
        // The order contains the answers even if they could not be saved with the member.
      })
      dispatch(checkoutActions.updateCheckoutOrderItems({ ...selection }))
    }
    isSubmitted.current = true
    MixpanelService.track(mixpanelEvents.PAYMENT_FLOW, {
      offerName: product.identifier,
      paymentMode: 'credit card',
      clientId,
      challengeId,
      challengeName,
      paymentStep: mixpanelParams.ADD_TO_CART,
    })
    goToStep(checkoutConstants.CHECKOUT_PROCESS_ORDER)
  }

  return (
    <>
      {products && products.length > 1 ? (
        <CheckoutStepHeader
          backAction={() => goToStep(checkoutConstants.CHECKOUT_PROCESS_PRODUCT_SELECTION)}
          title={summary.title}
        />
      ) : (
        <CheckoutChallengeHeader {...summary} />
      )}
      <StepScrollView
        ref={content}
        contentContainerStyle={styles.content}
        onContentSizeChange={() => {
          if (hasError || selection) content.current?.scrollToEnd()
        }}
      >
        <ModalContainer>
          {!product._id && (
            <LoadState
              hasFailed={Boolean(productsError) || products?.length === 0}
              onRetry={() => dispatch(productsActions.loadProducts(challengeId))}
            />
          )}
          {product.display ? <ProductDetails product={product} /> : null}
          {options.map(({ options: items, subType, type }) => (
            <ProductOptionPicker
              key={`${type} ${subType}`}
              activeItem={selection?.[type]?.[subType] ?? ''}
              handleProductTypeChange={value => answer(type, subType, value)}
              hasError={hasError}
              inputPlaceholder={t(`ds-payment.products.${subType}.${type}`).toUpperCase()}
              items={items ?? []}
              setError={setHasError}
            />
          ))}
          {hasError && (
            <ErrorContainer>
              <WarningIcon />
              <TextError>{t('ds-payment.products.select')}</TextError>
            </ErrorContainer>
          )}
        </ModalContainer>
      </StepScrollView>
      <FootButton
        onPress={confirm}
        title={t(
          product.price === 0 ? 'ds-payment.products.confirm-free' : 'ds-payment.products.by-card',
        )}
      />
    </>
  )
}

/** Keeps the earlier answers, since the server replaces `gears` as a whole. */
const withAnswers = (gears: OrderItems | undefined, selection: OrderItems): OrderItems => ({
  ...gears,
  ...Object.fromEntries(
    Object.entries(selection).map(([type, answers]) => [type, { ...gears?.[type], ...answers }]),
  ),
})

const styles = StyleSheet.create({ content: { paddingBottom: 24 } })
