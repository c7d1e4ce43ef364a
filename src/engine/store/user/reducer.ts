import { combineReducers } from 'redux'

import { userActivitiesReducer } from './activities/reducer'
import { userAppsReducer } from './apps/reducer'
import { userChallengesReducer } from './challenges/reducer'
import { userClientsReducer } from './clients/reducer'
import { userCoreReducer } from './core/reducer'
import { userFeedReducer } from './feed/reducer'
import { userInfoReducer } from './info/reducer'
import { userRewardsReducer } from './rewards/reducer'

/** The slices about the member. */
export const userReducer = combineReducers({
  activities: userActivitiesReducer,
  apps: userAppsReducer,
  challenges: userChallengesReducer,
  clients: userClientsReducer,
  feed: userFeedReducer,
  info: userInfoReducer,
  core: userCoreReducer,
  rewards: userRewardsReducer,
})
