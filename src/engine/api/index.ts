import { env, getAlgoliaCredentials, getEnvironment, getWordpressUrl } from '@/config/build'
import { getTimezone } from '@/device/timezone'
import { getApiVersion } from '@/utils/apiVersion'
import { getToken } from '@/utils/credentials'

import { ActivitiesApi } from './activities'
import { AppsApi } from './apps'
import { BlogApi } from './blog'
import { ChallengesApi } from './challenges'
import { ClientsApi } from './clients'
import { CollectionsApi } from './collections'
import { FederationsApi } from './federations'
import { FeedApi } from './feed'
import { GroupsApi } from './groups'
import { InstantWinApi } from './instantWin'
import { InteractionsApi } from './interactions'
import { PaymentsApi } from './payments'
import { RankingsApi } from './rankings'
import type { ServiceOptions } from './request'
import { RewardsApi } from './rewards'
import { Search } from './search'
import { StatsApi } from './stats'
import { UsersApi } from './users'
import { UsersCoreApi } from './usersCore'

export { ActivitiesApi } from './activities'
export { AuthApi } from './auth'
export { BlogApi } from './blog'
export { ClientsApi } from './clients'
export { ClientsConfigApi } from './clientsConfig'
export { StatsApi } from './stats'
export { UsersApi } from './users'
export { UsersCoreApi } from './usersCore'
export { ChallengesApi } from './challenges'
export { InstantWinApi } from './instantWin'
export { PasswordApi } from './password'
export { orNotRanked } from './orNotRanked'
export { RankingsApi } from './rankings'
export { FeedApi } from './feed'
export { GroupsApi } from './groups'
export { AppsApi } from './apps'
export { ImagesApi } from './images'
export { BonusApi } from './bonus'
export { InteractionsApi } from './interactions'
export { PaymentsApi } from './payments'
export { RewardsApi } from './rewards'
export { CacheApi } from './cache'
export { Search } from './search'
export { CollectionsApi } from './collections'
export { FederationsApi } from './federations'
export { ExportsApi } from './exports'
export { SegmentsApi } from './segments'

export {
  dropMembershipSaves,
  queueMembershipSave,
  readMembership,
  sendChange,
  waitForMembershipSaves,
  withSentChanges,
} from './membershipSaves'
export { lasting, RequestError } from './request'
export type { FullResponse, RequestHandle, ServiceOptions } from './request'
export type { SearchQuery } from './search'

/**
 * Creates a service on first use, as one instance for all callers. Its options contain functions
 * instead of values, so signing in or out takes effect with the next request.
 */
const onFirstUse = <Service extends object>(make: () => Service): Service => {
  let service: Service | undefined
  return new Proxy({} as Service, {
    get: (_, name) => Reflect.get((service ??= make()), name),
  })
}

const address = (service: keyof typeof env) => env[service][getEnvironment()]

const withToken: ServiceOptions = { authorization: getToken }
const withVersion: ServiceOptions = { ...withToken, ...getApiVersion }

export const userCoreApi = onFirstUse(() => new UsersCoreApi(address('API_PATH'), withToken))
export const usersApi = onFirstUse(() => new UsersApi(address('USERS_API_PATH'), withVersion))
export const appsApi = onFirstUse(() => new AppsApi(address('APPS_API_PATH'), withVersion))
export const blogApi = onFirstUse(() => new BlogApi(getWordpressUrl() ?? '', withVersion))
export const collectionsApi = onFirstUse(
  () => new CollectionsApi(address('CONTENT_API_PATH'), withVersion),
)
export const clientsApi = onFirstUse(() => new ClientsApi(address('API_PATH'), withVersion))
export const feedApi = onFirstUse(() => new FeedApi(address('FEED_PATH'), withVersion))
export const rankingsApi = onFirstUse(
  () => new RankingsApi(address('RANKING_API_PATH'), withVersion),
)
export const rewardsApi = onFirstUse(() => {
  const { appId, apiKey } = getAlgoliaCredentials()
  const search = appId && apiKey ? new Search(appId, apiKey) : undefined
  return new RewardsApi(address('API_PATH'), withVersion, search)
})
export const statsApi = onFirstUse(() => new StatsApi(address('STATS_API_PATH'), withVersion))
export const groupsApi = onFirstUse(() => new GroupsApi(address('GROUPS_PATH'), withVersion))
export const challengeApi = onFirstUse(
  () => new ChallengesApi(address('API_PATH'), { ...withVersion, getTimezone }),
)
export const paymentsApi = onFirstUse(
  () => new PaymentsApi(address('PAYMENTS_API_PATH'), withToken),
)
export const instantWinApi = onFirstUse(
  () => new InstantWinApi(address('INSTANT_WIN_PATH'), withVersion),
)
export const activitiesApi = onFirstUse(
  () => new ActivitiesApi(address('APPS_API_PATH'), withVersion),
)
export const interactionsApi = onFirstUse(
  () => new InteractionsApi(address('INTERACTION_PATH'), withVersion),
)
export const federationsApi = onFirstUse(
  () => new FederationsApi(address('FEDERATION_PROXY_PATH'), withToken),
)
