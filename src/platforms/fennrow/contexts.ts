import type { EditionContexts } from '@/shell/contexts'
import {
  groupPages,
  logosOf,
  newsletter,
  profile,
  runningOffline,
  singleSport,
} from '../shared/contexts'

export const fennrowContexts: EditionContexts = {
  AppContext: {
    ...singleSport.app,
    ...logosOf('fennrow'),
    sports: ['Running'],
    splashLogo: 'fennrowLogo.png',
    noNetworkKeys: runningOffline,
  },
  LoginContext: singleSport.login,
  OnboardingContext: {
    newsletter,
    connectApps: { title: 'fennrow.onboarding.connectApps.title' },
    ...groupPages,
  },
  DashboardContext: {
    hasCreateActivityFeature: true,
    noConnectedAppsKeys: {
      subTitle: 'fennrow.feed.notifications.noconnectedapps.subtitle',
      image: 'noConnectedApps.png',
    },
    statsItems: ['Points', 'Distance'],
  },
  ProfileContext: profile,
  ChallengeContext: {
    instantWin: { visual: { lose: 'loseRunning.json', win: 'winRunning.json' } },
  },
}
