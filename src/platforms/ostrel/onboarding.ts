import { storePictureOf } from '../shared/contexts'
import {
  entitiesOf,
  entityForm,
  healthOrTracker,
  healthPage,
  onboardingStack,
  withoutSwipe,
  type EditionOnboarding,
} from '../shared/onboarding'

const logo = { uri: storePictureOf('ostrel', 'logo.png') }

const divisions = ['Retail', 'Production', 'Warehouse', 'Office', 'Hotel&Spa']

export const ostrelOnboarding: EditionOnboarding = {
  node: onboardingStack(
    [
      'JoinRootGroupScreen',
      'JoinRootGroupConfirmScreen',
      'JoinRootGroupErrorScreen',
      'ChangeUserSettingsFormScreen',
      healthOrTracker,
      'OnBoardingConnectAppsScreen',
    ],
    withoutSwipe,
  ),
  contexts: {
    LoginContext: { appLogo: logo, skipSubGroupSelection: true },
    OnboardingContext: {
      onboardingHeader: { logoImage: 'appLogo.png' },
      userMetaForm: {
        headerImage: logo,
        ...entityForm,
        settingsPath: 'entity',
        dropDownItems: entitiesOf('ostrel', divisions),
        settingsCountryPath: 'country',
        countryPicker: true,
        countryPickerPlaceholder: 'onboarding.changeCountry.pickerPlaceholder',
        customPickerOptions: [
          { label: '🇫🇷 Valbrune', value: 'VLB' },
          { label: '🇫🇷 Port-Aubel', value: 'PAB' },
          { label: '🇧🇪 Meerhaven', value: 'MHV' },
        ],
      },
      health: healthPage,
      stepTracker: { image: 'noActivity.png' },
      connectApps: { title: 'ostrel.onboarding.connectApps.title' },
    },
  },
}
