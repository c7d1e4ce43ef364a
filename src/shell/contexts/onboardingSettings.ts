import type { ScreenName } from '@/config/routes'
import type { Choice } from '@/device/choiceListTypes'
import type { VectorAnimationSource } from '@/device/vectorAnimationTypes'
import type { Picture } from './contexts'

type Page = Record<string, unknown>

/** The settings of the onboarding pages that differ between editions. */
export interface OnboardingSettings {
  onboardingHeader?: { logoImage?: Picture }
  /** The `image` is an animation unless `isImage` is set. */
  newsletter?: { image?: Picture | VectorAnimationSource; isImage?: boolean }
  customEmailNotifications?: CustomEmailNotifications
  pageSlider?: { image?: Picture; title?: string; subtitle?: string }[]
  /** The screen that follows either check of the e-mail address. */
  userCheckingsNextScreen?: ScreenName
  joinWithCodeKeys?: JoinWithCodeKeys
  userMetaForm?: UserMetaFormSettings
  connectApps?: {
    title?: string
    /** Shown in place of the header's logo. */
    logoImage?: Picture
    /** Hides the logo. */
    noVandrelLogo?: boolean
  }
  health?: Page
  stepTracker?: Page
  selectTeam?: Page
  changeGroup?: Page

  // Clients may set the following pages, but no screen reads them.
  challenges?: Page
  customNewsletters?: Page
  features?: Page
  progress?: Page
  rewards?: Page
  stories?: Page
  welcome?: Page
}

interface CustomEmailNotifications {
  title?: string
  subtitle?: string
  logo?: Picture
  image?: Picture
  emailNotifications?: {
    label: string
    /** "general" applies to every kind of e-mail except those of partners. */
    type: 'general' | 'partners'
    /** A translation key. The box is initially checked if the text is "true". */
    defaultValue?: string
    marginTop?: number
  }[]
}

interface JoinWithCodeKeys {
  headerImage?: Picture
  imageHeight?: number
  title?: string
  subtitle?: string
  withTopBar?: boolean
  placeholder?: string
  primaryButtonTitle?: string
  /** The label of the help link. Its text can mark a part with the tag `<0>`. */
  secondaryButtonTitle?: string
  /** A translation key whose text is a URL. */
  secondaryButtonUrl?: string
}

export interface UserMetaFormSettings {
  headerImage?: Picture
  title?: string
  subtitle?: string
  /** The `label` is shown as it is, without translation. The `image` is a URL. */
  dropDownItems?: (Choice<string> & { image?: string })[]
  pickerPlaceholder?: string
  /** Where the choice is saved in the member's metadata: a path of keys joined by dots. */
  settingsPath?: string
  countryPicker?: boolean
  countryPickerPlaceholder?: string
  /** Options that precede the countries. */
  customPickerOptions?: Choice<string>[]
  settingsCountryPath?: string
  buttonTitle?: string
  confirmModal?: { title?: string; confirmText?: string; cancelText?: string }
}
