import { logosOf } from '../shared/contexts'
import {
  entitiesOf,
  entityForm,
  groupPageOf,
  healthOrTracker,
  healthPage,
  onboardingStack,
  withoutSwipe,
  type EditionOnboarding,
} from '../shared/onboarding'

const entities = [
  'Avrenne',
  'Belcourt Nord',
  'Caldrin',
  'Dorvelle',
  'Estival Ouest',
  'Fontarel',
  'Grivonne',
  'Halmont',
  'Isolane',
]

const groupPage = groupPageOf('yelk')

export const yelkOnboarding: EditionOnboarding = {
  node: onboardingStack(
    [
      'ChangeUserSettingsFormScreen',
      'SelectGroupScreen',
      'OnBoardingNewsletterScreen',
      healthOrTracker,
      'OnBoardingConnectAppsScreen',
    ],
    withoutSwipe,
  ),
  contexts: {
    OnboardingContext: {
      onboardingHeader: { logoImage: 'appLogo.png' },
      userMetaForm: {
        ...entityForm,
        headerImage: { uri: logosOf('yelk').horizontalWhiteLogo },
        settingsPath: 'yelkEntity',
        dropDownItems: entitiesOf('yelk', entities),
      },
      selectTeam: groupPage,
      changeGroup: groupPage,
      newsletter: { isImage: true, image: 'onboardingNewsletter.png' },
      health: healthPage,
      stepTracker: { image: 'noActivity.png' },
      connectApps: { title: 'yelk.onboarding.connectApps.title' },
    },
  },
}
