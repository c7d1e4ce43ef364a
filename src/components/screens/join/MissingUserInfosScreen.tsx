import { useState } from 'react'
import { Keyboard, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import { userUtils } from '@/engine/utils'
import { FormInput } from '@/shell/kit/FormInput/FormInput'
import { OnboardingHeader } from '@/shell/kit/OnboardingHeader/OnboardingHeader'
import { OnboardingLogo } from '@/shell/kit/OnboardingHeader/OnboardingLogo'
import {
  areTabsOpen,
  defineScreen,
  returnToOnboarding,
  returnToTabs,
  useOpenScreen,
  type ScreenProps,
} from '@/shell/navigation'
import { ScreenContainer, ScreenScrollViewContainer } from '@/shell/ui'
import {
  compose,
  injectUpdateUser,
  injectUser,
  withI18n,
  withSnackBar,
  type InputsOf,
} from '@/state'
import { makeStyles, useRegisteredTheme } from '@/theme'
import { isBelowIphone6 } from '@/utils/screenSize'

const wrap = compose(injectUser, injectUpdateUser, withSnackBar, withI18n)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.MISSING_USER_INFOS>

/** Asks for the names that an account lacks. */
const Screen = ({ navigation, showSnackBar, t, updateUser, user }: Props) => {
  const styles = useStyles()
  const { disabledTab } = useRegisteredTheme().colors
  const openScreen = useOpenScreen()
  const [firstName, setFirstName] = useState(user.first_name ?? '')
  const [lastName, setLastName] = useState(user.last_name ?? '')
  const [isBusy, setIsBusy] = useState(false)
  const names = { first_name: firstName, last_name: lastName }

  const goOn = () => {
    if (!areTabsOpen(navigation)) return returnToOnboarding(navigation)
    returnToTabs(navigation)
    openScreen(ScreenNames.TAB_DASHBOARD)
  }

  const save = async () => {
    // The keyboard would cover the message of a failure.
    Keyboard.dismiss()
    setIsBusy(true)
    try {
      if ((await updateUser(names)) && navigation.isFocused()) goOn()
    } catch (error) {
      console.error('an error happened', error)
      if (navigation.isFocused()) showSnackBar({ type: 'error', title: t('global.error') })
    }
    setIsBusy(false)
  }

  const field = {
    autoCapitalize: 'words',
    inputContainerStyle: styles.field,
    style: styles.text,
  } as const
  return (
    <ScreenContainer>
      <ScreenScrollViewContainer contentContainerStyle={styles.page}>
        <OnboardingHeader
          hasSkipButton={false}
          logo={<OnboardingLogo />}
          title="settings.missing-user-infos.text"
        />
        <View style={styles.fields}>
          <FormInput
            {...field}
            onChange={setFirstName}
            placeholder={t('settings.missing-user-infos.firstname.label')}
            value={firstName}
          />
          <FormInput
            {...field}
            onChange={setLastName}
            placeholder={t('settings.missing-user-infos.lastname.label')}
            value={lastName}
          />
        </View>
        <VekButton
          backgroundColorDisabled={disabledTab}
          buttonStyle={styles.button}
          disabled={userUtils.isMissingUserInfos(names)}
          loading={isBusy}
          onPress={() => void save()}
          title={t('global.button.next')}
          type="round"
        />
      </ScreenScrollViewContainer>
    </ScreenContainer>
  )
}

const useStyles = makeStyles(({ colors, fontBold, fontColor, onBoardingTitle }) => ({
  page: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', paddingBottom: 24 },
  fields: { gap: 20, marginVertical: isBelowIphone6() ? 16 : 40, width: '80%' },
  field: { backgroundColor: colors.white, borderRadius: 8 },
  text: { ...onBoardingTitle, ...fontBold, color: fontColor.primary },
  button: { width: '80%' },
}))

export const MissingUserInfosScreen = defineScreen(ScreenNames.MISSING_USER_INFOS, wrap(Screen))
