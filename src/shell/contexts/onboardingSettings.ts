import type { ScreenName } from '@/config/routes'
import type { Choice } from '@/device/choiceListTypes'
import type { VectorAnimationSource } from '@/device/vectorAnimationTypes'
import type { Picture } from './contexts'

type Page = Record<string, unknown>

/** Of each onboarding page what differs between editions. */
export interface OnboardingSettings {
  onboardingHeader?: { logoImage?: Picture }
  /** An animation, unless `isImage` is set. */
  newsletter?: { image?: Picture | VectorAnimationSource; isImage?: boolean }
  customEmailNotifications?: CustomEmailNotifications
  pageSlider?: { image?: Picture; title?: string; subtitle?: string }[]
  /** Where both checks of the e-mail address lead. */
  userCheckingsNextScreen?: ScreenName
  joinWithCodeKeys?: JoinWithCodeKeys
  userMetaForm?: UserMetaFormSettings
  connectApps?: {
    title?: string
    /** In place of the header's logo. */
    logoImage?: Picture
    /** No logo at all. */
    noVandrelLogo?: boolean
  }
  health?: Page
  stepTracker?: Page
  selectTeam?: Page
  changeGroup?: Page

  // Clients may set these, but no page reads them.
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
    /** "general" decides every kind of e-mail but that of the partners. */
    type: 'general' | 'partners'
    /** Key of a text: the box starts ticked where that reads "true". */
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
  /** The help link, whose text may mark a part with the tag 0. */
  secondaryButtonTitle?: string
  /** Key of a text that is an address. */
  secondaryButtonUrl?: string
}

export interface UserMetaFormSettings {
  headerImage?: Picture
  title?: string
  subtitle?: string
  /** Their labels are shown as they stand. The picture is an address. */
  dropDownItems?: (Choice<string> & { image?: string })[]
  pickerPlaceholder?: string
  /** Where in the member's metadata the choice is written: keys joined by dots. */
  settingsPath?: string
  countryPicker?: boolean
  countryPickerPlaceholder?: string
  /** Offered before the countries. */
  customPickerOptions?: Choice<string>[]
  settingsCountryPath?: string
  buttonTitle?: string
  confirmModal?: { title?: string; confirmText?: string; cancelText?: string }
}
