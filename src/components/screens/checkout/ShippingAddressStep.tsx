import { useMemo, useState } from 'react'
import type { KeyboardTypeOptions } from 'react-native'
import { useSelector } from 'react-redux'
import { VekButton } from '@/design-system/vek-ui'
import { checkoutActions, checkoutConstants, checkoutSelectors } from '@/engine/store'
import type { ShippingAddress } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { InputField } from '@/shell/kit/FormInput/InputField'
import { PickerSelectField } from '@/shell/kit/PickerSelectField/PickerSelectField'
import { getConnectedUser, getStoreClientId, updateUser, useQelDispatch } from '@/state'
import { makeStyles, useTheme } from '@/theme'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { useIsMounted } from '@/utils/hooks'
import { listCountries } from '@/utils/listCountries'
import { getFullName } from '@/utils/members'
import {
  ErrorContainer,
  FormSection,
  FormSectionTitle,
  InputContainer,
  InputRowContainer,
  ModalContainer,
  PickerContainer,
  StepScrollView,
  TextError,
  useCheckoutInputStyles,
} from './containers'
import { CheckoutStepHeader } from './headers'
import { useGoToStep, useOnShow, type ChallengeNames } from './steps'

const EMPTY = { name: '', phone: '', line1: '', line2: '', country: '', city: '', postalCode: '' }
const NEEDED = ['name', 'phone', 'line1', 'country', 'city', 'postalCode'] as const

export const ShippingAddressStep = (names: ChallengeNames) => {
  const t = useTranslation()
  const styles = useStyles()
  const inputStyles = useCheckoutInputStyles()
  const { colors } = useTheme()
  const dispatch = useQelDispatch()
  const goToStep = useGoToStep()
  const clientId = useSelector(getStoreClientId)
  const { email, first_name, last_name, locations } = useSelector(getConnectedUser)
  const shipping = useSelector(checkoutSelectors.checkoutShippingSelector)
  const [form, setForm] = useState<ShippingAddress>({
    ...EMPTY,
    ...(shipping ?? {
      name: getFullName({ first_name, last_name }),
      country: locations?.country ?? '',
    }),
  })
  const [hasFailed, setHasFailed] = useState(false)
  const countries = useMemo(() => listCountries(), [])

  const isMounted = useIsMounted()
  useOnShow(() =>
    MixpanelService.track(mixpanelEvents.PAYMENT_FLOW, {
      clientId,
      ...names,
      paymentStep: mixpanelParams.ADDRESS,
    }),
  )

  const leave = () => goToStep(checkoutConstants.CHECKOUT_PROCESS_ORDER)
  const save = () => {
    dispatch(checkoutActions.updateCheckoutShipping(form))
    dispatch(updateUser({ locations: { shipping: form } })).then(
      () => isMounted() && leave(),
      () => setHasFailed(true),
    )
  }
  const change = (name: keyof ShippingAddress, text = '') =>
    setForm(before => ({ ...before, [name]: text }))
  const field = (name: keyof ShippingAddress, label: string, keyboard?: KeyboardTypeOptions) => (
    <InputField
      keyboardType={keyboard}
      name={name}
      onChange={text => change(name, text)}
      placeholder={label}
      style={inputStyles.value}
      type="text"
      value={form[name]}
    />
  )

  return (
    <>
      <CheckoutStepHeader backAction={leave} title={t('ds-payment.shipping-address.button')} />
      <StepScrollView>
        <ModalContainer>
          <FormSection>
            <FormSectionTitle>{t('ds-address.info')}</FormSectionTitle>
            <InputContainer>{field('name', t('ds-address.name'))}</InputContainer>
            <InputContainer>
              <InputField
                disabled
                keyboardType="email-address"
                name="email"
                placeholder={t('ds-address.email')}
                style={inputStyles.value}
                type="text"
                value={email}
              />
            </InputContainer>
            <InputContainer>{field('phone', t('ds-address.phone'), 'phone-pad')}</InputContainer>
          </FormSection>
          <FormSection>
            <FormSectionTitle>{t('ds-payment.shipping-address.label')}</FormSectionTitle>
            <InputContainer>{field('line1', t('ds-address.line1'))}</InputContainer>
            <InputContainer>{field('line2', t('ds-address.line2'))}</InputContainer>
            <PickerContainer style={styles.country}>
              <PickerSelectField<string | undefined>
                activeItem={form.country}
                inputPlaceholder={t('ds-challenges.race.filters_country_placeholder').toUpperCase()}
                labelStyle={styles.countryLabel}
                pickerItems={countries}
                placeholder={{ label: '' }}
                setActiveItem={code => change('country', code)}
                valueStyle={styles.countryValue}
              />
            </PickerContainer>
            <InputRowContainer>
              <InputContainer style={styles.city}>
                {field('city', t('ds-address.city'))}
              </InputContainer>
              <InputContainer style={styles.postalCode}>
                {field('postalCode', t('ds-address.postal-code'))}
              </InputContainer>
            </InputRowContainer>
          </FormSection>
          {hasFailed && (
            <ErrorContainer style={styles.error}>
              <TextError>{t('ds.address.invalid')}</TextError>
            </ErrorContainer>
          )}
          <VekButton
            backgroundColorDisabled={colors.disabledTab}
            buttonStyle={styles.save}
            disabled={!NEEDED.every(name => form[name])}
            onPress={save}
            title={t('ds-payment.address.save')}
            type="round"
          />
        </ModalContainer>
      </StepScrollView>
    </>
  )
}

const useStyles = makeStyles(({ colors, font }) => ({
  country: { marginBottom: 16 },
  countryLabel: { fontFamily: font.fontFamily, fontWeight: 'normal', letterSpacing: 1 },
  countryValue: { color: colors.black, fontSize: 16 },
  city: { flex: 1.2, marginRight: 16 },
  postalCode: { flex: 1 },
  error: { marginBottom: 0 },
  save: { marginBottom: 24 + 50, marginTop: 16 },
}))
