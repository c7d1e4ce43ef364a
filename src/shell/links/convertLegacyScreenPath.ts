import { ScreenNames } from '@/config/routes'
import type { User } from '@/engine/utils/records'
import { filterNavigatorScreensFromUser, getNavigator } from '../navigation'
import { LegacyScreenPaths } from './legacyScreenPaths'
import { getLinkParams, getName, joinLink, splitLink } from './linkText'
import { getScreenPathFromScreen } from './treeSearch'

/**
 * Converts a link of an earlier version, so that no other code has to know that format. A link to a
 * screen that this edition lacks is returned unchanged.
 */
export const convertLegacyScreenPath = (
  link: string,
  user?: Partial<User>,
  hasGroupRestriction?: boolean,
): string => {
  const { scheme, path, pairs } = splitLink(link)
  const [, start] = path.match(MARKER) ?? []
  const route = getRoute(getLinkParams(link).screen)
  if (start === undefined || !route) return link

  // The tree may contain a screen twice. The one that the member can see comes first.
  const tree = getNavigator()
  const seen = filterNavigatorScreensFromUser(tree.screens ?? [], user, hasGroupRestriction)
  const found =
    getScreenPathFromScreen({ screens: seen }, route) ?? getScreenPathFromScreen(tree, route)
  if (!found) return link
  const rest = pairs.filter(pair => getName(pair) !== 'screen')
  return joinLink({ scheme, path: start + found, pairs: rest })
}

const MARKER = new RegExp(
  `^(|.*/)${LegacyScreenPaths.APP_NAVIGATOR}/${LegacyScreenPaths.ROUTING}/*$`,
)

const getRoute = (legacyPath?: string) => {
  const [key] = Object.entries(LegacyScreenPaths).find(([, path]) => path === legacyPath) ?? []
  return (ScreenNames as Partial<Record<string, string>>)[key ?? '']
}
