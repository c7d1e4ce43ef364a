import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { ColoredPage } from '@/shell/kit/ColoredPage/ColoredPage'
import { InputField } from '@/shell/kit/FormInput/InputField'
import { withOnboardingContext } from '@/shell/kit/OnboardingHeader/withOnboardingContext'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, useStayWhile } from '@/shell/navigation'
import {
  compose,
  createInjector,
  emailValidationHasError,
  validateEmail,
  withI18n,
  type InputsOf,
  type RootState,
} from '@/state'
import { useTheme } from '@/theme'
import { useOneAtATime } from '@/utils/hooks'
import { StepButton } from '../StepButton'
import { CheckHeading } from './CheckHeading'
import { useCheckedAddress } from './useCheckedAddress'

const injectEmailCheck = createInjector({
  state: (state: RootState) => ({ hasError: emailValidationHasError(state) }),
  actions: { check: validateEmail },
})

const wrap = compose(injectEmailCheck, withOnboardingContext, withI18n)

/** Finds the member's company by an e-mail address at work. */
const Screen = ({ check, hasError, t, userCheckingsNextScreen }: InputsOf<typeof wrap>) => {
  const { grey60, white } = useTheme().colors
  const { hasPassed } = useCheckedAddress(userCheckingsNextScreen)
  const [email, setEmail] = useState('')
  const { isBusy, run } = useOneAtATime()
  useStayWhile(isBusy)
  if (hasPassed) return <ColoredPage ground={white} />

  const validate = () => void run(() => check({ email }))
  return (
    <ColoredPage
      ground={white}
      header={<ScreenHeader backgroundColor="transparent" buttonColor={grey60} withBack />}
    >
      <CheckHeading title={t('onboarding.user-email-checking.title')} />
      <View style={styles.field}>
        <InputField
          autoComplete="email"
          autoCorrect={false}
          keyboardType="email-address"
          message={t('onboarding.user-email-checking.error-message')}
          onChange={setEmail}
          onSubmitEditing={validate}
          placeholder={t('onboarding.user-email-checking.email-placeholder')}
          state={hasError ? 'error' : undefined}
          type="email"
          value={email}
        />
      </View>
      <StepButton loading={isBusy} onPress={validate} title={t('global.button.validate')} />
    </ColoredPage>
  )
}

export const UserEmailCheckingScreen = defineScreen(
  ScreenNames.ONBOARDING_USER_EMAIL_CHECKING,
  wrap(Screen),
)

const styles = StyleSheet.create({
  field: { alignSelf: 'stretch', marginHorizontal: 24, marginTop: 30 },
})
