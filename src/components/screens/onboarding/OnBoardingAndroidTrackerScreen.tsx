import { Image, ScrollView, View } from 'react-native'
import { withStepTracker } from '@/components/screens/activities'
import { ScreenNames } from '@/config/routes'
import { toImageSource, type Picture } from '@/shell/contexts'
import { withOnboardingContext } from '@/shell/kit/OnboardingHeader/withOnboardingContext'
import { areTabsOpen, defineScreen, useOpenScreen, type ScreenProps } from '@/shell/navigation'
import { useStatusBarGround } from '@/shell/theme/StatusBarArea'
import { ScreenContainer } from '@/shell/ui'
import { compose, connectStepTracker, createInjector, withI18n, type InputsOf } from '@/state'
import { getThemeToken, Text, textOn, withStyles, type Theme } from '@/theme'
import { mixpanelValues } from '@/tracking'
import { isBelowIphone6 } from '@/utils/screenSize'
import { ConnectionButtons } from './ConnectionButtons'
import { useConnectionStep } from './useConnectionStep'

const wrap = compose(
  createInjector({ actions: { connectStepTracker } }),
  withStepTracker,
  withI18n,
  withStyles(getStyles),
  withOnboardingContext,
)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.ONBOARDING_ANDROID_TRACKER>

/** On Android, connects the member to the phone's own step tracker. */
const Screen = ({ connectStepTracker, navigation, route, stepTracker, styles, t }: Props) => {
  const openScreen = useOpenScreen()
  useStatusBarGround(styles.screen.backgroundColor)
  const step = useConnectionStep({
    provider: mixpanelValues.ANDROID_PROVIDER,
    connect: onAnswer => connectStepTracker({ onAnswer }),
    // A link can ask for the settings even during the onboarding, when there are no tabs to open
    // them in.
    goOn: () =>
      route.params?.screen === 'settings' && areTabsOpen(navigation)
        ? openScreen(ScreenNames.MORE_MENU)
        : navigation.navigate(ScreenNames.ONBOARDING_CONNECT_APPS),
  })
  const image = stepTracker?.image as Picture | undefined

  return (
    <ScreenContainer style={styles.screen}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.content}>
          <Image
            aria-hidden
            resizeMode="contain"
            source={
              image
                ? toImageSource(image)
                : require('@/assets/img/onboarding/connectgooglefitsteptracker.png')
            }
            style={styles.image}
          />
          <Text role="heading" style={styles.title}>
            {t('onboarding.googlefitsteptracker.title')}
          </Text>
          <Text style={styles.subtitle}>{t('onboarding.googlefitsteptracker.subtitle')}</Text>
        </View>
        <ConnectionButtons
          {...step}
          connectColor={styles.connect.backgroundColor}
          connectTextColor={styles.connect.color}
          skipKey="onboarding.button.skip"
          skipTextColor={styles.title.color}
        />
      </ScrollView>
    </ScreenContainer>
  )
}

export const OnBoardingAndroidTrackerScreen = defineScreen(
  ScreenNames.ONBOARDING_ANDROID_TRACKER,
  wrap(Screen),
)

function getStyles(theme: Theme) {
  const { colors, fontBody1, fontTitle3 } = theme
  const token = (key: string, usual: string) => getThemeToken(theme, `onboarding.${key}`, usual)
  const ground = token('stepTracker.backgroundColor', colors.secondary)
  const button = token('stepTracker.validateButtonColor', colors.primary)
  const titleColor = token('health.titleColor', colors.constWhite)
  const isSmall = isBelowIphone6()
  const side = isSmall ? 170 : 260
  return {
    screen: { backgroundColor: ground },
    page: { flexGrow: 1, gap: 16, paddingHorizontal: 24, paddingBottom: 20 },
    content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
    image: { width: side, height: side, marginTop: isSmall ? 12 : 24 },
    title: {
      ...fontTitle3,
      color: textOn(ground, titleColor),
      marginTop: isSmall ? 12 : 32,
      textAlign: 'center',
    },
    subtitle: {
      ...fontBody1,
      color: textOn(ground, token('health.subtitleColor', colors.constWhite)),
      lineHeight: 24,
      marginTop: isSmall ? 8 : 16,
      textAlign: 'center',
    },
    connect: { backgroundColor: button, color: textOn(button, titleColor) },
  } as const
}
