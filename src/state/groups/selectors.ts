import type { RootState } from '../getQelStore'

type State = Pick<RootState, 'groups'>

/** The member's company, or the one that a code has just found. An empty record before. */
export const getUserRootGroup = ({ groups }: State) => groups.group

/** The company has the short form of the team tab, without a feed. */
export const getHasLiteFeatures = ({ groups }: State) =>
  groups.group.settings?.hasLiteFeatures ?? false

export const getRegistrationGroupCode = ({ groups }: State) => groups.groupRegistrationInfos.code
export const getIsSignup = ({ groups }: State) => groups.groupRegistrationInfos.isSignup
