import {
  healthOnIOS,
  onboardingStack,
  storePictureOf,
  type EditionOnboarding,
} from '../shared/onboarding'

export const pemblyOnboarding: EditionOnboarding = {
  node: onboardingStack(
    [
      'OnBoardingCustomNewslettersScreen',
      'SelectGroupScreen',
      'ChangeUserSettingsFormScreen',
      healthOnIOS,
      'OnBoardingConnectAppsScreen',
    ],
    { gestureEnabled: false, screenOptions: { headerShown: false } },
  ),
  contexts: {
    OnboardingContext: {
      customEmailNotifications: {
        title: 'onboarding.custom-newsletters.title',
        logo: 'appLogo.png',
        image: 'newsletterImage.png',
        emailNotifications: [
          {
            type: 'general',
            label: 'onboarding.custom-newsletters.news-info.label',
            defaultValue: 'onboarding.custom-newsletters.news-info.default',
            marginTop: 32,
          },
          {
            type: 'partners',
            label: 'onboarding.custom-newsletters.partner-promo.label',
            defaultValue: 'onboarding.custom-newsletters.promo-info.default',
            marginTop: 32,
          },
        ],
      },
      selectTeam: {
        headerImage: 'selectGroupHeader.png',
        title: 'onboarding.1.title',
        subtitle: 'onboarding.1.subtitle',
      },
      changeGroup: {
        headerImage: 'selectGroupHeader.png',
        title: 'ds-settings.modal.change_team.title',
        subtitle: 'ds-settings.modal.change_team.subtitle',
      },
      userMetaForm: {
        headerImage: { uri: storePictureOf('pembly', 'icon.png') },
        title: 'onboarding.userMetaForm.title',
      },
      // A blank subtitle keeps the page centred.
      health: { title: 'pembly.onBoarding.health.title', subtitle: ' ', video: 'healthVideo.mp4' },
      connectApps: { title: 'onboarding.4.title' },
    },
  },
}
