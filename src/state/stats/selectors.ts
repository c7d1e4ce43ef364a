import type { RootState } from '../getQelStore'

type State = Pick<RootState, 'users'>

export const getCoins = ({ users }: State) => users.stats.coins ?? 0
export const getPoints = ({ users }: State) => users.stats.points ?? 0
export const getSteps = ({ users }: State) => users.stats.steps ?? 0
/** metres */
export const getDistance = ({ users }: State) => users.stats.distance ?? 0
/** Absent until the totals have been asked for. */
export const getStatsLoading = ({ users }: State) => users.stats.loading
