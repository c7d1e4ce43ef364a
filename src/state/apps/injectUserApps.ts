import type { RootState } from '../getQelStore'
import { createInjector } from '../shared/createInjector'
import { getConnectedUser } from '../users/selectors'
import { getUserApps } from './actions'
import * as selectors from './selectors'

export const injectUserApps = createInjector({
  state: (state: RootState) => ({
    isUserAppsInit: selectors.isInit(state),
    userApps: selectors.getUserApps(state),
    userId: getConnectedUser(state)._id,
  }),
  actions: { getUserApps },
})
