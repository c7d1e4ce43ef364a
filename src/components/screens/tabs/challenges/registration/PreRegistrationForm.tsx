import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import type { Gender } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { InputField } from '@/shell/kit/FormInput/InputField'
import { InputMessage } from '@/shell/kit/FormInput/InputMessage'
import { PickerSelectField } from '@/shell/kit/PickerSelectField/PickerSelectField'
import { RegularBoldTitle, RowContainer } from '@/shell/ui'
import { getRaceChallengeFeatures } from '@/state'
import { useTheme } from '@/theme'
import type { BirthdayParts } from './birthday'
import { CountryFilterPicker } from './CountryFilterPicker'
import {
  FormBoldText,
  FormInputContainer,
  FormRowContainer,
  MessageInfoContainer,
  RegularModalText,
} from './modalParts'

interface PreRegistrationFormProps {
  birthday: BirthdayParts
  country?: string
  gender?: Gender
  setBirthdayState: (birthday: BirthdayParts) => void
  setCountryState: (country?: string) => void
  setGenderState: (gender?: Gender) => void
  hasError: boolean
}

/** Asks the member for the details that the client's races need. */
export const PreRegistrationForm = ({
  birthday,
  country,
  gender,
  setBirthdayState,
  setCountryState,
  setGenderState,
  hasError,
}: PreRegistrationFormProps) => {
  const t = useTranslation()
  const { colors, fontBold } = useTheme()
  const asked = useSelector(getRaceChallengeFeatures).registrationConfig ?? {}
  const isBirthdayOpen = hasError || !birthday.day || !birthday.month || !birthday.year
  const genders = [
    { label: '', value: undefined },
    ...GENDERS.map(([value, name]) => ({
      label: t(`modal.pre-registering.gender-${name}`),
      value,
    })),
  ]
  return (
    <>
      <RegularBoldTitle role="heading">{t('modal.pre-registering.title')}</RegularBoldTitle>
      <RegularModalText color={colors.grey80} size={16} style={styles.content}>
        {t('modal.pre-registering.content')}
      </RegularModalText>
      {asked.gender ? (
        <FormRowContainer>
          <FormBoldText color={gender ? colors.grey80 : colors.error}>
            {t('modal.pre-registering.gender')}
          </FormBoldText>
          <View>
            <PickerSelectField<Gender | undefined>
              activeItem={gender}
              inputPlaceholder={t('modal.pre-registering.gender')}
              pickerItems={genders}
              setActiveItem={setGenderState}
            />
          </View>
          {(gender === 'DND' || gender === 'NB') && (
            <MessageInfoContainer>
              <InputMessage type="info">{t('modal.pre-registering.gender-DND-info')}</InputMessage>
            </MessageInfoContainer>
          )}
        </FormRowContainer>
      ) : null}
      {asked.birthday ? (
        <FormRowContainer style={styles.row}>
          <FormBoldText color={isBirthdayOpen ? colors.error : colors.grey80}>
            {t('modal.pre-registering.birthday')}
          </FormBoldText>
          <RowContainer style={styles.parts}>
            {PARTS.map(([name, width]) => (
              <FormInputContainer key={name} width={width}>
                <InputField
                  keyboardType="numeric"
                  name={name}
                  onChange={text => setBirthdayState({ ...birthday, [name]: text })}
                  placeholder={t(`modal.pre-registering.birthday-${name}`)}
                  style={{ fontFamily: fontBold.fontFamily, fontWeight: fontBold.fontWeight }}
                  type="text"
                  value={birthday[name] ?? ''}
                />
              </FormInputContainer>
            ))}
          </RowContainer>
        </FormRowContainer>
      ) : null}
      {asked.country ? (
        <RowContainer style={styles.row}>
          <CountryFilterPicker
            filters={{ country }}
            handleChangeFilter={(_key, value) => setCountryState(value)}
            withAllLabel={false}
            withNullValue
          />
        </RowContainer>
      ) : null}
      {hasError && (
        <MessageInfoContainer role="alert">
          <InputMessage type="error">{t('modal.pre-registering.error')}</InputMessage>
        </MessageInfoContainer>
      )}
    </>
  )
}

const GENDERS = [
  ['M', 'man'],
  ['F', 'woman'],
  ['NB', 'non-binary'],
  ['DND', 'not-to-disclose'],
] as const

/** The fields of the birthday, with their widths in per cent. */
const PARTS = [
  ['day', 25],
  ['month', 25],
  ['year', 40],
] as const

const styles = StyleSheet.create({
  content: { marginTop: 8 },
  row: { marginTop: 20, width: '100%' },
  parts: { justifyContent: 'space-between' },
})
