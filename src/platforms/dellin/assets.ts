import type { EditionAssets } from '@/shell/contexts'

export const dellinAssets: EditionAssets = {
  appIcon: require('./icon/icon.png'),
  headerLogo: require('./assets/images/headerLogo/headerLogo.png'),
  headerLogoDark: require('./assets/images/headerLogo/appLogoDark.png'),
  healthVideo: require('./assets/videos/health.mp4'),
  logoOnboarding: require('./assets/images/onboarding/icon.png'),
  noActivities: require('./assets/images/noActivities/noActivities.png'),
  noConnectedApps: require('./assets/images/noConnectedApps/noConnectedApps.png'),
  noNetwork: require('./assets/images/noNetwork/noNetwork.png'),
  onboardingNewsletter: require('./assets/images/onboarding/newsletter.png'),
  stepTracker: require('./assets/images/onboarding/stepTracker.png'),
  loseRunning: () => import('./assets/animations/loseRunning.json'),
  winRunning: () => import('./assets/animations/winRunning.json'),
  noChallengesBackground: require('./assets/images/enroll.png'),
}
