import Constants from 'expo-constants'
import { Platform } from 'react-native'
import type { BuildConfiguration } from '../../build-values'
import { getAddressOverride } from './addressOverride'
import { getValueFromDeviceType } from './platform'

/** The names of the values that differ between builds. See `build-values/`. */
export type BuildKey =
  | 'PLATFORM'
  | 'ENVIRONMENT'
  | 'CLIENT_ID'
  /** The client id for one country, if it differs from the edition's. */
  | `CLIENT_ID_${string}`
  | 'SCHEME'
  | 'APP_NAME'
  | 'MAILING'
  | 'COUNTRY_BUILD'
  | 'LANGUAGES'
  | 'HAS_STEP_TRACKER_BACKGROUND_SERVICE'
  // Pages and files
  | 'KELMO_URL'
  | 'WEBVIEW_URL'
  | 'CORPORATE_URL'
  | 'TRACKER_PAIRED_URL'
  | 'UNIVERSAL_LINK_URL'
  | 'USER_AGENT_ANDROID'
  | 'USER_AGENT_IOS'
  | 'ASSETS_URL'
  | 'LOGIN_VIEWPAGER'
  | 'BLOG_TOPICS_PATH'
  | 'QEL_ACTIVITIES_GRADIENT_URL'
  | 'WORDPRESS_URL_QEL_API'
  | 'HELPDESK_URL'
  | 'HELPDESK_FIELDS'
  // Text catalogues
  | 'CATALOGUE_URL'
  | 'ONESKY_ID'
  // Search
  | 'SEARCH_URL'
  | 'ALGOLIA_APP_ID'
  | 'ALGOLIA_API_KEY'
  // Feed of teams
  | 'STREAM_URL'
  | 'STREAMAPP_APIKEY'
  | 'STREAMAPP_APPID'
  | 'STREAMAPP_REGION'
  // Analytics, engagement, attribution, crash reports
  | 'MIXPANEL_URL'
  | 'MIXPANEL_TOKEN'
  | 'BRAZE_URL'
  | 'BRAZE_API_KEY'
  | 'ADJUST_CONFIG'
  | 'ENABLE_SENTRY'
  | 'SENTRY_DSN_KEY'
  // Payments
  | 'STRIPE_KEY'
  | 'ANDROID_PAY_MODE'
  /** The service that confirms test cards in a browser. Only local builds set it. */
  | 'CARD_SIMULATOR_URL'
  /** Instagram accepts stories only from applications that are registered with Facebook. */
  | 'FACEBOOK_APP_ID'
  // Licence check of the sports federation
  | 'ACCESSKEY_ELICENCE'
  | 'SERVEUR_ELICENCE'
  // Stores
  | 'IOS_ID'
  | 'ANDROID_ID'
  | 'IOS_APP_STORE_URL'
  | 'ANDROID_PLAY_STORE_URL'
  /** The publisher's pages in the stores, which list all its applications. */
  | 'IOS_DEVELOPER_URL'
  | 'ANDROID_DEVELOPER_URL'
  | 'GOOGLE_CLIENT_ID'
  | 'GOOGLE_CLIENT_ID_IOS'

export type Environment = 'stage' | 'production'

const configuration: Partial<BuildConfiguration> = Constants.expoConfig?.extra?.build ?? {}

const readValues = (): Partial<Record<BuildKey, string>> => {
  const edition = getAddressOverride('platform')
  return edition
    ? { ...configuration.values, PLATFORM: edition, ...configuration.editions?.[edition] }
    : (configuration.values ?? {})
}
const values = readValues()

export const getBuildValue = (key: BuildKey): string | undefined => values[key]

export const getPlatform = () => getBuildValue('PLATFORM')
/** `checkEnvironment` stops the start if the build names an unknown environment. */
export const getEnvironment = () => getBuildValue('ENVIRONMENT') as Environment
export const getClientId = () => getBuildValue('CLIENT_ID')
export const getAppName = () => getBuildValue('APP_NAME')
export const getMailContact = () => getBuildValue('MAILING')
export const getCountry = () => getBuildValue('COUNTRY_BUILD')
export const getLanguages = () => getBuildValue('LANGUAGES')
export const getLoginViewPager = () => getBuildValue('LOGIN_VIEWPAGER')
export const getBlogTopicsPath = () => getBuildValue('BLOG_TOPICS_PATH')
export const getWordpressUrl = () => getBuildValue('WORDPRESS_URL_QEL_API')
export const getQelActivitiesGradientUrl = () => getBuildValue('QEL_ACTIVITIES_GRADIENT_URL')
export const getOneskyId = () => getBuildValue('ONESKY_ID')
export const getMixpanelToken = () => getBuildValue('MIXPANEL_TOKEN')
export const getAdjustConfig = () => getBuildValue('ADJUST_CONFIG')
/** Crash reports are off if this is absent, empty, "false" or "0". */
export const getIsSentryEnabled = () => getBuildValue('ENABLE_SENTRY')
export const getSentryApiKey = () => getBuildValue('SENTRY_DSN_KEY')
export const getStripePublishableKey = () => getBuildValue('STRIPE_KEY')
export const getAndroidPayMode = () => getBuildValue('ANDROID_PAY_MODE')
export const getAppStoreId = () => getBuildValue('IOS_ID')
export const getAndroidStoreId = () => getBuildValue('ANDROID_ID')
export const getIosStoreUrl = () => getBuildValue('IOS_APP_STORE_URL')
export const getAndroidStoreUrl = () => getBuildValue('ANDROID_PLAY_STORE_URL')
/** The application's page in the store of this system. */
export const getStoreUrl = () => getValueFromDeviceType(getAndroidStoreUrl(), getIosStoreUrl())
export const getGoogleClientId = () => getBuildValue('GOOGLE_CLIENT_ID')
export const getGoogleClientIdIos = () => getBuildValue('GOOGLE_CLIENT_ID_IOS')

export const getAlgoliaCredentials = () => ({
  appId: getBuildValue('ALGOLIA_APP_ID'),
  apiKey: getBuildValue('ALGOLIA_API_KEY'),
})

export const getStreamAppConfig = () => ({
  apiKey: getBuildValue('STREAMAPP_APIKEY'),
  appId: getBuildValue('STREAMAPP_APPID'),
  region: getBuildValue('STREAMAPP_REGION'),
})

/** `secretKey` is undefined in browser builds. */
export const getELicenceConfig = () => ({
  accessKey: getBuildValue('ACCESSKEY_ELICENCE'),
  secretKey: getSecret('SECRETKEY_ELICENCE'),
  serveur: getBuildValue('SERVEUR_ELICENCE'),
})

const getSecret = (key: string): string | undefined => {
  // Secrets are in the `ios` and `android` sections of the Expo config: see `app.config.ts`.
  const config = Constants.expoConfig as Record<string, { secrets?: Record<string, string> }> | null
  return config?.[Platform.OS]?.secrets?.[key]
}

const rewardCategories = ['all', 'gear', 'race', 'nutrition', 'lifestyle'] as const

export const getCategoriesFromIndex = (position: number) => rewardCategories[position]

const services = [
  'API_PATH',
  'RANKING_API_PATH',
  'APPS_API_PATH',
  'STATS_API_PATH',
  'USERS_API_PATH',
  'INSTANT_WIN_PATH',
  'GROUPS_PATH',
  'FEED_PATH',
  'INTERACTION_PATH',
  'PAYMENTS_API_PATH',
  'CONTENT_API_PATH',
  'FEDERATION_PROXY_PATH',
] as const

/** The base URLs of our own services: `env.API_PATH[getEnvironment()]`. */
export const env = Object.fromEntries(
  services.map(key => [
    key,
    {
      stage: configuration.services?.stage[key],
      production: configuration.services?.production[key],
    },
  ]),
) as Record<(typeof services)[number], Record<Environment, string>>
