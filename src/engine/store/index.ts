/**
 * The engine's store, slice by slice. The application uses actions, selectors, `checkoutConstants`
 * and `rewardsUtils`; reducers and sagas are for the store itself.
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

export { couponsReducer } from './coupons/reducer'
export { couponsSagas } from './coupons/sagas'
export { couponsActions } from './coupons/actions'
export { couponsSelectors } from './coupons/selectors'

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

export { userAppsSagas } from './user/apps/sagas'
export { userAppsActions } from './user/apps/actions'
export { userAppsSelectors } from './user/apps/selectors'

export { userActivitiesSagas } from './user/activities/sagas'
export { userActivitiesActions } from './user/activities/actions'
export { userActivitiesSelectors } from './user/activities/selectors'

export { userChallengesSagas } from './user/challenges/sagas'
export { userChallengesActions } from './user/challenges/actions'
export { userChallengesSelectors } from './user/challenges/selectors'

export { userClientsSagas } from './user/clients/sagas'
export { userClientsActions } from './user/clients/actions'
export { userClientsSelectors } from './user/clients/selectors'

export { userFeedSagas } from './user/feed/sagas'
export { userFeedActions } from './user/feed/actions'
export { userFeedSelectors } from './user/feed/selectors'

export { userInfoSagas } from './user/info/sagas'
export { userInfoActions } from './user/info/actions'
export { userInfoSelectors } from './user/info/selectors'

export { userCoreSagas } from './user/core/sagas'
export { userCoreActions } from './user/core/actions'
export { userCoreSelectors } from './user/core/selectors'

export { userRewardsSagas } from './user/rewards/sagas'
export { userRewardsActions } from './user/rewards/actions'
export { userRewardsSelectors } from './user/rewards/selectors'

export { challengesConstants } from './challenges/constants'

export { rewardsReducer } from './rewards/reducer'
export { rewardsSagas } from './rewards/sagas'
export { rewardsActions } from './rewards/actions'
export { rewardsSelectors } from './rewards/selectors'

export { rewardsUtils } from './rewards/utils'

export { leaderboardReducer } from './leaderboard/reducer'
export { leaderboardActions } from './leaderboard/actions'
export { leaderboardSelectors } from './leaderboard/selectors'

export { resetsActions } from './resets/actions'
export { resetsSagas } from './resets/sagas'

export { collectionsReducer } from './collections/reducer'
export { collectionsSagas } from './collections/sagas'
export { collectionsActions } from './collections/actions'
export { collectionsSelectors } from './collections/selectors'

export { blogReducer } from './blog/reducer'
export { blogSagas } from './blog/sagas'
export { blogActions } from './blog/actions'
export { blogSelectors } from './blog/selectors'

export { segmentsReducer } from './segments/reducer'
export { segmentsSagas } from './segments/sagas'
export { segmentsActions } from './segments/actions'
export { segmentsSelectors } from './segments/selectors'

export { clientReducer } from './client/reducer'
export { clientSagas } from './client/sagas'
export { clientActions } from './client/actions'
export { clientSelectors } from './client/selectors'
