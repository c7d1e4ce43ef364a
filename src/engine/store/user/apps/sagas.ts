import type { AppsApi } from '@/engine/api'

import { bodyOf, groupOf, watchOperation } from '../../shared/operationWatchers'
import { operations, userAppsActions as actions } from './actions'

export const userAppsSagas = groupOf(
  watchOperation(operations.loadUserApps, async (api: AppsApi, { userId }) => {
    const { data } = await bodyOf(api.getUserApps({ userId }))
    return actions.loadUserAppsSuccess(data)
  }),
  watchOperation(operations.pullUserApps, async (api: AppsApi, { userId, appName, startAt }) => {
    await bodyOf(api.pullAppsByUserId({ userId, appName, startAt }))
    return actions.pullUserAppsSuccess()
  }),
  watchOperation(operations.deleteUserApp, async (api: AppsApi, { userId, appName }) => {
    await bodyOf(api.deleteUserApp({ userId, appName }))
    return actions.deleteUserAppSuccess(appName)
  }),
)
