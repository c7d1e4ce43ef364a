import type { EditionContexts } from '@/shell/contexts'
import {
  draws,
  loginKeys,
  logosOf,
  noActivity,
  noConnectedApps,
  organisation,
  profile,
  runningOffline,
  teamStatistics,
  workoutsOnly,
} from '../shared/contexts'
import { vaskenOnboarding } from './onboarding'

export const vaskenContexts: EditionContexts = {
  AppContext: {
    ...organisation,
    ...workoutsOnly,
    ...logosOf('vasken'),
    hasGoogleFit: false,
    hasLanguages: false,
    splashLogo: 'vaskenSplashLogo.png',
    noNetworkKeys: { ...runningOffline, buttonTextColor: '#fff' },
  },
  LoginContext: {
    loginKeys,
  },
  OnboardingContext: vaskenOnboarding.contexts.OnboardingContext,
  DashboardContext: {
    hasCreateActivityFeature: false,
    noConnectedAppsKeys: noConnectedApps,
    noActivityKeys: { ...noActivity('noActivity.png'), radiusBackground: '0' },
    statsItems: ['Points', 'Rankings'],
  },
  ProfileContext: {
    ...profile,
    statsOrder: ['points', 'distance', 'running', 'cycling', 'walking', 'swimming'],
  },
  TeamContext: teamStatistics,
  ChallengeContext: draws('loseRunning.json', 'winRunning.json'),
}
