import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { checkoutActions, checkoutConstants, productsSelectors } from '@/engine/store'
import type { Product } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { useQelDispatch } from '@/state'
import { Container, FootButton, StepScrollView, SubTitle } from './containers'
import { CheckoutChallengeHeader, type ChallengeSummary } from './headers'
import { ProductOfferCard } from './ProductOfferCard'
import { useGoToStep } from './steps'

export const ProductSelectionStep = (summary: ChallengeSummary) => {
  const t = useTranslation()
  const dispatch = useQelDispatch()
  const goToStep = useGoToStep()
  const products = useSelector(productsSelectors.productsDataSelector)
  const [chosenId, setChosenId] = useState<string>()
  const choose = (product: Product) => {
    setChosenId(product._id)
    dispatch(checkoutActions.updateCheckoutProduct(product))
  }
  return (
    <>
      <CheckoutChallengeHeader {...summary} />
      <StepScrollView>
        <Container role="radiogroup">
          <SubTitle style={styles.title}>{t('ds-payment.productselection.select-offer')}</SubTitle>
          {products?.map(product => (
            <Pressable
              key={product._id}
              aria-checked={product._id === chosenId}
              onPress={() => choose(product)}
              role="radio"
            >
              <ProductOfferCard isActive={product._id === chosenId} product={product} />
            </Pressable>
          ))}
        </Container>
      </StepScrollView>
      <FootButton
        disabled={!chosenId}
        onPress={() => goToStep(checkoutConstants.CHECKOUT_PROCESS_PRODUCT_ITEM)}
        title={t('ds-payment.productselection.continue')}
      />
    </>
  )
}

const styles = StyleSheet.create({ title: { marginBottom: 16 } })
