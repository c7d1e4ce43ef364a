import type { EditionAssets } from '@/shell/contexts'

export const lottelAssets: EditionAssets = {
  appIcon: require('./icon/icon.png'),
  loseSwimming: () => import('./assets/animations/loseSwimming.json'),
  winSwimming: () => import('./assets/animations/winSwimming.json'),
  noConnectedApps: require('./assets/images/noConnectedApps/noConnectedApps.png'),
  noNetwork: require('./assets/images/noNetwork/noNetwork.png'),
  wexa: require('./assets/images/onboarding/team/wexa.png'),
  members: require('./assets/images/onboarding/team/members.png'),
  ranking: require('./assets/images/onboarding/team/ranking.png'),
  healthVideo: require('./assets/videos/health_video.mp4'),
  newsletterLottie: () => import('./assets/animations/newsletterLottie.json'),
}
