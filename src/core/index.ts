/**
 * What the shell and the screens share, under one name each. Loading it loads the store and every
 * service: what the store itself loads imports from the sources.
 */
export {
  env,
  getAdjustConfig,
  getAlgoliaCredentials,
  getAndroidPayMode,
  getAndroidStoreId,
  getAndroidStoreUrl,
  getAppName,
  getAppStoreId,
  getBlogTopicsPath,
  getCategoriesFromIndex,
  getClientId,
  getCountry,
  getELicenceConfig,
  getEnvironment,
  getGoogleClientId,
  getGoogleClientIdIos,
  getIosStoreUrl,
  getIsSentryEnabled,
  getLanguages,
  getLoginViewPager,
  getMailContact,
  getMixpanelToken,
  getOneskyId,
  getPlatform,
  getQelActivitiesGradientUrl,
  getSentryApiKey,
  getStreamAppConfig,
  getStripePublishableKey,
  getWordpressUrl,
} from '@/config/build'
export { AsyncStorageConstants } from '@/config/storageKeys'

export * from './appUtils'

export {
  getAppLanguage,
  getClientState,
  getCompatibleDeviceLanguage,
  getIsAppLanguageInit,
  getIsI18nLoaded,
  i18n,
} from '@/i18n'
export {
  identifySentryUser,
  initSentry,
  mixpanelEvents,
  mixpanelParams,
  mixpanelValues,
  MixpanelService,
} from '@/tracking'
export { getAWS } from '@/utils/getAWS'
export { postZendeskMessage } from '@/utils/postZendeskMessage'
export { activitiesApi as ActivitiesApi, appsApi as AppsApi } from '@/engine/api'
export { UserAppsConstants } from '@/engine/utils/connectedApps'
export {
  Activity,
  Cycling,
  Running,
  Swimming,
  Walking,
  Workout,
} from '@/engine/utils/activityModels'
export { PlatformOSConstants } from '@/config/platform'

export {
  getQelStore,
  getConnectedUser,
  loading,
  getIsLoadingUser,
  getIsFetchingUser,
  getIsLoadingUserError,
  getIsFetchingUserError,
  getUserLanguage,
  getNewsletterNotifications,
  userHasGroup,
  getUserSubTeam,
  userHasCity,
  isCurrentUser,
  getDistinctId,
  isAdminUser,
  getUserPushNotificationsSettings,
  getUserMessagePushStatus,
  getUserActivityPushStatus,
  getStreamAppToken,
  getFeatures,
  getSplitTesting,
  getUserParentGroupId,
  getUserGroupCreatedAt,
  getClientMetadata,
  getUserMeasurementSystem,
  getUserParentGroup,
  getCountryStores,
  getStoreClientId,
  getStoreCountry,
  SET_SHOULD_SEE_COOKIES,
  setShouldSeeCookies,
  checkForCookies,
  getCookiesSelector,
  getShouldSeeCookiesScreen,
  fetchGroup,
  injectUserApps,
  injectUser,
  loadUser,
  injectLogin,
  injectUpdateUser,
  injectMixpanel,
  injectClient,
  injectBeginnerChallengeTooltip,
  injectLanguage,
  injectStore,
  withSnackBar,
  Translate,
  withI18n,
  withDistance,
  AsDistance,
} from '@/state'
