import { UserAppsConstants } from '@/engine/utils/connectedApps'
import type { RootState } from '../getQelStore'
import { createInjector } from '../shared/createInjector'
import { getConnectedUser } from '../users/selectors'
import { getUserApps, updateIsAndroidGPSGranted, updateUserApp } from './actions'
import * as selectors from './selectors'

export const injectUserApps = createInjector({
  state: (state: RootState) => ({
    isUserAppsInit: selectors.isInit(state),
    userApps: selectors.getUserApps(state),
    hasNoApps: selectors.hasNoApps(state),
    userId: getConnectedUser(state)._id,
    isAndroidGPSConnected: selectors.isAndroidGPSGranted(state),
    hasAndroidStepTracker: selectors.userHasApp({ appName: UserAppsConstants.VANDREL })(state),
    hasHealthStepTracker: selectors.userHasApp({ appName: UserAppsConstants.APPLE })(state),
    hasNoStepTracker: selectors.hasNoStepTracker(state),
  }),
  actions: { getUserApps, updateUserApp, setAndroidGPSGranted: updateIsAndroidGPSGranted },
})
