import type { EditionContexts } from '@/shell/contexts'
import {
  loginKeys,
  noActivity,
  organisation,
  profile,
  storePictureOf,
  teamStatistics,
  walkingOffline,
} from '../shared/contexts'
import { ostrelOnboarding } from './onboarding'

const logo = storePictureOf('ostrel', 'logo.png')

export const ostrelContexts: EditionContexts = {
  AppContext: {
    ...organisation,
    forceDefaultSplashScreen: true,
    splashLogo: 'splashLogo.png',
    horizontalLogo: logo,
    horizontalWhiteLogo: logo,
    noNetworkKeys: { ...walkingOffline, buttonTextColor: '#1C4F96' },
  },
  LoginContext: {
    ...ostrelOnboarding.contexts.LoginContext,
    hasSSOLogin: false,
    loginKeys,
  },
  OnboardingContext: ostrelOnboarding.contexts.OnboardingContext,
  DashboardContext: {
    hasCreateActivityFeature: true,
    noConnectedAppsKeys: {
      subTitle: 'ostrel.feed.notifications.noactivity.subtitle',
      image: 'noActivity.png',
    },
    noActivityKeys: noActivity('noActivity.png', 'ostrel'),
  },
  ProfileContext: { ...profile, hasBadgesComponent: true },
  TeamContext: teamStatistics,
  ChallengeContext: {},
}
