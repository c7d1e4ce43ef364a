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
      // The page is only centred if it has a subtitle, so the subtitle is blank.
      health: { ...healthPage, title: 'onBoarding.health.title', subtitle: ' ' },
      connectApps: { title: 'onboarding.4.title' },
    },
  },
}
