import { combineReducers } from 'redux'

import { userChallengesReducer } from './challenges/reducer'

/** What the store holds about the member, in this order. */
export const userReducer = combineReducers({
  challenges: userChallengesReducer,
})
