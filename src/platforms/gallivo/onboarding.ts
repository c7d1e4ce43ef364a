import { companyGroupPages, newsletter } from '../shared/contexts'
import {
  healthOrTracker,
  healthPage,
  onboardingStack,
  withoutSwipe,
  type EditionOnboarding,
} from '../shared/onboarding'

export const gallivoOnboarding: EditionOnboarding = {
  node: onboardingStack(
    ['JoinSelectScreen', 'JoinSelectConfirmScreen', healthOrTracker, 'OnBoardingConnectAppsScreen'],
    withoutSwipe,
  ),
  contexts: {
    OnboardingContext: {
      onboardingHeader: { logoImage: 'squareAppLogo.png' },
      newsletter,
      health: healthPage,
      connectApps: { title: 'gallivo.onboarding.connectApps.title' },
      ...companyGroupPages,
    },
  },
}
