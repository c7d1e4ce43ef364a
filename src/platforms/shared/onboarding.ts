import { getValueFromDeviceType, isIOS } from '@/config/platform'
import type { EditionContexts } from '@/shell/contexts'
import {
  STACK_SCREEN,
  type ScreenKey,
  type StackNavigatorNode,
  type StackSpec,
} from '@/shell/navigation'
import { storePictureOf } from './contexts'
import { rootStack, standardStack } from './navigation'

/** The onboarding of an edition: its stack in the navigator tree, and its contexts. */
export interface EditionOnboarding {
  node: StackNavigatorNode
  contexts: Pick<EditionContexts, 'LoginContext' | 'OnboardingContext'>
}

/** The onboarding stack, with its steps in order. A step that this system lacks is false. */
export const onboardingStack = (
  steps: (ScreenKey | false)[],
  options?: StackSpec['navigatorOptions'],
): StackNavigatorNode =>
  rootStack(
    'ONBOARDING',
    steps.map(name => name && { type: STACK_SCREEN, name }),
    options,
  )

export const withoutSwipe = { ...standardStack, gestureEnabled: false }

export const withoutSwipeOrColor = { gestureEnabled: false, screenOptions: { headerShown: false } }

export const healthOnIOS = isIOS && 'OnBoardingHealthScreen'

export const healthOrTracker = getValueFromDeviceType<ScreenKey>(
  'OnBoardingAndroidTrackerScreen',
  'OnBoardingHealthScreen',
)

export const healthPage = {
  title: 'onboarding.health.title',
  subtitle: 'onboarding.health.subtitle',
  video: 'healthVideo.mp4',
}

/** The two pages on which members of a client choose their group. */
export const clientGroupPages = {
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
}

/** The page for choosing a group, with a header picture from the asset store. */
export const groupPageOf = (edition: string) => ({
  headerImage: { uri: storePictureOf(edition, 'onboarding_header.png') },
  imageHeight: 150,
  title: 'onboarding.selectGroup.title',
})

/**
 * The checkboxes for news and for partners' offers. `texts` is the prefix of their translation
 * keys.
 */
export const newsletterBoxes = (texts: string) => [
  {
    type: 'general' as const,
    label: `${texts}.news-info.label`,
    defaultValue: `${texts}.news-info.default`,
    marginTop: 32,
  },
  {
    type: 'partners' as const,
    label: `${texts}.partner-promo.label`,
    defaultValue: `${texts}.promo-info.default`,
    marginTop: 32,
  },
]

/** Texts shared by the forms that ask for the member's part of the company. */
export const entityForm = {
  title: 'onboarding.changeEntity.title',
  pickerPlaceholder: 'onboarding.changeEntity.pickerPlaceholder',
  confirmModal: {
    title: 'onboarding.changeEntity.confirmModal.title',
    confirmText: 'global.button.confirm',
    cancelText: 'global.button.modify',
  },
}

export const entitiesOf = (edition: string, names: string[]) =>
  names.map((name, position) => ({
    label: name,
    value: name,
    image: storePictureOf(edition, `entitiesLogos/logo${position + 1}.png`),
  }))
