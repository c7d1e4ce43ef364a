import {
  groupPageOf,
  healthOrTracker,
  healthPage,
  onboardingStack,
  withoutSwipe,
  type EditionOnboarding,
} from '../shared/onboarding'

const groupPage = groupPageOf('jundle')

export const jundleOnboarding: EditionOnboarding = {
  node: onboardingStack(
    [
      'OnBoardingPageSliderScreen',
      'OnBoardingCustomNewslettersScreen',
      healthOrTracker,
      'OnBoardingConnectAppsScreen',
    ],
    withoutSwipe,
  ),
  contexts: {
    OnboardingContext: {
      onboardingHeader: { logoImage: 'appLogoBlack.png' },
      pageSlider: [1, 2, 3, 4].map(page => ({
        image: `onboardingSliderPage${page}.png`,
        subtitle: `jundle.onboarding.slider.page${page}.subtitle`,
      })),
      customEmailNotifications: {
        title: 'jundle.custom-newsletters.title',
        logo: 'appLogoSmallWhite.png',
        image: 'appLogoBlack.png',
        emailNotifications: [
          {
            type: 'general',
            label: 'jundle.custom-newsletters.tavo-news-info.label',
            defaultValue: 'jundle.custom-newsletters.tavo-news-info.default',
            marginTop: 32,
          },
          {
            type: 'partners',
            label: 'jundle.custom-newsletters.running-partner-promo.label',
            defaultValue: 'jundle.custom-newsletters.running-partner-promo.default',
            marginTop: 32,
          },
        ],
      },
      health: healthPage,
      stepTracker: { image: 'androidStepTracker.png' },
      connectApps: {
        title: 'jundle.onboarding.connectApps.title',
        logoImage: 'appLogoSmallBlack.png',
      },
      selectTeam: { ...groupPage, subtitle: 'onboarding.selectGroup.subtitle', withTopBar: true },
      changeGroup: groupPage,
    },
  },
}
