import { getBuildValue } from '@/config/build'
import { getValueFromDeviceType, isIOS } from '@/config/platform'
import type { EditionContexts } from '@/shell/contexts'
import {
  STACK_NAVIGATOR,
  STACK_SCREEN,
  type ScreenKey,
  type StackNavigatorNode,
  type StackSpec,
} from '@/shell/navigation'
import { stack } from './navigation'

/** What an edition's tree and contexts say of its onboarding. */
export interface EditionOnboarding {
  node: StackNavigatorNode
  contexts: Pick<EditionContexts, 'LoginContext' | 'OnboardingContext'>
}

/** The steps in their order. One that this system lacks is false. */
export const onboardingStack = (
  steps: (ScreenKey | false)[],
  options?: StackSpec['navigatorOptions'],
): StackNavigatorNode => ({
  type: STACK_NAVIGATOR,
  name: 'ONBOARDING',
  ...stack(
    steps.map(name => name && { type: STACK_SCREEN, name }),
    options,
  ),
})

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

/** The address of one of an edition's pictures in the asset store. */
export const storePictureOf = (edition: string, path: string) =>
  `${getBuildValue('ASSETS_URL')}/0_client_icons/app_clients_logo/${edition}/${path}`
