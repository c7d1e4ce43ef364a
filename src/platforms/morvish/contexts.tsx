import type { EditionContexts } from '@/shell/contexts'
import {
  draws,
  landingOnPicture,
  noActivity,
  noConnectedApps,
  teamStatistics,
  walkersWithoutShop,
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
    ...walkersWithoutShop('morvish'),
    hasPointsFeature: false,
    hasTeamFeature: false,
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
  LoginContext: { ...landingOnPicture(), hasSSOLogin: true },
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
