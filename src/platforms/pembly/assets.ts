import type { EditionAssets } from '@/shell/contexts'
import * as PemblyIcons from './icons'

export const pemblyAssets: EditionAssets = {
  appIcon: require('./icon/icon.png'),
  appLogo: require('./assets/images/appLogo/appLogo.png'),
  pemblySplashLogo: require('./assets/images/splashScreen/pemblySplashLogo.png'),
  healthVideo: require('./assets/videos/health_video.mp4'),
  loginBackground: require('./assets/images/onboarding/custom-background.png'),
  noNetwork: require('./assets/images/noNetwork/noNetwork.png'),
  selectGroupHeader: require('./assets/images/onboarding/earth-map.png'),
  smileyLose: () => import('./assets/animations/smileyLose.json'),
  smileyWin: () => import('./assets/animations/smileyWin.json'),
  newsletterImage: require('./assets/images/newsletter/newsletterImage.png'),
  noConnectedApps: require('./assets/images/noConnectedApps/noConnectedApps.png'),
  noActivities: require('./assets/images/noActivities/noActivities.png'),
  icons: PemblyIcons,
}
