import type { EditionAssets } from '@/shell/contexts'
import * as JundleIcons from './icons'

export const jundleAssets: EditionAssets = {
  appIcon: require('./icon/icon.png'),
  appLogoBlack: require('./assets/images/appLogo/appLogoBlack.png'),
  appLogoWhite: require('./assets/images/appLogo/appLogoWhite.png'),
  appLogoSmallWhite: require('./assets/images/appLogo/appLogoSmallWhite.png'),
  appLogoSmallBlack: require('./assets/images/appLogo/appLogoSmallBlack.png'),
  noNetwork: require('./assets/images/noNetwork.png'),
  noActivity: require('./assets/images/noActivity.png'),
  marvoSmileyLose: () => import('./assets/animations/marvoSmileyLose.json'),
  marvoSmileyWin: () => import('./assets/animations/marvoSmileyWin.json'),
  healthVideo: require('./assets/onboarding/health_video.mp4'),
  noConnectedApps: require('./assets/images/noConnectedApps.png'),
  loginBackground: require('./assets/images/onboarding/loginBackground.png'),
  onboardingSliderPage1: require('./assets/images/onboarding/pageSlider/page1.png'),
  onboardingSliderPage2: require('./assets/images/onboarding/pageSlider/page2.png'),
  onboardingSliderPage3: require('./assets/images/onboarding/pageSlider/page3.png'),
  onboardingSliderPage4: require('./assets/images/onboarding/pageSlider/page4.png'),
  androidStepTracker: require('./assets/images/onboarding/androidStepTracker.png'),
  icons: JundleIcons,
}
