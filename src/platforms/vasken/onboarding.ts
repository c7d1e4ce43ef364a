import { groupPages } from '../shared/contexts'
import {
  healthOnIOS,
  healthPage,
  newsletterBoxes,
  onboardingStack,
  type EditionOnboarding,
} from '../shared/onboarding'

export const vaskenOnboarding: EditionOnboarding = {
  node: onboardingStack([
    'OnBoardingCustomNewslettersScreen',
    'JoinWithCodeScreen',
    healthOnIOS,
    'OnBoardingConnectAppsScreen',
  ]),
  contexts: {
    OnboardingContext: {
      customEmailNotifications: {
        title: 'vasken.custom-newsletters.title',
        subtitle: 'vasken.custom-newsletters.subtitle',
        logo: 'vaskenSplashLogo.png',
        emailNotifications: newsletterBoxes('vasken.custom-newsletters'),
      },
      joinWithCodeKeys: {
        headerImage: 'vaskenSplashLogo.png',
        imageHeight: 100,
        title: 'onboarding.joinwithcode.title',
        subtitle: 'onboarding.joinwithcode.subtitle',
        withTopBar: true,
        placeholder: 'onboarding.joinwithcode.placeholder',
        primaryButtonTitle: 'onboarding.joinwithcode.primarybuttontitle',
        secondaryButtonTitle: 'onboarding.joinwithcode.secondarybuttontitle',
        secondaryButtonUrl: 'onboarding.joinwithcode.secondarybuttonurl',
      },
      health: healthPage,
      connectApps: { title: 'onboarding.connectApps.title', logoImage: 'vaskenSplashLogo.png' },
      ...groupPages,
    },
  },
}
