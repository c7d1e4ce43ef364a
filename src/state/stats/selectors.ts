import { getPlatform } from '@/config/build'
import type { RootState } from '../getQelStore'
import { getConnectedUser } from '../users/selectors'

type State = Pick<RootState, 'users'>

export const getCoins = ({ users }: State) => users.stats.coins ?? 0
export const getPoints = ({ users }: State) => users.stats.points ?? 0
export const getSteps = ({ users }: State) => users.stats.steps ?? 0
/** metres */
export const getDistance = ({ users }: State) => users.stats.distance ?? 0
/** Undefined until the totals have been requested. */
export const getStatsLoading = ({ users }: State) => users.stats.loading
/** Whether the member's coins have not arrived. False in the edition without coins. */
export const getAreCoinsMissing = (state: RootState) =>
  Boolean(getConnectedUser(state)._id) &&
  getPlatform() !== 'marvo' &&
  !('coins' in state.users.stats)
