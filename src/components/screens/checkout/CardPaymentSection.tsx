import { useRef, useState } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { isIOS } from '@/config/platform'
import { Padlock } from '@/design-system/vek-icons'
import { VekButton } from '@/design-system/vek-ui'
import { openOutside } from '@/device/openOutside'
import { validationUtils } from '@/engine/utils'
import { useTranslation } from '@/i18n'
import { InputField } from '@/shell/kit/FormInput/InputField'
import { RichText } from '@/shell/kit/RichText/RichText'
import { getClientMetadata, getConnectedUser, updateUserMeta, useQelDispatch } from '@/state'
import type { Payment } from '@/state/payment'
import { makeStyles, useTheme } from '@/theme'
import { CardField } from './CardField'
import { Container, InputContainer, TextError, useCheckoutInputStyles } from './containers'
import { usePriceToPay } from './steps'
import { usePurchase } from './usePurchase'

interface CardPaymentSectionProps {
  payment: Payment
  /** Scrolls until the step is visible down to `y`, since a keyboard leaves little of it in view. */
  showDownTo: (y: number) => void
}

export const CardPaymentSection = ({ payment, showDownTo }: CardPaymentSectionProps) => {
  const t = useTranslation()
  const styles = useStyles()
  const inputStyles = useCheckoutInputStyles()
  const { colors } = useTheme()
  const dispatch = useQelDispatch()
  const getPurchase = usePurchase()
  const needsCard = usePriceToPay() !== 0
  const country = useSelector(getConnectedUser).locations?.country
  const storedTaxIds = useSelector(getClientMetadata)?.taxIds
  const taxIdKey = validationUtils.getTaxIdKeyByCountry({ country })
  const [taxId, setTaxId] = useState((taxIdKey && storedTaxIds?.[taxIdKey]) ?? '')
  const [isCardComplete, setIsCardComplete] = useState(false)
  const { failure } = payment

  const place = useRef({ top: 0, buttonEnd: 0 })
  const showPayButton = () => showDownTo(place.current.top + place.current.buttonEnd + 8)

  const submit = () => {
    if (!payment.isIdle()) return
    // Chile's numbers may end in a K, which many people write small.
    const taxIds = needsCard && taxIdKey ? { [taxIdKey]: taxId.toUpperCase() } : undefined
    if (taxIds) {
      if (!validationUtils.isTaxIdsValid({ taxIds })) {
        return payment.setFailure({ key: 'ds-checkout.taxid.format-error' })
      }
      dispatch(updateUserMeta({ taxIds: { ...storedTaxIds, ...taxIds } }))
    }
    payment.pay(getPurchase(taxIds))
  }

  return (
    <Container onLayout={({ nativeEvent }) => (place.current.top = nativeEvent.layout.y)}>
      {/* In a browser, `onLayout` reports only new sizes. This view also changes its size when
          something pushes the button down. */}
      <View
        onLayout={({ nativeEvent: { layout } }) => {
          place.current.buttonEnd = layout.y + layout.height
          if (failure) showPayButton()
        }}
        style={styles.payment}
      >
        {needsCard && (
          <CardField
            onCompleteChange={isComplete => {
              setIsCardComplete(isComplete)
              if (isComplete) showPayButton()
            }}
          />
        )}
        {taxIdKey ? (
          <InputContainer style={needsCard && styles.belowCard}>
            <InputField
              inputContainerStyle={inputStyles.taxIdBox}
              keyboardType={isIOS ? 'numbers-and-punctuation' : 'default'}
              name="taxId"
              onChange={setTaxId}
              placeholder={t('ds-payment.payment.taxId')}
              style={inputStyles.value}
              type="text"
              value={taxId}
            />
          </InputContainer>
        ) : null}
        {failure ? (
          <TextError style={styles.error}>
            {'key' in failure ? t(failure.key) : failure.message}
          </TextError>
        ) : null}
        <View style={needsCard && styles.belowCard}>
          <VekButton
            backgroundColorDisabled={colors.grey20}
            disabled={needsCard && (!isCardComplete || Boolean(taxIdKey && !taxId))}
            disabledTitleStyle={{ color: colors.grey80 }}
            loading={payment.phase === 'paying'}
            onPress={submit}
            title={t('ds-payment.payment.pay')}
            type="round"
          />
        </View>
      </View>
      <View style={styles.termsRow}>
        <Padlock color={colors.grey80} />
        <RichText
          onPress={() => openOutside(t('ds-payment.payment.terms-and-conditions-app'))}
          role="link"
          spans={{ 0: { style: styles.termsPlain }, 1: { style: styles.termsLink } }}
          style={styles.terms}
          text={t('ds-payment.payment.terms-of-use-app')}
        />
      </View>
    </Container>
  )
}

const useStyles = makeStyles(({ colors, fontBold, fontColor, font }) => ({
  belowCard: { marginTop: 24 },
  error: { marginBottom: 8, marginLeft: 0, marginTop: 8, textAlign: 'center' },
  payment: { marginBottom: 24 },
  termsRow: { flexDirection: 'row' },
  terms: {
    fontFamily: font.fontFamily,
    color: colors.grey80,
    flex: 1,
    fontSize: 14,
    marginBottom: 18,
    marginLeft: 18,
  },
  termsPlain: { fontFamily: font.fontFamily, color: fontColor.primary },
  termsLink: { ...fontBold, color: colors.primaryText },
}))
