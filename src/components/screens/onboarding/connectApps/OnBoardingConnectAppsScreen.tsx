import { useEffect } from 'react'
import { ScreenNames } from '@/config/routes'
import { AppGrid, type SelectedApp } from '@/shell/kit/AppGrid/AppGrid'
import { ColoredPage } from '@/shell/kit/ColoredPage/ColoredPage'
import { OnboardingHeader } from '@/shell/kit/OnboardingHeader/OnboardingHeader'
import { OnboardingLogo } from '@/shell/kit/OnboardingHeader/OnboardingLogo'
import { withOnboardingContext } from '@/shell/kit/OnboardingHeader/withOnboardingContext'
import { defineScreen } from '@/shell/navigation'
import {
  compose,
  createInjector,
  filterAppsByType,
  getSupportedApps,
  getUserApps,
  type InputsOf,
  type RootState,
} from '@/state'
import { getUserApps as getConnectedApps } from '@/state/apps/selectors'
import { getThemeToken, toPoints, useRegisteredTheme } from '@/theme'
import { mixpanelEvents, mixpanelParams, mixpanelValues } from '@/tracking'
import { trackOnboarding } from '../trackOnboarding'
import { useOnboardingStep } from '../useOnboardingStep'
import { IncompatibleAppsList } from './IncompatibleAppsList'
import { usePairing } from './usePairing'

const injectTrackers = createInjector({
  state: (state: RootState) => ({
    supportedApps: getSupportedApps(state),
    userApps: getConnectedApps(state),
  }),
  actions: { loadUserApps: getUserApps },
})

const wrap = compose(injectTrackers, withOnboardingContext)

/** Pairs a tracker through the tracker's own sign-in page. */
const Screen = ({
  connectAppsContext,
  loadUserApps,
  supportedApps,
  userApps,
}: InputsOf<typeof wrap>) => {
  const theme = useRegisteredTheme()
  const goOn = useOnboardingStep()
  const { cancel, pair } = usePairing(() => {
    loadUserApps()
    goOn({ replace: true })
  })
  useEffect(() => {
    loadUserApps()
    trackOnboarding(mixpanelEvents.APPLICATION_CONNECTION_OPTIONS_SHOWN)
  }, [loadUserApps])

  const select = (app: SelectedApp) => {
    trackOnboarding(mixpanelEvents.APPLICATION_CONNECTION_OPTION_SELECTED, {
      [mixpanelParams.PROVIDER]: app.name,
    })
    void pair(app)
  }
  const skip = () => {
    cancel()
    trackOnboarding(mixpanelEvents.APPLICATION_CONNECTION_FINISHED, {
      [mixpanelParams.ACTION]: mixpanelValues.SKIP,
    })
  }

  const { logoImage, noVandrelLogo, title } = connectAppsContext ?? {}
  const { apps, suggestedFallbackApp, unsupportedApps } = supportedApps ?? {}
  const token = (key: string) => getThemeToken(theme, `onboarding.connectAppTrackers.${key}`, '')
  const points = (key: string) => toPoints(token(key))[0]
  return (
    <ColoredPage
      contentStyle={{ paddingBottom: 0, paddingTop: points('paddingTop') }}
      ground={theme.colors.white}
    >
      <OnboardingHeader
        logo={
          !noVandrelLogo && (
            <OnboardingLogo
              logoImageHeight={points('height')}
              logoImageWidth={points('width')}
              specificLogo={logoImage}
            />
          )
        }
        onPressLater={() => goOn({ first: skip, replace: true })}
        title={title}
        titleColor={token('titleColor')}
      />
      <AppGrid apps={filterAppsByType(apps, ['oauth'])} onSelectApp={select} userApps={userApps} />
      {unsupportedApps?.length ? (
        <IncompatibleAppsList
          mixpanelEntryPoint={mixpanelValues.ONBOARDING}
          suggestedFallbackApp={suggestedFallbackApp}
          unsupportedApps={unsupportedApps}
        />
      ) : null}
    </ColoredPage>
  )
}

export const OnBoardingConnectAppsScreen = defineScreen(
  ScreenNames.ONBOARDING_CONNECT_APPS,
  wrap(Screen),
)
