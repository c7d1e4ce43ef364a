import type { EditionContexts } from '@/shell/contexts'
import {
  draws,
  logosOf,
  noActivity,
  organisation,
  profile,
  teamStatistics,
  walkingOffline,
} from '../shared/contexts'
import { yelkOnboarding } from './onboarding'

const logos = logosOf('yelk')

export const yelkContexts: EditionContexts = {
  AppContext: {
    ...organisation,
    ...logos,
    forceDefaultSplashScreen: true,
    splashLogo: 'splashLogo.png',
    noNetworkKeys: walkingOffline,
  },
  LoginContext: {
    titleSignup: 'yelk.welcome.title',
    bodySignup: 'yelk.welcome.body',
    appLogo: { uri: logos.horizontalWhiteLogo },
    hasSSOLogin: true,
  },
  OnboardingContext: yelkOnboarding.contexts.OnboardingContext,
  DashboardContext: {
    hasCreateActivityFeature: true,
    noConnectedAppsKeys: {
      subTitle: 'yelk.feed.notifications.noactivity.subtitle',
      image: 'noActivity.png',
    },
    noActivityKeys: noActivity('noActivity.png', 'yelk'),
  },
  ProfileContext: { ...profile, hasBadgesComponent: true },
  TeamContext: teamStatistics,
  ChallengeContext: draws('marvoLose.json', 'marvoWin.json'),
}
