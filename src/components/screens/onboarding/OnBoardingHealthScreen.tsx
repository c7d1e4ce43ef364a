import type { VideoSource } from 'expo-video'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { withAppContext } from '@/shell/contexts'
import { withOnboardingContext } from '@/shell/kit/OnboardingHeader/withOnboardingContext'
import { defineScreen, type ScreenProps } from '@/shell/navigation'
import { useStatusBarGround } from '@/shell/theme/StatusBarArea'
import { ScreenContainer } from '@/shell/ui'
import { compose, initHealthKit, withI18n, type InputsOf } from '@/state'
import { getThemeToken, Text, textOn, toPoints, withStyles, type Theme } from '@/theme'
import { mixpanelValues } from '@/tracking'
import { isBelowIphone6 } from '@/utils/screenSize'
import { ConnectionButtons } from './ConnectionButtons'
import { HealthVideo } from './HealthVideo'
import { useConnectionStep } from './useConnectionStep'

const BUTTONS_HEIGHT = 96

const wrap = compose(withAppContext, withOnboardingContext, withI18n, withStyles(getStyles))

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.ONBOARDING_HEALTH>

interface HealthPage {
  title?: string
  subtitle?: string
  video?: VideoSource
}

/**
 * On iOS, asks for access to the health store. The server creates the connection with the first
 * record.
 */
const Screen = (props: Props) => {
  const { hasHealthStepCount, hasHealthWorkouts, navigation, styles, t } = props
  const { subtitle, title, video }: HealthPage = props.healthContext ?? {}
  const { width } = useWindowDimensions()
  useStatusBarGround(styles.screen.backgroundColor)
  const { onConnect, onSkip } = useConnectionStep({
    provider: mixpanelValues.HEALTH_PROVIDER,
    connect: async onAnswer => {
      const options = { withBackgroundDelivery: true }
      onAnswer(Boolean(await initHealthKit(hasHealthStepCount, hasHealthWorkouts, options)))
      return true
    },
    goOn: () => navigation.navigate(ScreenNames.ONBOARDING_CONNECT_APPS),
  })
  const isRoomy = Boolean(subtitle) && !isBelowIphone6()

  return (
    <ScreenContainer style={styles.screen}>
      <ScrollView contentContainerStyle={[styles.page, isRoomy && styles.centred]}>
        {title ? (
          <Text role="heading" style={styles.title}>
            {t(title)}
          </Text>
        ) : null}
        <View style={!subtitle && styles.freeHeight}>
          {video ? <HealthVideo side={width * 0.75} source={video} /> : null}
        </View>
        {subtitle ? (
          <Text style={[styles.subtitle, isRoomy && styles.roomBelow]}>{t(subtitle)}</Text>
        ) : null}
      </ScrollView>
      <ConnectionButtons
        connectColor={styles.connect.backgroundColor}
        connectTextColor={styles.connect.color}
        onConnect={onConnect}
        onSkip={onSkip}
        skipKey="global.button.skip"
        skipTextColor={styles.title.color}
        style={styles.footer}
      />
    </ScreenContainer>
  )
}

export const OnBoardingHealthScreen = defineScreen(ScreenNames.ONBOARDING_HEALTH, wrap(Screen))

function getStyles(theme: Theme) {
  const { colors, fontBody1, fontTitle3, fontTitle4 } = theme
  const token = <Value,>(key: string, usual: Value) =>
    getThemeToken(theme, `onboarding.health.${key}`, usual)
  const ground = token('backgroundColor', colors.secondary)
  const color = textOn(ground, token('subtitleColor', colors.constWhite))
  const button = getThemeToken(
    theme,
    'onboarding.button.connect.backgroundColor',
    getThemeToken(theme, 'validationButton.color', colors.primary),
  )
  const [subtitleSize] = toPoints(token('subtitleSize', fontTitle4.fontSize))
  return {
    screen: { backgroundColor: ground },
    page: { flexGrow: 1, alignItems: 'center', gap: isBelowIphone6() ? 12 : 28, padding: 16 },
    centred: { justifyContent: 'center' },
    freeHeight: { flexGrow: 1, justifyContent: 'center' },
    title: { ...fontTitle3, color, textAlign: 'center' },
    subtitle: {
      ...fontBody1,
      color,
      fontSize: subtitleSize,
      lineHeight: subtitleSize * 1.35,
      textAlign: 'center',
    },
    // The theme's margin is measured from the foot of the page, so it includes the height of the
    // buttons.
    roomBelow: { marginBottom: Math.max(0, token('subtitleMarginBottom', 100) - BUTTONS_HEIGHT) },
    connect: {
      backgroundColor: button,
      color: textOn(button, token('buttonTextColor', colors.constWhite)),
    },
    footer: { marginHorizontal: 40, marginBottom: token('buttonFooter.bottom', 20) },
  } as const
}
