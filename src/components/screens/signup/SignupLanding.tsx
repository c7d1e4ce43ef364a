import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import { VekButton } from '@/design-system/vek-ui'
import { withLoginContext } from '@/shell/contexts'
import { AppLogoHeader } from '@/shell/kit/AppLogoHeader/AppLogoHeader'
import { useWebLogin } from '@/shell/webPages'
import { withI18n, type InputsOf, type WithI18n } from '@/state'
import { getThemeToken, Text, textOn, useRegisteredTheme, withStyles, type Theme } from '@/theme'
import { isAboveIphoneX } from '@/utils/screenSize'

type SignupLandingProps = Pick<
  InputsOf<typeof withLoginContext>,
  'bodySignup' | 'hasVideo' | 'signupScreenContext' | 'titleSignup'
> &
  Pick<WithI18n, 't'> & {
    backgroundColor: string
    styles: ReturnType<typeof getStyles>
  }

/** A greeting, with buttons for sign-up and login. Each opens a screen of the edition or a web page. */
const Landing = ({
  backgroundColor,
  bodySignup,
  hasVideo,
  signupScreenContext = {},
  styles,
  t,
  titleSignup,
}: SignupLandingProps) => {
  const theme = useRegisteredTheme()
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const openWebLogin = useWebLogin()

  const { primary } = theme.colors
  const buttonColor = getThemeToken(theme, 'signup.createAccountButton.backgroundColor', primary)
  const text = { color: textOn(backgroundColor, theme.colors.constWhite) }
  const press = (destination: 'signup' | 'login') => {
    const { loginNavigationParams, signupNavigationParams } = signupScreenContext
    const target = destination === 'signup' ? signupNavigationParams : loginNavigationParams
    if (target?.screen) navigation.navigate(target.screen, target.params)
    else openWebLogin({ destination })
  }
  const copy = (
    <View>
      <Text role="heading" style={[styles.title, text]}>
        {t(titleSignup)}
      </Text>
      <Text style={[styles.body, text]}>{t(bodySignup)}</Text>
    </View>
  )
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {hasVideo ? (
        <>
          <View style={{ marginTop: isAboveIphoneX() ? 46 : 30 }}>
            <AppLogoHeader />
          </View>
          <View style={styles.lowCopy}>{copy}</View>
        </>
      ) : (
        <View style={styles.highCopy}>
          <AppLogoHeader />
          {copy}
        </View>
      )}
      <View style={[styles.buttons, { marginBottom: isAboveIphoneX() ? 40 : 16 }]}>
        <VekButton
          title={t('onboarding.button.signup').toUpperCase()}
          type="round"
          backgroundColor={buttonColor}
          titleStyle={[styles.buttonTitle, { color: textOn(buttonColor) }]}
          onPress={() => press('signup')}
        />
        <VekButton
          title={t('onboarding.button.login').toUpperCase()}
          type="round"
          backgroundColor="transparent"
          titleStyle={[styles.buttonTitle, text]}
          onPress={() => press('login')}
        />
      </View>
    </ScrollView>
  )
}

const getStyles = ({ fontBody1, fontBold, fontTitle3 }: Theme) => ({
  page: { flexGrow: 1, justifyContent: 'space-between' as const },
  highCopy: { marginTop: 100, gap: 50 },
  lowCopy: { marginTop: 'auto' as const, marginBottom: 50 },
  title: {
    ...fontTitle3,
    lineHeight: 31,
    marginBottom: 16,
    marginHorizontal: 24,
    textAlign: 'center' as const,
  },
  body: { ...fontBody1, lineHeight: 24, marginHorizontal: 24, textAlign: 'center' as const },
  buttons: { gap: 8, marginHorizontal: 40 },
  buttonTitle: { ...fontBold, fontSize: 12, letterSpacing: 1 },
})

export const SignupLanding = withLoginContext(withI18n(withStyles(getStyles)(Landing)))
