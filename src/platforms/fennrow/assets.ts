import type { EditionAssets } from '@/shell/contexts'

const fennrowSplashLogo = require('./assets/images/splashScreen/fennrowSplashLogo.png')

export const fennrowAssets: EditionAssets = {
  appIcon: require('./icon/icon.png'),
  selectGroupHeader: require('./assets/images/onboarding/no-groups.png'),
  loseRunning: () => import('./assets/animations/loseRunning.json'),
  winRunning: () => import('./assets/animations/winRunning.json'),
  noConnectedApps: require('./assets/images/noConnectedApps/noConnectedAppsRunning.png'),
  noNetwork: require('./assets/images/noNetwork/noNetwork-running.png'),
  fennrowSplashLogo,
  fennrowLogo: fennrowSplashLogo,
  newsletterLottie: () => import('./assets/animations/newsletterLottie.json'),
}
