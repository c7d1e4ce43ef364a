import type { EditionAssets } from '@/shell/contexts'

export const corvidAssets: EditionAssets = {
  appIcon: require('./icon/icon.png'),
  appLogo: require('./assets/images/appLogo/appLogo.png'),
  appLogoDark: require('./assets/images/appLogo/appLogoDark.png'),
  corvidSplashLogo: require('./assets/images/splashScreen/corvidSplashLogo.png'),
  loginBackground: require('./assets/images/onboarding/custom-background.png'),
  noNetwork: require('./assets/images/noNetwork/noNetwork.png'),
  loseRunning: () => import('./assets/animations/loseRunning.json'),
  winRunning: () => import('./assets/animations/winRunning.json'),
  noConnectedApps: require('./assets/images/noConnectedApps/noConnectedApps.png'),
  noActivities: require('./assets/images/noActivities/noActivities.png'),
  onboardingSliderPage1: require('./assets/images/onboarding/pageSlider/page1.png'),
  onboardingSliderPage2: require('./assets/images/onboarding/pageSlider/page2.png'),
  onboardingSliderPage3: require('./assets/images/onboarding/pageSlider/page3.png'),
  healthVideo: require('./assets/videos/healthVideo.mp4'),
  newsletterLottie: () => import('./assets/animations/newsletterLottie.json'),
}
