import { Pressable, View } from 'react-native'
import { useSelector } from 'react-redux'
import { VekButton } from '@/design-system/vek-ui'
import { checkoutActions, checkoutSelectors } from '@/engine/store'
import { charUtils, displayUtils } from '@/engine/utils'
import { COUNTRY_CODES } from '@/engine/utils/constants'
import type { ShippingAddress } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { EditCircle } from '@/icons'
import { BoldText, RegularText } from '@/shell/ui'
import { getConnectedUser, useLocale, useQelDispatch } from '@/state'
import { makeStyles, useTheme } from '@/theme'
import { Container, SubTitle } from './containers'
import { useOnShow, usePriceToPay } from './steps'

export const OrderTotalBar = () => {
  const t = useTranslation()
  const styles = useStyles()
  const language = useLocale()
  const { currency } = useSelector(checkoutSelectors.checkoutProductSelector)
  const total = usePriceToPay()
  const amount = total ? charUtils.formatPriceCurrency(total, currency, language) : ''
  return (
    <View style={styles.totalBar}>
      <BoldText size={16} style={styles.total}>
        {`${t('ds-payment.order.total')} ${amount}`.trim()}
      </BoldText>
    </View>
  )
}

export const PromoCodeLine = ({ onPress }: { onPress: () => void }) => {
  const t = useTranslation()
  const styles = useStyles()
  const language = useLocale()
  const { code, display } = useSelector(checkoutSelectors.checkoutCouponSelector)
  if (!display) {
    return (
      <Pressable onPress={onPress} role="button">
        <Container style={styles.rule}>
          <SubTitle>{t('ds-payment.promo-code.empty')}</SubTitle>
        </Container>
      </Pressable>
    )
  }
  const [description] = displayUtils.getDisplayValues({ keys: ['description'], display, language })
  return (
    <Container style={styles.rule}>
      <SubTitle>{t('ds-payment.promo-code.filled')}</SubTitle>
      <RegularText style={styles.coupon}>{code}</RegularText>
      <RegularText style={styles.coupon}>{description}</RegularText>
    </Container>
  )
}

export const ShippingAddressLine = ({ onPress }: { onPress: () => void }) => {
  const t = useTranslation()
  const styles = useStyles()
  const { colors } = useTheme()
  const dispatch = useQelDispatch()
  const shipping = useSelector(checkoutSelectors.checkoutShippingSelector)
  const saved = useSelector(getConnectedUser).locations?.shipping
  useOnShow(() => {
    if (!shipping && saved) dispatch(checkoutActions.updateCheckoutShipping(saved))
  })
  return (
    <Container style={shipping && styles.rule}>
      <SubTitle>{t('ds-payment.shipping-address.label')}</SubTitle>
      {shipping ? (
        <View>
          <View style={styles.address}>
            <RegularText color={colors.black}>{linesOf(shipping).join('\n')}</RegularText>
          </View>
          <Pressable
            aria-label={t('ds-payment.shipping-address.change')}
            hitSlop={8}
            onPress={onPress}
            role="button"
            style={styles.change}
          >
            <EditCircle
              borderColor={colors.grey40}
              circleColor={colors.white}
              color={colors.black}
              size={32}
            />
          </Pressable>
        </View>
      ) : (
        <VekButton
          buttonStyle={styles.add}
          onPress={onPress}
          title={t('ds-payment.shipping-address.button')}
          type="round"
        />
      )}
    </Container>
  )
}

const linesOf = ({ city, country, line1, line2, name, phone, postalCode }: ShippingAddress) => {
  const countries: Partial<Record<string, string>> = COUNTRY_CODES
  return [name, line1, line2, city, postalCode, countries[country] ?? country, phone]
}

const useStyles = makeStyles(({ colors }) => ({
  totalBar: { backgroundColor: colors.grey100, paddingLeft: 30, paddingVertical: 10 },
  total: { color: colors.white },
  rule: { borderBottomColor: colors.grey40, borderBottomWidth: 1 },
  coupon: { color: colors.grey80, marginTop: 8 },
  address: { backgroundColor: colors.grey20, borderRadius: 10, marginTop: 8, padding: 16 },
  change: { position: 'absolute', right: -14, top: 8 - 14 },
  add: { marginTop: 16 },
}))
