import { ScreenNames } from '@/config/routes'
import type { User } from '@/engine/utils/records'
import { filterNavigatorScreensFromUser, getNavigator } from '../navigation'
import { LegacyScreenPaths } from './legacyScreenPaths'
import { getLinkParams, getName, joinLink, splitLink } from './linkText'
import { getScreenPathFromScreen } from './treeSearch'

/**
 * Rewrites a link of an earlier version, so that nothing else needs to know them. One that leads to
 * no screen of this edition stays as it is.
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

  // A screen may stand in two places of the tree, of which the member sees one.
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
