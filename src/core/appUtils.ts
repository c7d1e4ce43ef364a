/** The application's own utilities in one object: `import * as AppUtils from '@/core/appUtils'`. */
export {
  convertUnitFromMeasurementSystem,
  getConfigFromActivityType,
  getDateRange,
  getPickerConfigFromActivityType,
  getPickerDates,
  getPickerRange,
  getVandrelActivitiesType,
} from '@/utils/pickers'
export { getHasAlreadyRedeemed, getUserRewardRedeemCode } from '@/utils/redeemedRewards'

export { getDeviceLocale } from '@/device/locale'
export { getErrorKeyFromType } from '@/engine/utils/rejectionReasons'
export { getActiveRouteName } from '@/utils/activeRoute'
export { getRandomGif } from '@/utils/animationLists'
export { getApiVersion } from '@/utils/apiVersion'
export { convertHexToRgba, getRandomColor } from '@/utils/colors'
export { convertMeterToKilometer } from '@/utils/distance'
export { convertTeamsPicker, migrateTeamDisplay } from '@/utils/groups'
export { generateWEXAUrl } from '@/utils/licencePage'
export { getNoNetworkKeys } from '@/utils/offlineTexts'
export { getOrdinals } from '@/utils/ordinals'
export { getCookiesFromStorage, getHasCookiesPrivacyExpired } from '@/utils/privacyConsent'
export { addUtcOffsetToDate, getHumanizedDateFromNow } from '@/utils/recentDates'
export { isAboveIphoneX, isBelowIphone6, isIphoneXR } from '@/utils/screenSize'
export {
  getStepsForegroundNotificationWording,
  startForegroundService,
} from '@/utils/stepNotification'
export { rateAppIds } from '@/utils/storeIds'
export { getUrlParams, toTitleCase, truncate } from '@/utils/text'
export { getIsDarkMode, getUserThemeMode } from '@/utils/themeMode'

export { getMissingChallengePreregistrationConfig } from '@/engine/utils/user'
export { getToken, setCredentials } from '@/utils/credentials'
export {
  getUserGroupParams,
  getUserInitials,
  isChallengePreRegistered,
  isPrivateUser,
  sortUserStats,
} from '@/utils/members'

export { filterAppsByType, getAppConnectPage, handleConnectionToApp } from '@/state/apps/pairing'

export { formatSuccessActivities } from '@/engine/utils/challenge/totals'
export { getFeedByDates, mergeGradientsWithActivities } from '@/utils/feed'
export { uploadImageToS3Bucket } from './uploadImage'
export { sortBeginnerChallenge } from '@/utils/beginnerChallenge'
export { formatRaceText } from '@/utils/raceText'
