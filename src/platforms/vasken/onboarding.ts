import { groupPages } from '../shared/contexts'
import {
  healthOnIOS,
  healthPage,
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
        emailNotifications: [
          {
            type: 'general',
            label: 'vasken.custom-newsletters.news-info.label',
            defaultValue: 'vasken.custom-newsletters.news-info.default',
            marginTop: 32,
          },
          {
            type: 'partners',
            label: 'vasken.custom-newsletters.partner-promo.label',
            defaultValue: 'vasken.custom-newsletters.promo-info.default',
            marginTop: 32,
          },
        ],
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
