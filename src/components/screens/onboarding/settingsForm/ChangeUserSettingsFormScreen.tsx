import { useMemo, useState } from 'react'
import { Image, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { LetterAvatar } from '@/design-system/vek-ui'
import { toImageSource } from '@/shell/contexts'
import { ColoredPage } from '@/shell/kit/ColoredPage/ColoredPage'
import { SkipLink } from '@/shell/kit/OnboardingHeader/SkipLink'
import { withOnboardingContext } from '@/shell/kit/OnboardingHeader/withOnboardingContext'
import { defineScreen, useGiveWay } from '@/shell/navigation'
import { BoldText, RegularText } from '@/shell/ui'
import {
  compose,
  createInjector,
  getClientMetadata,
  getUserMetaForm,
  updateUserMeta,
  withI18n,
  type InputsOf,
  type RootState,
} from '@/state'
import { getThemeToken, makeStyles, textOn, toPoints, useTheme } from '@/theme'
import { listCountries } from '@/utils/listCountries'
import { StepButton } from '../StepButton'
import { useOnboardingStep } from '../useOnboardingStep'
import { changeAtPaths } from './changeAtPaths'
import { ConfirmModal } from './ConfirmModal'
import { FormPicker } from './FormPicker'

const injectForm = createInjector({
  state: (state: RootState) => ({
    definition: getUserMetaForm(state),
    metadata: getClientMetadata(state),
  }),
  actions: { save: updateUserMeta },
})

const wrap = compose(injectForm, withOnboardingContext, withI18n)

/** Asks the client's own questions or, if it has none, the single question of the edition. */
const Screen = ({ definition, metadata, save, t, userMetaForm }: InputsOf<typeof wrap>) => {
  const styles = useStyles()
  const { colors } = useTheme()
  const goOn = useOnboardingStep()
  const form = userMetaForm ?? {}
  const { confirmModal, countryPicker, customPickerOptions, dropDownItems } = form
  const dropdowns = definition?.dropdowns ?? []
  const hasDropdowns = dropdowns.length > 0
  const stored: Record<string, unknown> = { ...metadata }

  const [isNeedless] = useState(() =>
    hasDropdowns ? dropdowns.every(({ id }) => stored[id]) : !dropDownItems?.length,
  )
  const [answers, setAnswers] = useState<Record<string, string | null>>({})
  const [entryValue, setEntryValue] = useState<string | null>(null)
  const [country, setCountry] = useState<string | null>(null)
  const [isConfirming, setIsConfirming] = useState(false)
  const countries = useMemo(
    () => (countryPicker ? [...(customPickerOptions ?? []), ...listCountries()] : []),
    [countryPicker, customPickerOptions],
  )
  useGiveWay(isNeedless, () => goOn({ replace: true }))
  const ground = styles.ground.backgroundColor
  if (isNeedless) return <ColoredPage ground={ground} />

  const entry = dropDownItems?.find(({ value }) => value === entryValue)
  const isComplete = hasDropdowns
    ? dropdowns.every(({ id }) => id in answers)
    : Boolean(entry) && (!countryPicker || country !== null)
  const write = (change: Record<string, unknown>) =>
    goOn({ first: () => save(change), replace: true })
  const close = () => setIsConfirming(false)
  const confirm = () => {
    close()
    write(
      changeAtPaths(stored, [
        [form.settingsPath, entry?.value],
        [countryPicker ? form.settingsCountryPath : undefined, country],
      ]),
    )
  }

  return (
    <ColoredPage ground={ground}>
      <SkipLink color={textOn(ground)} onPress={() => goOn()} style={styles.skip} />
      <View style={styles.form}>
        {form.headerImage ? (
          <Image
            aria-hidden
            resizeMode="contain"
            source={toImageSource(form.headerImage)}
            style={styles.picture}
          />
        ) : null}
        {form.title ? (
          <BoldText role="heading" size={20} style={styles.title}>
            {t(form.title)}
          </BoldText>
        ) : null}
        {form.subtitle ? (
          <RegularText style={styles.subtitle}>{t(form.subtitle)}</RegularText>
        ) : null}
        {countryPicker ? (
          <FormPicker
            choices={countries}
            onPick={setCountry}
            placeholder={form.countryPickerPlaceholder}
            value={country}
          />
        ) : null}
        {dropDownItems ? (
          <FormPicker
            choices={dropDownItems}
            onPick={setEntryValue}
            placeholder={form.pickerPlaceholder}
            value={entryValue}
          />
        ) : null}
        {dropdowns.map(({ id, options, placeholder }) => (
          <FormPicker
            choices={options.map(option => ({ ...option, label: t(option.label) }))}
            key={id}
            onPick={value => setAnswers(held => ({ ...held, [id]: value }))}
            placeholder={placeholder}
            value={answers[id]}
          />
        ))}
      </View>
      <StepButton
        {...styles.submitColors}
        buttonStyle={styles.submit}
        disabled={!isComplete}
        onPress={() => (hasDropdowns ? write(answers) : setIsConfirming(true))}
        title={t(form.buttonTitle ?? 'global.button.confirm').toLocaleUpperCase()}
      />
      <ConfirmModal
        cancelText={t(confirmModal?.cancelText ?? 'global.button.cancel')}
        confirmText={t(confirmModal?.confirmText ?? 'global.button.confirm')}
        imageComponent={
          entry && (
            <LetterAvatar
              overlayColor={colors.white}
              size={96}
              source={entry.image}
              title={entry.label}
            />
          )
        }
        isVisible={isConfirming}
        onCancelPressed={close}
        onClose={close}
        onConfirmPressed={confirm}
        subtitle={confirmModal?.title && t(confirmModal.title, { name: entry?.label ?? '' })}
      />
    </ColoredPage>
  )
}

export const ChangeUserSettingsFormScreen = defineScreen(
  ScreenNames.ONBOARDING_CHANGE_USER_SETTINGS_FORM,
  wrap(Screen),
)

const useStyles = makeStyles(theme => {
  const { colors, fontColor } = theme
  const token = (key: string, usual: string) =>
    getThemeToken(theme, `onboarding.changeUserSettingsForm.${key}`, usual)
  const ground = token('backgroundColor', colors.secondary)
  const text = (color: string) =>
    ({ color: textOn(ground, color), marginHorizontal: 24, textAlign: 'center' }) as const
  return {
    ground: { backgroundColor: ground },
    skip: { alignSelf: 'flex-end', marginRight: 20, marginTop: 20 },
    form: {
      alignItems: 'center',
      alignSelf: 'stretch',
      flexGrow: 1,
      gap: 16,
      justifyContent: 'center',
    },
    picture: { height: toPoints(token('headerImage.height', '150'))[0], width: '80%' },
    title: text(token('titleFont.color', fontColor.primary)),
    subtitle: text(getThemeToken(theme, 'selectGroupScreen.subtitleColor', fontColor.primary)),
    submit: { height: 55, width: '80%' },
    submitColors: {
      backgroundColor: token(
        'button.backgroundColor',
        getThemeToken(theme, 'validationButton.color', colors.primary),
      ),
      color: token('button.color', colors.white),
    },
  }
})
