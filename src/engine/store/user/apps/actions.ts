import type { UserApp } from '@/engine/utils/records'

import { request, signal } from '../../shared/actions'
import { creatorsOf, operation, under } from '../../shared/operations'

const resetType = 'QEL_USER_APP_RESET'

export const operations = {
  loadUserApps: operation(
    'QEL_LOAD_USER_APPS',
    under('userId')<string>,
    under('loadUserApps')<UserApp[]>,
    { resetType },
  ),
  pullUserApps: operation(
    'QEL_PULL_USER_APPS',
    request<{ userId: string; appName?: string; startAt?: string }>,
    signal,
    { resetType },
  ),
  deleteUserApp: operation(
    'QEL_DELETE_USER_APP',
    request<{ userId: string; appName: string }>,
    under('deletedAppName')<string>,
    { resetType },
  ),
}

export const userAppsActions = { ...creatorsOf(operations), userAppsReset: signal(resetType) }
