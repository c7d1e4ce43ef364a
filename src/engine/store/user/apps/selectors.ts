import { fieldSelectors } from '../../shared/selectors'
import type { UserAppsState } from './reducer'

interface State {
  user: { apps: UserAppsState }
}

export const userAppsSelectors = {
  ...fieldSelectors((state: State) => state.user.apps.loadUserApps, {
    loadUserAppsDataSelector: 'data',
    loadUserAppsIsLoadingSelector: 'isLoading',
    loadUserAppsErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.user.apps.pullUserApps, {
    pullUserAppsSuccessSelector: 'success',
    pullUserAppsIsLoadingSelector: 'isLoading',
    pullUserAppsErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.user.apps.deleteUserApp, {
    deletedUserAppNameSelector: 'deletedAppName',
    deleteUserAppIsLoadingSelector: 'isLoading',
    deleteUserAppErrorSelector: 'error',
  }),
}
