import type { EditionAssets } from '@/shell/contexts'

export const ostrelAssets: EditionAssets = {
  appIcon: require('./icon/icon.png'),
  appLogo: require('./assets/images/appLogo/appLogo.png'),
  noNetwork: require('./assets/images/noNetwork.png'),
  splashLogo: require('./assets/images/splashLogo.png'),
  noActivity: require('./assets/images/noActivity.png'),
  marvoSmileyLose: () => import('./assets/animations/marvoSmileyLose.json'),
  marvoSmileyWin: () => import('./assets/animations/marvoSmileyWin.json'),
  healthVideo: require('./assets/onboarding/health_video.mp4'),
}
