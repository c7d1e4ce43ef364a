import type { User } from '@/engine/utils/records'
import type { NavigatorNode } from './tree'

/** How far a member has come decides which part of the application is open. */
export type MemberStage = 'signedOut' | 'onboarding' | 'ready'

export const getMemberStage = (
  { _id, client, groups }: Partial<User> = {},
  hasGroupRestriction = false,
): MemberStage => {
  if (!_id) return 'signedOut'
  const isOnboarded = Boolean(client?.information?.metadata?.onboardedAtApp)
  const isInGroup = Boolean(groups?.length)
  return isOnboarded && (isInGroup || !hasGroupRestriction) ? 'ready' : 'onboarding'
}

/** The nodes that the member may see, in their order. */
export const filterNavigatorScreensFromUser = <Node extends Pick<NavigatorNode, 'type' | 'name'>>(
  nodes: readonly Node[],
  user?: Partial<User>,
  hasGroupRestriction?: boolean,
): Node[] => filterNavigatorScreensFromStage(nodes, getMemberStage(user, hasGroupRestriction))

export const filterNavigatorScreensFromStage = <Node extends Pick<NavigatorNode, 'type' | 'name'>>(
  nodes: readonly Node[],
  stage: MemberStage,
): Node[] =>
  nodes.filter(({ type, name }) => {
    // Single screens lie over everything that a member sees.
    if (!type.includes('Navigator')) return stage !== 'signedOut'
    if (name === 'LOGIN') return stage === 'signedOut'
    if (name === 'ONBOARDING') return stage === 'onboarding'
    return stage === 'ready'
  })
