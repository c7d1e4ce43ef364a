import type { EditionAssets } from '@/shell/contexts'

export const vaskenAssets: EditionAssets = {
  appIcon: require('./icon/icon.png'),
  healthVideo: require('./assets/healthVideo.mp4'),
  loseRunning: () => import('./assets/animations/loseRunning.json'),
  winRunning: () => import('./assets/animations/winRunning.json'),
  vaskenSplashLogo: require('./assets/images/splashScreen/vasken-splash-logo.png'),
  noActivity: require('./assets/images/noActivity/noActivity.png'),
  noConnectedApps: require('./assets/images/noConnectedApps/noApps.png'),
  noNetwork: require('./assets/images/noNetwork/noNetwork.png'),
}
