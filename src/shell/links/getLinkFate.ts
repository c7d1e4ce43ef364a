import { ScreenNames } from '@/config/routes'
import type { User } from '@/engine/utils/records'
import { getNavigator } from '../navigation'
import {
  filterNavigatorScreensFromStage,
  getMemberStage,
  type MemberStage,
} from '../navigation/memberScreens'
import { getScreenNameFromDeeplink } from './linkText'
import { getStackNameFromScreen, isScreenInRootNavigator } from './treeSearch'

/** The facts about the user that decide which links may open. */
export interface Visitor {
  user: Partial<User>
  hasGroupRestriction?: boolean
  /** Whether the cookie consent has to be given first. `null` until this is known. */
  isConsentDue: boolean | null
}

/** "ignore" is for a link to a screen that is shown anyway. */
export type LinkFate = 'open' | 'hold' | 'drop' | 'ignore'

export const getLinkFate = (
  link: string,
  { hasGroupRestriction, isConsentDue, user }: Visitor,
): LinkFate => {
  const route = getScreenNameFromDeeplink(link)
  const stage = getMemberStage(user, hasGroupRestriction)
  if (!isConsentDue && isOpenAt(stage, route)) return 'open'
  if (!route || route === ScreenNames.MAIN) return 'ignore'
  const later = stages.slice(stages.indexOf(stage) + (isConsentDue ? 0 : 1))
  return later.some(next => isOpenAt(next, route)) ? 'hold' : 'drop'
}

export const isScreenInNavigator = (
  link: string,
  user?: Partial<User>,
  hasGroupRestriction = false,
) => isOpenAt(getMemberStage(user, hasGroupRestriction), getScreenNameFromDeeplink(link))

/** The stages in the order in which a member passes them. */
const stages: MemberStage[] = ['signedOut', 'onboarding', 'ready']

const isOpenAt = (stage: MemberStage, route: string) => {
  const screens = filterNavigatorScreensFromStage(getNavigator().screens ?? [], stage)
  return (
    Boolean(getStackNameFromScreen({ screens }, route)) || isScreenInRootNavigator(screens, route)
  )
}
