import type { EditionAssets } from '@/shell/contexts'

const marvoSplashLogo = require('./assets/images/marvoSplashLogo.png')
const marvoSmileyLose = () => import('./assets/animations/marvoSmileyLose.json')
const marvoSmileyWin = () => import('./assets/animations/marvoSmileyWin.json')

export const marvoAssets: EditionAssets = {
  appIcon: require('./icon/icon.png'),
  noAndroidSteptracker: require('./assets/images/noAndroidSteptracker.png'),
  noNetwork: require('./assets/images/noNetwork.png'),
  noWalking: require('./assets/images/noWalking.png'),
  syncActivitiesImg: require('./assets/images/syncActivitiesImg.png'),
  marvoSplashLogo,
  marvoLogo: marvoSplashLogo,
  marvoSmileyLose,
  marvoLose: marvoSmileyLose,
  marvoSmileyWin,
  marvoWin: marvoSmileyWin,
  healthVideo: require('./assets/onboarding/health_video.mp4'),
  newsletterLottie: () => import('./assets/animations/newsletterLottie.json'),
  selectGroupHeader: require('./assets/onboarding/no-groups.png'),
}
