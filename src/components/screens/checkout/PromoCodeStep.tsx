import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { VekButton } from '@/design-system/vek-ui'
import { checkoutActions, checkoutConstants, checkoutSelectors } from '@/engine/store'
import { answerTo } from '@/engine/store/checkout/answerTo'
import { useTranslation } from '@/i18n'
import { InputField } from '@/shell/kit/FormInput/InputField'
import { RegularText } from '@/shell/ui'
import { getStoreClientId, useQelStore } from '@/state'
import { useTheme } from '@/theme'
import {
  Container,
  StepScrollView,
  SubTitle,
  TextError,
  useCheckoutInputStyles,
} from './containers'
import { CheckoutStepHeader } from './headers'
import { useGoToStep } from './steps'

export const PromoCodeStep = () => {
  const t = useTranslation()
  const inputStyles = useCheckoutInputStyles()
  const { colors } = useTheme()
  const store = useQelStore()
  const goToStep = useGoToStep()
  const clientId = useSelector(getStoreClientId) ?? ''
  const { _id: productId = '' } = useSelector(checkoutSelectors.checkoutProductSelector)
  const [code, setCode] = useState('')
  const [isChecking, setIsChecking] = useState(false)
  const [isRefused, setIsRefused] = useState(false)
  const isUnderWay = useRef(false)

  // A coupon that arrives late would change the total of an order that is being paid.
  useEffect(
    () => () => {
      if (isUnderWay.current) store.dispatch(checkoutActions.dropCouponCheck())
    },
    [store],
  )

  const leave = () => goToStep(checkoutConstants.CHECKOUT_PROCESS_ORDER)
  const check = async () => {
    if (!code || isUnderWay.current) return
    isUnderWay.current = true
    setIsChecking(true)
    const coupon = await answerTo(store, checkoutActions.checkCoupon({ code, productId, clientId }))
    isUnderWay.current = false
    if (coupon?.display) return leave()
    setIsChecking(false)
    setIsRefused(true)
  }

  return (
    <>
      <CheckoutStepHeader backAction={leave} title={t('ds-payment.promo-code.title')} />
      <StepScrollView>
        <Container>
          <SubTitle style={styles.title}>{t('ds-payment.promo-code.empty')}</SubTitle>
          <InputField
            autoCorrect={false}
            name="coupon"
            onChange={text => {
              setCode(text)
              setIsRefused(false)
            }}
            onSubmitEditing={check}
            placeholder={t('ds-payment.promo-code.filled').toUpperCase()}
            style={inputStyles.value}
            type="text"
            value={code}
          />
          {isRefused && (
            <TextError style={styles.error}>{t('ds-payment.promo-code.error')}</TextError>
          )}
          <RegularText color={colors.grey80} style={styles.info}>
            {t('ds-payment.promo-code.info')}
          </RegularText>
          <VekButton
            backgroundColorDisabled={colors.grey20}
            buttonStyle={styles.button}
            disabled={!code}
            disabledTitleStyle={{ color: colors.grey80 }}
            loading={isChecking}
            onPress={check}
            title={t('ds-payment.promo-code.button')}
            type="round"
          />
        </Container>
      </StepScrollView>
    </>
  )
}

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  error: { marginLeft: 0 },
  info: { marginTop: 16 },
  button: { marginTop: 46 },
})
