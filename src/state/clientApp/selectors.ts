import type { RootState } from '../getQelStore'

export { getSupportedLanguagesDefault, getSupportedLanguagesList } from '@/i18n'

type State = Pick<RootState, 'clientApp'>

// Shared empty values, since a new object from each call would cause needless renders. Results of
// selectors must never be mutated.
const NONE = {}
const EMPTY_LIST: never[] = []

export const getClient = ({ clientApp }: State) => clientApp

export const getAdjustState = (state: State) => getClient(state).crm?.adjust
export const getDevice = (state: State) => getAdjustState(state)?.device
export const getDeviceId = (state: State) => getDevice(state)?.id
export const getDeviceType = (state: State) => getDevice(state)?.type
export const getAppToken = (state: State) => getAdjustState(state)?.appToken

export const getIsClientInit = (state: State) => getClient(state).isInit
export const getSupportedApps = (state: State) => getClient(state).supportedApps
export const getSupportedLanguages = (state: State) => getClient(state).supportedLanguages
export const getVandrelActivitiesType = (state: State) => getClient(state).vandrelActivitiesType
export const getActivitiesType = (state: State) => getClient(state).activitiesType
export const getClientDisplay = (state: State) => getClient(state).display
export const getDefaultMeasurementSystem = (state: State) =>
  getClient(state).supportedMeasurementSystems.defaultMeasurementSystem
export const getAvailableSupportedMeasurementSystems = (state: State) =>
  getClient(state).supportedMeasurementSystems.available

/** The client's own feature settings. `getFeatures` includes what the member's groups change. */
export const getClientFeatures = (state: State): ClientFeatures => getClient(state).features ?? NONE
export const getClientApp = (state: State): Block<'app'> => getClientFeatures(state).app ?? NONE
export const getMoreFeatures = (state: State) => getClientApp(state).moreFeatures ?? EMPTY_LIST
export const getContexts = (state: State): Contexts => getClientApp(state).contexts ?? NONE
export const getRaceChallengeFeatures = (state: State): Block<'raceChallenge'> =>
  getClientFeatures(state).raceChallenge ?? NONE
export const getLeaderboardFeatures = (state: State) => getClientFeatures(state).leaderboard
export const getLeaderboardRestrictions = (
  state: State,
): { isGroupRequired?: boolean } | undefined => {
  const leaderboard = getLeaderboardFeatures(state)
  return leaderboard ? leaderboard.restrictions : NONE
}
export const getContextFeatures = (state: State): Block<'context'> =>
  getClientFeatures(state).context ?? NONE
export const getHasGroupRestriction = (state: State) => getContextFeatures(state).groupRestriction
export const getRewardConfig = (state: State): Block<'rewardConfig'> =>
  getClientFeatures(state).rewardConfig ?? NONE
export const getClientNotificationsConfigSelector = (state: State): Block<'notificationsConfig'> =>
  getClientFeatures(state).notificationsConfig ?? NONE
/** Which trackers the consent form offers. Those without a flag are offered. */
export const getClientFeaturesCookiesPrivacy = (state: State): Flags =>
  getClientFeatures(state).cookiesPrivacy?.app ?? NONE
/** Which trackers the client allows before the member has chosen. Those without a flag are allowed. */
export const getAllowedTrackers = (state: State): Flags =>
  getClientFeatures(state).cookiesPrivacy?.allowedTrackers ?? NONE
export const getUserMetaForm = (state: State) => getClientFeatures(state).userMetaForm
export const getTeamChallengeConfig = (state: State): Block<'teamChallenges'> =>
  getClientFeatures(state).teamChallenges ?? NONE

/** Returns the entries below one entry of the More menu, as in `('more.myAccount', 'Settings')`. */
export const getMoreFeatureSelector =
  (sectionName: string, featureName: string) => (state: State) =>
    findNamed(findNamed(getMoreFeatures(state), sectionName)?.features, featureName)?.params
      ?.features

/**
 * Searches all fields, since sections are named by their title and entries by their type or link.
 */
const findNamed = <Entry extends object>(entries: Entry[] | undefined, name: string) =>
  entries?.find(entry => Object.values(entry).includes(name))

type ClientFeatures = State['clientApp']['features']
type Block<Key extends keyof ClientFeatures> = NonNullable<ClientFeatures[Key]>
type Contexts = NonNullable<Block<'app'>['contexts']>
type Flags = Partial<Record<string, boolean>>
