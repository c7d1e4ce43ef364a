import type { EditionContexts } from '@/shell/contexts'
import {
  draws,
  logosOf,
  noActivity,
  noConnectedApps,
  organisation,
  signupTexts,
  teamStatistics,
  walkingOffline,
} from '../shared/contexts'
import { ChallengeMedal } from './icons'
import { pemblyOnboarding } from './onboarding'

export const pemblyContexts: EditionContexts = {
  AppContext: {
    ...organisation,
    ...logosOf('pembly'),
    hasGoogleFit: false,
    hasRewardsFeature: true,
    hasRewardsTab: false,
    hasArticlesTab: false,
    splashLogo: 'pemblySplashLogo.png',
    noNetworkKeys: walkingOffline,
    contextIcons: () => ({ challenge: <ChallengeMedal height="110%" width="110%" /> }),
  },
  LoginContext: {
    ...signupTexts,
    hasSSOLogin: true,
    loginBackgroundImage: 'loginBackground.png',
    loginKeys: {
      primaryButtonTitle: 'onboarding.button.signup',
      secondaryButton: {
        subtitle: 'pembly.loginOnboarding.signup.haveAccount',
        title: 'pembly.loginOnboarding.signup.button.title',
      },
    },
  },
  OnboardingContext: pemblyOnboarding.contexts.OnboardingContext,
  DashboardContext: {
    hasCreateActivityFeature: false,
    noConnectedAppsKeys: { ...noConnectedApps, subTitle: 'pembly.feed.noconnectedapps.subtitle' },
    noActivityKeys: noActivity('noActivities.png'),
    statsItems: ['Points', 'Rankings'],
  },
  ProfileContext: {
    hasTeamComponent: true,
    hasBadgesComponent: true,
    statsItems: ['distanceSum', 'pointsSum', 'stepsSum'],
    statsOrder: ['points', 'distance', 'steps', 'running', 'cycling', 'walking', 'swimming'],
  },
  TeamContext: teamStatistics,
  ChallengeContext: draws('smileyLose.json', 'smileyWin.json'),
}
