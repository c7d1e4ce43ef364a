import { ScreenNames } from '@/config/routes'
import type { EditionContexts } from '@/shell/contexts'
import {
  companyGroupPages,
  logosOf,
  newsletter,
  organisation,
  profile,
  teamStatistics,
  walkingOffline,
} from '../shared/contexts'
import { healthPage } from '../shared/onboarding'

const logos = logosOf('marvo')

export const marvoContexts: EditionContexts = {
  AppContext: {
    ...logos,
    sports: [],
    ...organisation,
    isExperienceRestrictedByCode: true,
    splashLogo: 'marvoLogo.png',
    noNetworkKeys: walkingOffline,
  },
  LoginContext: {
    titleSignup: 'marvo.welcome.title',
    bodySignup: 'marvo.welcome.body',
    appLogo: { uri: logos.horizontalWhiteLogo },
    hasSSOLogin: true,
    signupScreenContext: {
      loginNavigationParams: { screen: ScreenNames.SELECT_ENTERPRISE },
      signupNavigationParams: { screen: ScreenNames.JOIN_ROOTGROUP },
    },
  },
  OnboardingContext: {
    newsletter,
    connectApps: { title: 'marvo.onboarding.connectApps.title' },
    ...companyGroupPages,
    health: healthPage,
  },
  DashboardContext: {
    hasCreateActivityFeature: true,
    statsItems: ['Points', 'Rankings'],
    noAndroidStepTrackerKeys: { image: 'noAndroidSteptracker.png' },
    noWalkingKeys: { image: 'noWalking.png' },
  },
  ProfileContext: { ...profile, hasBadgesComponent: true },
  ChallengeContext: { instantWin: { visual: { lose: 'marvoLose.json', win: 'marvoWin.json' } } },
  TeamContext: teamStatistics,
}
