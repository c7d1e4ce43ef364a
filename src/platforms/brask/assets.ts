import type { EditionAssets } from '@/shell/contexts'

const braskSplashLogo = require('./assets/images/splashScreen/braskSplashLogo.png')

export const braskAssets: EditionAssets = {
  appIcon: require('./icon/icon.png'),
  selectGroupHeader: require('./assets/images/onboarding/no-groups.png'),
  loseCycling: () => import('./assets/animations/loseCycling.json'),
  winCycling: () => import('./assets/animations/winCycling.json'),
  noConnectedAppsCycling: require('./assets/images/noConnectedApps/noConnectedAppsCycling.png'),
  noNetwork: require('./assets/images/noNetwork/noNetwork-cycling.png'),
  braskSplashLogo,
  braskLogo: braskSplashLogo,
  newsletterLottie: () => import('./assets/animations/newsletterLottie.json'),
}
