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
import {
  Bookshelf,
  ChatBubbles,
  DistancePins,
  Footprints,
  Hiker,
  House,
  RunnerBadge,
  Tickets,
  Trophy,
  TrophyBadge,
} from './icons'
import { morvishOnboarding } from './onboarding'

export const morvishContexts: EditionContexts = {
  AppContext: {
    ...organisation,
    ...logosOf('morvish'),
    hasGoogleFit: false,
    hasPointsFeature: false,
    hasRewardsTab: false,
    hasTeamFeature: false,
    splashLogo: 'morvishSplashLogo.png',
    noNetworkKeys: walkingOffline,
    contextIcons: ({ color, isValid = true } = {}) => ({
      challenges: <Tickets color={color} height="120%" width="120%" />,
      explorer: <Bookshelf color={color} />,
      dashboard: <House color={color} />,
      teams: <Trophy color={color} />,
      running: <RunnerBadge color={color} isValid={isValid} />,
      walking: <Footprints color={color} isValid={isValid} />,
      hiking: <Hiker color={color} isValid={isValid} />,
      teamInteraction: <ChatBubbles color={color} />,
      teamRanking: <TrophyBadge color={color} />,
      moreLeaderboard: <Trophy color={color} />,
    }),
    profileContextIcons: {
      steps: () => <Footprints withContainer={false} />,
      running: () => <RunnerBadge withContainer={false} />,
      hiking: () => <Hiker withContainer={false} />,
      distance: () => <DistancePins />,
    },
  },
  LoginContext: {
    ...signupTexts,
    hasSSOLogin: true,
    loginBackgroundImage: 'loginBackground.png',
    loginKeys: {
      primaryButtonTitle: 'onboarding.button.signup',
      secondaryButton: {
        subtitle: 'loginOnboarding.signup.haveAccount',
        title: 'loginOnboarding.signup.button.title',
      },
    },
  },
  OnboardingContext: morvishOnboarding.contexts.OnboardingContext,
  DashboardContext: {
    hasCreateActivityFeature: false,
    noConnectedAppsKeys: { ...noConnectedApps, subTitle: 'feed.noconnectedapps.subtitle' },
    noActivityKeys: noActivity('noActivities.png'),
    statsItems: ['Steps', 'Rankings'],
  },
  ProfileContext: {
    hasTeamComponent: true,
    hasBadgesComponent: false,
    statsItems: ['distanceSum', 'stepsSum'],
  },
  TeamContext: teamStatistics,
  ChallengeContext: draws('smileyLose.json', 'smileyWin.json'),
}
