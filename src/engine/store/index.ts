/**
 * What the engine's store offers, slice by slice. The application takes actions, selectors,
 * `checkoutConstants` and `rewardsUtils`; reducers and effects are for the store itself.
 */
export { rankingsReducer } from './rankings/reducer'
export { rankingsSagas } from './rankings/sagas'
export { rankingsActions } from './rankings/actions'
export { rankingsSelectors } from './rankings/selectors'

export { productsReducer } from './products/reducer'
export { productsSagas } from './products/sagas'
export { productsActions } from './products/actions'
export { productsSelectors } from './products/selectors'

export { checkoutReducer } from './checkout/reducer'
export { checkoutSagas } from './checkout/sagas'
export { checkoutActions } from './checkout/actions'
export { checkoutSelectors } from './checkout/selectors'
export { checkoutConstants } from './checkout/constants'

export { badgesReducer } from './badges/reducer'
export { badgesSagas } from './badges/sagas'
export { badgesActions } from './badges/actions'
export { badgesSelectors } from './badges/selectors'

export { challengesReducer } from './challenges/reducer'
export { challengesSagas } from './challenges/sagas'
export { challengesActions } from './challenges/actions'
export { challengesSelectors } from './challenges/selectors'

export { beginnerChallengeReducer } from './beginnerChallenge/reducer'
export { beginnerChallengeSagas } from './beginnerChallenge/sagas'
export { beginnerChallengeActions } from './beginnerChallenge/actions'
export { beginnerChallengeSelectors } from './beginnerChallenge/selectors'

export { activitiesReducer } from './activities/reducer'
export { activitiesSagas } from './activities/sagas'
export { activitiesActions } from './activities/actions'
export { activitiesSelectors } from './activities/selectors'

export { challengeReducer } from './challenge/reducer'
export { challengeSagas } from './challenge/sagas'
export { challengeActions } from './challenge/actions'
export { challengeSelectors } from './challenge/selectors'

export { instantWinReducers as instantWinReducer } from './instantWin/reducer'
export { instantWinSagas } from './instantWin/sagas'
export { instantWinActions } from './instantWin/actions'
export { instantWinSelectors } from './instantWin/selectors'

export { userReducer } from './user/reducer'

export { userChallengesSagas } from './user/challenges/sagas'
export { userChallengesActions } from './user/challenges/actions'
export { userChallengesSelectors } from './user/challenges/selectors'

export { challengesConstants } from './challenges/constants'

export { rewardsUtils } from './rewards/utils'

export { leaderboardReducer } from './leaderboard/reducer'
export { leaderboardActions } from './leaderboard/actions'
export { leaderboardSelectors } from './leaderboard/selectors'

export { resetsActions } from './resets/actions'
export { resetsSagas } from './resets/sagas'

export { clientReducer } from './client/reducer'
export { clientSagas } from './client/sagas'
export { clientActions } from './client/actions'
export { clientSelectors } from './client/selectors'
