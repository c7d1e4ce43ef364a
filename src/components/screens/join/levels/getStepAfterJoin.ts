import { ScreenNames, type ScreenName } from '@/config/routes'
import { getNextScreenFromState, type ScreenNavigation } from '@/shell/navigation'

/** Returns the step of the onboarding that follows the level selection and its confirmation. */
export const getStepAfterJoin = (navigation: Pick<ScreenNavigation, 'getState'>) =>
  getNextScreenFromState(navigation.getState(), ScreenNames.JOIN_SELECT_CONFIRM) as ScreenName
