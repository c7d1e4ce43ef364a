import { standardStack } from '../shared/navigation'
import {
  healthOrTracker,
  healthPage,
  onboardingStack,
  storePictureOf,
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
    { ...standardStack, gestureEnabled: false },
  ),
  contexts: {
    LoginContext: { appLogo: logo, skipSubGroupSelection: true },
    OnboardingContext: {
      onboardingHeader: { logoImage: 'appLogo.png' },
      userMetaForm: {
        headerImage: logo,
        title: 'onboarding.changeEntity.title',
        settingsPath: 'entity',
        pickerPlaceholder: 'onboarding.changeEntity.pickerPlaceholder',
        dropDownItems: divisions.map((name, position) => ({
          label: name,
          value: name,
          image: storePictureOf('ostrel', `entitiesLogos/logo${position + 1}.png`),
        })),
        settingsCountryPath: 'country',
        countryPicker: true,
        countryPickerPlaceholder: 'onboarding.changeCountry.pickerPlaceholder',
        customPickerOptions: [
          { label: '🇫🇷 Valbrune', value: 'VLB' },
          { label: '🇫🇷 Port-Aubel', value: 'PAB' },
          { label: '🇧🇪 Meerhaven', value: 'MHV' },
        ],
        confirmModal: {
          title: 'onboarding.changeEntity.confirmModal.title',
          confirmText: 'global.button.confirm',
          cancelText: 'global.button.modify',
        },
      },
      health: healthPage,
      stepTracker: { image: 'noActivity.png' },
      connectApps: { title: 'ostrel.onboarding.connectApps.title' },
    },
  },
}
