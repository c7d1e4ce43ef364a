import type { User } from '@/engine/utils/records'
import type { NavigatorNode } from './tree'

/** The stage of a member, which decides which parts of the application are open. */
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

/** Returns the navigator nodes that the member may see. */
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
    // Single screens open above the tabs or the onboarding, so every signed-in member can see them.
    if (!type.includes('Navigator')) return stage !== 'signedOut'
    if (name === 'LOGIN') return stage === 'signedOut'
    if (name === 'ONBOARDING') return stage === 'onboarding'
    return stage === 'ready'
  })
