import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import { withAppContext } from '@/shell/contexts'
import { defineScreen, getNextScreenFromState, type ScreenProps } from '@/shell/navigation'
import { useStatusBarGround } from '@/shell/theme/StatusBarArea'
import { useWebLogin } from '@/shell/webPages'
import { compose, injectStore, withI18n, type InputsOf } from '@/state'
import { textOn, useTheme } from '@/theme'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { loadLandingSlides, type LandingSlideRecord } from './landingSlides'
import { LandingViewPager } from './LandingViewPager'
import { LoginBackground } from './LoginBackground'
import { LoginFooter } from './LoginFooter'
import { getLoginColors } from './loginTheme'

const wrap = compose(injectStore, withI18n, withAppContext)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.LOGIN_SIGNUP>

/** The first screen while nobody is signed in: what the application offers, sign-up and login. */
const Screen = ({ countryStore = '', navigation, platformContext = '', t }: Props) => {
  const theme = useTheme()
  const { bottom, top } = useSafeAreaInsets()
  const slides = useLandingSlides(platformContext, countryStore)
  const [activePage, setActivePage] = useState(0)
  useEffect(() => {
    MixpanelService.track(mixpanelEvents.LANDING_PAGE_VIEWED)
  }, [])

  const openWebLogin = useWebLogin()
  const openLogin = (destination: 'signup' | 'login') =>
    openWebLogin({ destination, options: { forceCloseOnRedirection: true } })
  const nextScreen = getNextScreenFromState(navigation.getState(), ScreenNames.LOGIN_SIGNUP)

  const { primary } = theme.colors
  const { backgroundColor, indicatorActiveColor, indicatorInactiveColor } = getLoginColors(theme)
  useStatusBarGround(backgroundColor)
  return (
    <View style={[styles.screen, { backgroundColor }]}>
      {slides ? (
        <>
          <LoginBackground imageSource={slides[activePage]?.image} />
          {/* The time could be unreadable on the picture. */}
          <View style={[styles.strip, { backgroundColor, height: top }]} />
          <LandingViewPager
            activeColor={indicatorActiveColor}
            activePageIndex={activePage}
            inactiveColor={indicatorInactiveColor}
            loginViewPager={slides}
            onPageSelected={setActivePage}
          />
        </>
      ) : (
        <ActivityIndicator color={primary} size="large" style={styles.loading} />
      )}
      <View style={[styles.controls, { marginBottom: bottom + 24 }]}>
        {nextScreen ? (
          <VekButton
            title={t('onboarding.signup.title')}
            type="round"
            backgroundColor={primary}
            titleStyle={{ color: textOn(primary) }}
            onPress={() => navigation.navigate(nextScreen)}
          />
        ) : (
          <LoginFooter
            handlePressLogin={() => openLogin('login')}
            handlePressSignup={() => openLogin('signup')}
          />
        )}
      </View>
    </View>
  )
}

/** Milliseconds until the slides are requested again after a failure. */
const PAUSE = 5000

const useLandingSlides = (edition: string, country: string) => {
  const [slides, setSlides] = useState<LandingSlideRecord[]>()
  useEffect(() => {
    const abort = new AbortController()
    let nextTry: ReturnType<typeof setTimeout> | undefined
    const load = () =>
      loadLandingSlides({ country, edition, signal: abort.signal })
        .then(loaded => !abort.signal.aborted && setSlides(loaded))
        .catch(error => {
          if (abort.signal.aborted) return
          console.error('Error fetching viewPager', error)
          nextTry = setTimeout(load, PAUSE)
        })
    void load()
    return () => {
      abort.abort()
      clearTimeout(nextTry)
    }
  }, [country, edition])
  return slides
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  strip: { position: 'absolute', top: 0, width: '100%' },
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  controls: { alignItems: 'center', marginTop: 'auto', paddingHorizontal: 24, paddingTop: 8 },
})

export const LoginScreen = defineScreen(ScreenNames.LOGIN_SIGNUP, wrap(Screen))
