import { useEffect } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { challengeSelectors, productsActions, productsSelectors } from '@/engine/store'
import { challengeUtils, charUtils } from '@/engine/utils'
import type { Product } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { Spinner } from '@/shell/kit/LoadingIndicator/Spinner'
import { BoldText } from '@/shell/ui'
import { useLocale, useQelDispatch } from '@/state'

/**
 * Shows the lowest price of the challenge in the store. It loads the products, which the checkout
 * uses too.
 */
export const RegistrationPrice = () => {
  const t = useTranslation()
  const dispatch = useQelDispatch()
  const locale = useLocale()
  const challenge = useSelector(challengeSelectors.getChallengeDetailsDataSelector)
  const products = useSelector(productsSelectors.productsDataSelector)
  const error = useSelector(productsSelectors.productsErrorSelector)
  const paidId = challengeUtils.isPaidRegistration(challenge?.registration) && challenge?._id

  useEffect(() => {
    if (paidId && !products) dispatch(productsActions.loadProducts(paidId))
  }, [dispatch, paidId, products])

  if (!challenge || !paidId) return null
  const isDraw = challengeUtils.isInstantWin(challenge)
  const hasFailed = !products && Boolean(error)
  const describe = (offers: Product[]) => {
    const price = charUtils.findAndformatLowestPrice({ products: offers, locale })
    return offers.length > 1 && price !== '-'
      ? `${t('ds-challenges.price.registration-minimal')} ${price}`
      : price
  }
  return (
    <View style={!isDraw && styles.besideButton}>
      {products || hasFailed ? (
        <BoldText>{products?.length ? describe(products) : '-'}</BoldText>
      ) : (
        <Spinner />
      )}
      {hasFailed && (
        <Pressable
          hitSlop={12}
          onPress={() => dispatch(productsActions.loadProducts(paidId))}
          role="button"
        >
          <BoldText size={12} style={styles.retry}>
            {t('challenges.price.failed')}
          </BoldText>
        </Pressable>
      )}
      {!isDraw && !hasFailed && (
        <BoldText size={12} style={styles.caption}>
          {t('challenges.price.registration')}
        </BoldText>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  besideButton: { alignItems: 'flex-start', flex: 1, paddingRight: 8 },
  caption: { marginTop: 4 },
  retry: { textDecorationLine: 'underline' },
})
