import type { EditionAssets } from '@/shell/contexts'

export const gallivoAssets: EditionAssets = {
  appIcon: require('./icon/icon.png'),
  noActivity: require('./assets/images/noActivity.png'),
  noConnectedApps: require('./assets/images/noConnectedApps.png'),
  noAndroidSteptracker: require('./assets/images/noAndroidSteptracker.png'),
  noNetwork: require('./assets/images/noNetwork.png'),
  noWalking: require('./assets/images/noWalking.png'),
  horizontalAppLogo: require('./assets/images/horizontalAppLogo.png'),
  squareAppLogo: require('./assets/images/squareAppLogo.png'),
  healthVideo: require('./assets/onboarding/health_video.mp4'),
  newsletterLottie: () => import('./assets/animations/newsletterLottie.json'),
  marvoSmileyLose: () => import('./assets/animations/marvoSmileyLose.json'),
  marvoSmileyWin: () => import('./assets/animations/marvoSmileyWin.json'),
  selectGroupHeader: require('./assets/onboarding/no-groups.png'),
}
