import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { ColoredPage } from '@/shell/kit/ColoredPage/ColoredPage'
import { LoadingIndicator } from '@/shell/kit/LoadingIndicator/LoadingIndicator'
import { withOnboardingContext } from '@/shell/kit/OnboardingHeader/withOnboardingContext'
import { defineScreen } from '@/shell/navigation'
import {
  compose,
  createInjector,
  getConnectedUser,
  resetEmailValidation,
  validateEmail,
  withI18n,
  type InputsOf,
  type RootState,
} from '@/state'
import { useTheme } from '@/theme'
import { StepButton } from '../StepButton'
import { CheckHeading } from './CheckHeading'
import { useCheckedAddress } from './useCheckedAddress'

const injectAccountCheck = createInjector({
  state: (state: RootState) => ({ email: getConnectedUser(state).email }),
  actions: { check: validateEmail, resetCheck: resetEmailValidation },
})

const wrap = compose(injectAccountCheck, withOnboardingContext, withI18n)

/**
 * Checks the account's e-mail address. If it belongs to no company, asks whether there is another
 * one.
 */
const Screen = ({
  check,
  email,
  resetCheck,
  t,
  userCheckingsNextScreen,
}: InputsOf<typeof wrap>) => {
  const { white } = useTheme().colors
  const { goOn, hasPassed } = useCheckedAddress(userCheckingsNextScreen)
  const [isChecking, setIsChecking] = useState(true)
  useEffect(() => {
    if (email) void check({ email }).finally(() => setIsChecking(false))
  }, [check, email])

  if (hasPassed || (email && isChecking)) {
    return (
      <ColoredPage contentStyle={styles.waiting} ground={white}>
        <LoadingIndicator isLoading size="large" />
      </ColoredPage>
    )
  }
  return (
    <ColoredPage contentStyle={styles.page} ground={white}>
      <CheckHeading title={t('onboarding.user-type-checking.title')} />
      <View style={styles.answers}>
        <StepButton
          buttonStyle={styles.answer}
          onPress={() => goOn({ to: userCheckingsNextScreen })}
          title={t('global.button.no').toUpperCase()}
        />
        <StepButton
          buttonStyle={styles.answer}
          onPress={() =>
            goOn({ first: resetCheck, to: ScreenNames.ONBOARDING_USER_EMAIL_CHECKING })
          }
          title={t('global.button.yes').toUpperCase()}
        />
      </View>
    </ColoredPage>
  )
}

export const UserTypeCheckingScreen = defineScreen(
  ScreenNames.ONBOARDING_USER_TYPE_CHECKING,
  wrap(Screen),
)

const styles = StyleSheet.create({
  waiting: { justifyContent: 'center' },
  page: { justifyContent: 'space-evenly' },
  answers: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    gap: 16,
    justifyContent: 'center',
    marginHorizontal: 16,
  },
  answer: { flexShrink: 1, width: 150 },
})
