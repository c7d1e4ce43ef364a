import { ScreenNames } from '@/config/routes'
import { newsletter } from '../shared/contexts'
import {
  healthOnIOS,
  onboardingStack,
  withoutSwipe,
  type EditionOnboarding,
} from '../shared/onboarding'

export const corvidOnboarding: EditionOnboarding = {
  node: onboardingStack(
    [
      'UserTypeCheckingScreen',
      'UserEmailCheckingScreen',
      'OnBoardingPageSliderScreen',
      'OnBoardingNewsletterScreen',
      healthOnIOS,
      'OnBoardingConnectAppsScreen',
    ],
    withoutSwipe,
  ),
  contexts: {
    OnboardingContext: {
      onboardingHeader: { logoImage: 'appLogo.png' },
      userCheckingsNextScreen: ScreenNames.ONBOARDING_PAGE_SLIDER,
      pageSlider: [1, 2, 3].map(page => ({
        image: `onboardingSliderPage${page}.png`,
        title: `corvid.onboarding.slider.page${page}.title`,
        subtitle: `corvid.onboarding.slider.page${page}.subtitle`,
      })),
      newsletter,
      health: { subtitle: 'corvid.onboarding.health.subtitle', video: 'healthVideo.mp4' },
      connectApps: { title: 'corvid.onboarding.connectApps.title' },
    },
  },
}
