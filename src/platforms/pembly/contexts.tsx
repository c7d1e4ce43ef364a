import type { EditionContexts } from '@/shell/contexts'
import {
  draws,
  landingOnPicture,
  noActivity,
  noConnectedApps,
  teamStatistics,
  walkersWithoutShop,
} from '../shared/contexts'
import { ChallengeMedal } from './icons'
import { pemblyOnboarding } from './onboarding'

export const pemblyContexts: EditionContexts = {
  AppContext: {
    ...walkersWithoutShop('pembly'),
    hasRewardsFeature: true,
    hasArticlesTab: false,
    contextIcons: () => ({ challenge: <ChallengeMedal height="110%" width="110%" /> }),
  },
  LoginContext: { ...landingOnPicture('pembly'), hasSSOLogin: true },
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
