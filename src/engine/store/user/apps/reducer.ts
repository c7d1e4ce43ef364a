import { combineReducers } from 'redux'

import type { UserApp } from '@/engine/utils/records'

import { freshReducer } from '../../shared/operationReducers'
import { operations } from './actions'

export const userAppsReducer = combineReducers({
  loadUserApps: freshReducer(
    operations.loadUserApps,
    { data: null as UserApp[] | null },
    ({ loadUserApps }) => ({ data: loadUserApps }),
  ),
  pullUserApps: freshReducer(operations.pullUserApps, { success: null as boolean | null }, () => ({
    success: true,
  })),
  deleteUserApp: freshReducer(
    operations.deleteUserApp,
    { deletedAppName: null as string | null },
    deleted => deleted,
  ),
})

export type UserAppsState = ReturnType<typeof userAppsReducer>
