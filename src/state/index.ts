/** What screens import from the application's state. */
export { getQelStore, type AppThunk, type QelStore, type RootState } from './getQelStore'
export { compose, type Wrapper } from './shared/compose'
export { createContextWrapper } from './shared/createContextWrapper'
export { createInjector, type InputsOf } from './shared/createInjector'
export { requestThunk, type RequestOutcome } from './shared/requestThunk'
export { useQelDispatch, useQelStore } from './storeHooks'
export { useSession } from './useSession'

export * from './users/selectors'
export * from './clientApp/selectors'

export { COUNTRY_STORE_KEY, setStore, updateStore } from './appStore/actions'
export { getCountryStores } from './appStore/countries'
export { getStoreClientId, getStoreCountry } from './appStore/selectors'
export { injectStore } from './appStore/injectStore'
export { configureServices, setClient } from './clientApp/actions'
export { injectClient } from './clientApp/injectClient'

export {
  checkForCookies,
  getCookiesSelector,
  getShouldSeeCookiesScreen,
  SET_SHOULD_SEE_COOKIES,
  setShouldSeeCookies,
} from './appState/consent'

export { configureUserServices } from './users/identity'
export {
  injectLogin,
  injectMember,
  injectMixpanel,
  injectUpdateUser,
  injectUser,
  loadUser,
} from './users/injectors'
export { removeAccount, removeUserClient, updateUser } from './users/account'
export {
  followMember,
  updateMembershipSettings,
  updateUserMeta,
  updateUserSettings,
} from './users/membership'
export { followSession, getUser, login, logout } from './users/session'
export {
  flipNotifications,
  flipPrivateProfile,
  flipPush,
  isNotificationOn,
  isPrivateProfileOn,
  reloadMember,
  type Medium,
} from './switches/switches'

export { AsDistance, formatNumber, withDistance } from './language/distance'
export { Translate } from './language/Translate'
export { injectLanguage, withI18n, type WithI18n } from './language/injectors'
export { useLocale, useWording } from './language/useWording'

export { hideSnackBar, showSnackBar, withSnackBar, type SnackBarConfig } from './snackbar/snackbar'
export { injectBeginnerChallengeTooltip } from './tooltips/tooltips'

export { deleteActivity } from './activities/deleteActivity'
export {
  createActivity,
  injectCanCreateActivity,
  injectDeleteActivity,
} from './activities/injectors'
export { canCreateActivity, createManualActivity } from './activities/manualActivity'
export { resetProcessActivities } from './activities/resetProcessActivities'
export { processedActivitiesCount } from './activities/selectors'
export { CREATE_ACTIVITY_FORM, injectFormData } from './forms/forms'

export { loadClientTotal } from './dashboard/loadClientTotal'
export { areOwnBadgesHeld, loadOwnBadges, repeatFailedLoads } from './dashboard/repeatFailedLoads'
export { injectRefreshDashboard, refreshDashboard } from './dashboard/refreshDashboard'
export {
  getFeedAhead,
  getFeedByUserId,
  getMoreUserFeed,
  getUserFeed,
  refreshFeed,
} from './feed/actions'
export { getActivitiesGradientFromAWS } from './feed/gradients'
export { injectFeed, injectFeedRefresh } from './feed/injectors'
export * from './feed/selectors'
export {
  getStats,
  getUserActivitiesStats,
  refreshProfile,
  type ActivitiesStats,
} from './stats/actions'
export { injectProfile, injectStats } from './stats/injectors'
export * from './stats/selectors'
export { injectRankingsActions, injectUserRanking } from './ranking/injectors'
export * from './ranking/reads'
// Only the selectors. The action `getUserRanking` is in './ranking/actions'.
export * from './ranking/selectors'
export { RankingStatisticsService } from './ranking/service'
export {
  injectGroup,
  injectGroupMeta,
  injectGroupPosition,
  useCompanyLoads,
} from './groups/injectors'

export { injectRedeem, injectReward, injectRewards, injectUserRewards } from './reward/injectors'
export { injectArticle, injectArticles } from './article/injectors'
export { getArticlesTags } from './article/topics'

export { getUserApps, updateUserApp } from './apps/actions'
// The wrappers. The actions of the same names are in './apps/actions'.
export { createUserApp, deleteUserApp, injectApps } from './apps/injectors'
export * from './apps/pairing'
export { hasAndroidStepTracker, hasNoApps, hasNoStepTracker, userHasApp } from './apps/selectors'
export { injectUserApps } from './apps/injectUserApps'
export { getUserRootGroup } from './groups/rootGroup'
export {
  getHasLiteFeatures,
  getIsSignup,
  getRegistrationGroupCode,
  // Renamed, since `getUserRootGroup` is the action here.
  getUserRootGroup as getRootGroup,
} from './groups/selectors'
export * from './groups/service'
export { changeGroup, enterGroup, joinGroup } from './groups/joining'
export {
  getGroups,
  saveGroupRegistrationInfos,
  validateCode,
  validateLicense,
} from './groups/lookups'
export {
  injectGroupRegistrationInfos,
  injectValidateTeam,
  // Renamed, since `joinGroup` is the action here.
  joinGroup as injectJoinGroup,
} from './groups/joinInjectors'
export type { Colored } from './groups/reducer'
export * from './groups/teamInteractions'
export { resetEmailValidation, validateEmail } from './emailValidation/actions'
export { emailValidationHasError } from './emailValidation/selectors'
export { TeamContext, withTeamContext, type TeamSettings } from './groups/teamContext'

export { initHealthKit } from './health/healthKit'
export { injectGoogleFit, injectHealth } from './health/processActivities'
export { disconnectStepTrackerServices } from './health/stepService'
export { connectStepTracker } from './health/stepTracker'
export { useStepNotification } from './health/useStepNotification'
