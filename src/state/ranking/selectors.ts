import type { RootState } from '../getQelStore'

type State = Pick<RootState, 'ranking'>

export const getUserRanking = ({ ranking }: State) => ranking.byUser.connected
export const getUserRankingLoading = ({ ranking }: State) => ranking.byUser.loading
export const getUserRankingInit = ({ ranking }: State) => ranking.byUser.init
