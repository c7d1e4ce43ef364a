import type { Action } from 'redux'
import { LOGOUT_USER_SUCCESS } from '../shared/createReducer'

/**
 * The requests whose slices do not distinguish a failure from an empty response, by the prefix of
 * their action types.
 */
const loads = {
  GET_MORE_FEED: 'furtherPage',
  GET_USER_APPS: 'trackers',
  GET_USER_ROOT_GROUP: 'company',
  GET_COINS_ACTIVITIES_STATS: 'stats',
  GET_POSITION_BY_GROUPS: 'position',
  GET_POSITION_BY_USERS: 'position',
  GET_USER_RANKING: 'userRanking',
} as const

const statuses = { REQUEST: 'pending', SUCCESS: 'done', ERROR: 'failed' } as const

type LoadName = (typeof loads)[keyof typeof loads]
type LoadStatus = (typeof statuses)[keyof typeof statuses]

/** The status of each request of the home tab, whichever screen has sent it. */
export type DashboardLoadsState = Partial<Record<LoadName, LoadStatus>>

const initialState: DashboardLoadsState = {}

const changes = new Map(
  Object.entries(loads).flatMap(([base, name]) =>
    Object.entries(statuses).map(([step, status]) => [`${base}_${step}`, { [name]: status }]),
  ),
)

export const dashboardLoadsReducer = (
  state = initialState,
  { type }: Action,
): DashboardLoadsState => {
  if (type === LOGOUT_USER_SUCCESS) return initialState
  const change = changes.get(type)
  return change ? { ...state, ...change } : state
}
