import type { EditionAssets } from '@/shell/contexts'

const marvoSmileyLose = () => import('./assets/animations/marvoSmileyLose.json')
const marvoSmileyWin = () => import('./assets/animations/marvoSmileyWin.json')

export const yelkAssets: EditionAssets = {
  appIcon: require('./icon/icon.png'),
  appLogo: require('./assets/images/appLogo/appLogo.png'),
  noNetwork: require('./assets/images/noNetwork.png'),
  splashLogo: require('./assets/images/splashLogo.png'),
  noActivity: require('./assets/images/noActivity.png'),
  marvoSmileyLose,
  marvoLose: marvoSmileyLose,
  marvoSmileyWin,
  marvoWin: marvoSmileyWin,
  healthVideo: require('./assets/onboarding/health_video.mp4'),
  onboardingNewsletter: require('./assets/onboarding/newsletter/onboarding_newsletter.png'),
}
