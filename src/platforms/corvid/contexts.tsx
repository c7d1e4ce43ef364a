import type { EditionContexts } from '@/shell/contexts'
import {
  draws,
  landingOnPicture,
  noActivity,
  noConnectedApps,
  profile,
  runningOffline,
  workoutsOnly,
} from '../shared/contexts'
import { GlobalCounterCard } from './GlobalCounterCard'
import { RoundedThunder } from './icons'
import { corvidOnboarding } from './onboarding'

export const corvidContexts: EditionContexts = {
  AppContext: {
    ...workoutsOnly,
    hasRewardsFeature: false,
    hasLanguages: true,
    hasCollection: true,
    isExperienceRestrictedByCode: false,
    loadRankingOnDashboardRefresh: true,
    splashLogo: 'corvidSplashLogo.png',
    titleImage: 'appLogo.png',
    darkTitleImage: 'appLogoDark.png',
    noNetworkKeys: runningOffline,
    contextIcons: ({ color, dashboardIcon } = {}) => ({
      dashboard: <RoundedThunder color={color} dashboardIcon={dashboardIcon} />,
      points: <RoundedThunder color={color} />,
    }),
    profileContextIcons: { points: ({ color }) => <RoundedThunder color={color} /> },
    contextGlobalCounter: ({ isDark }) => <GlobalCounterCard isDark={isDark} />,
  },
  LoginContext: { ...landingOnPicture('corvid'), loginBackgroundImageIsFullScreen: true },
  OnboardingContext: corvidOnboarding.contexts.OnboardingContext,
  DashboardContext: {
    hasCreateActivityFeature: true,
    noConnectedAppsKeys: {
      ...noConnectedApps,
      subTitle: 'corvid.feed.notifications.noconnectedapps.subtitle',
    },
    noActivityKeys: noActivity('noActivities.png', 'corvid'),
    statsItems: ['Points', 'Rankings'],
  },
  ProfileContext: { statsItems: profile.statsItems },
  ChallengeContext: draws('loseRunning.json', 'winRunning.json'),
}
