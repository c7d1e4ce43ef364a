import { getStoreClientId } from '../appStore/selectors'
import type { RootState } from '../getQelStore'
import { createInjector } from '../shared/createInjector'
import { setClient } from './actions'
import * as selectors from './selectors'

export const injectClient = createInjector({
  state: (state: RootState) => ({
    activitiesType: selectors.getActivitiesType(state),
    adjustToken: selectors.getAppToken(state),
    clientDisplay: selectors.getClientDisplay(state),
    clientFeatures: selectors.getClientFeatures(state),
    deviceId: selectors.getDeviceId(state),
    deviceType: selectors.getDeviceType(state),
    isClientInit: selectors.getIsClientInit(state),
    supportedApps: selectors.getSupportedApps(state),
    languageDefault: selectors.getSupportedLanguagesDefault(state),
    clientId: getStoreClientId(state),
    vandrelActivitiesType: selectors.getVandrelActivitiesType(state),
    availableSupportedMeasurementSystems: selectors.getAvailableSupportedMeasurementSystems(state),
    contexts: selectors.getContexts(state),
    moreFeatures: selectors.getMoreFeatures(state),
    raceChallengeFeatures: selectors.getRaceChallengeFeatures(state),
    leaderboardFeatures: selectors.getLeaderboardFeatures(state),
    contextFeatures: selectors.getContextFeatures(state),
    rewardConfig: selectors.getRewardConfig(state),
  }),
  actions: { setClient },
})
