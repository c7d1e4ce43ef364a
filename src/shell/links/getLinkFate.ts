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

/** Who uses the application, as far as it decides what a link may show. */
export interface Visitor {
  user: Partial<User>
  hasGroupRestriction?: boolean
  /** The consent has to be given first; null until this has been found out. */
  isConsentDue: boolean | null
}

/** "ignore": the link shows what shows anyway. */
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

/** As a member passes them. */
const stages: MemberStage[] = ['signedOut', 'onboarding', 'ready']

const isOpenAt = (stage: MemberStage, route: string) => {
  const screens = filterNavigatorScreensFromStage(getNavigator().screens ?? [], stage)
  return (
    Boolean(getStackNameFromScreen({ screens }, route)) || isScreenInRootNavigator(screens, route)
  )
}
