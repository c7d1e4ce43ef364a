import type { EditionAssets } from '@/shell/contexts'

export const morvishAssets: EditionAssets = {
  appIcon: require('./icon/icon.png'),
  appLogo: require('./assets/images/appLogo/appLogo.png'),
  appPicto: require('./assets/images/appPicto/appPicto.png'),
  morvishSplashLogo: require('./assets/images/splashScreen/morvishSplashLogo.png'),
  healthVideo: require('./assets/videos/health_video.mp4'),
  loginBackground: require('./assets/images/onboarding/custom-background.png'),
  noNetwork: require('./assets/images/noNetwork/noNetwork.png'),
  selectGroupHeader: require('./assets/images/onboarding/no-groups.png'),
  smileyLose: () => import('./assets/animations/smileyLose.json'),
  smileyWin: () => import('./assets/animations/smileyWin.json'),
  newsletterLottie: () => import('./assets/animations/newsletterLottie.json'),
  noConnectedApps: require('./assets/images/noConnectedApps/noConnectedApps.png'),
  noActivities: require('./assets/images/noActivities/noActivities.png'),
}
