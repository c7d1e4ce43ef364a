import { healthOnIOS, onboardingStack, type EditionOnboarding } from '../shared/onboarding'

export const dellinOnboarding: EditionOnboarding = {
  node: onboardingStack([healthOnIOS, 'OnBoardingConnectAppsScreen', 'OnBoardingNewsletterScreen']),
  contexts: {
    OnboardingContext: {
      onboardingHeader: { logoImage: 'logoOnboarding.png' },
      health: { title: 'onboarding.health.title', video: 'healthVideo.mp4' },
      stepTracker: { image: 'stepTracker.png' },
      connectApps: { title: 'onboarding.connectApps.title', noVandrelLogo: true },
      newsletter: { isImage: true, image: 'onboardingNewsletter.png' },
    },
  },
}
