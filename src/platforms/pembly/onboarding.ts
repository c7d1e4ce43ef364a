import { storePictureOf } from '../shared/contexts'
import {
  clientGroupPages,
  healthOnIOS,
  newsletterBoxes,
  onboardingStack,
  withoutSwipeOrColor,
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
    withoutSwipeOrColor,
  ),
  contexts: {
    OnboardingContext: {
      customEmailNotifications: {
        title: 'onboarding.custom-newsletters.title',
        logo: 'appLogo.png',
        image: 'newsletterImage.png',
        emailNotifications: newsletterBoxes('onboarding.custom-newsletters'),
      },
      ...clientGroupPages,
      userMetaForm: {
        headerImage: { uri: storePictureOf('pembly', 'icon.png') },
        title: 'onboarding.userMetaForm.title',
      },
      // The page is only centred if it has a subtitle, so the subtitle is blank.
      health: { title: 'pembly.onBoarding.health.title', subtitle: ' ', video: 'healthVideo.mp4' },
      connectApps: { title: 'onboarding.4.title' },
    },
  },
}
