import { newsletter } from '../shared/contexts'
import {
  clientGroupPages,
  healthOrTracker,
  healthPage,
  onboardingStack,
  withoutSwipeOrColor,
  type EditionOnboarding,
} from '../shared/onboarding'

export const morvishOnboarding: EditionOnboarding = {
  node: onboardingStack(
    [
      'SelectGroupScreen',
      'OnBoardingNewsletterScreen',
      healthOrTracker,
      'OnBoardingConnectAppsScreen',
    ],
    withoutSwipeOrColor,
  ),
  contexts: {
    OnboardingContext: {
      onboardingHeader: { logoImage: 'appLogo.png' },
      ...clientGroupPages,
      newsletter,
      // A blank subtitle keeps the page centred.
      health: { ...healthPage, title: 'onBoarding.health.title', subtitle: ' ' },
      connectApps: { title: 'onboarding.4.title' },
    },
  },
}
