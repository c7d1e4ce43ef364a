import type { PullTransaction, TrackerApp, UserApp } from '@/engine/utils/records'

import { BaseApi, type FullResponse } from './request'
import { fillPath } from './route'

interface Pairing {
  appName: string
  successUrl: string
  errorUrl: string
}

/** The trackers that members connect. */
export class AppsApi extends BaseApi {
  getApps = this.endpoint<{ data: TrackerApp[] }>()('GET /apps', {
    list: 'data',
    withoutAuth: true,
  })
  getUserApps = this.endpoint<{ data: UserApp[] }>()('GET /users/{userId}/apps', {
    list: 'data',
    withoutAuth: true,
  })
  pullAppsByUserId = this.endpoint<FullResponse<{ meta: { pullTransactionId: string } }>>()(
    'GET /apps/{userId}{?startAt,appName}',
    { fullResponse: true },
  )
  checkTransaction = this.endpoint<PullTransaction>()('GET /apps/pull/{transactionId}/result', {
    withoutAuth: true,
  })
  /**
   * Returns the URL where the tracker's sign-in starts. It contains the member's token: never log,
   * track or report it.
   */
  getAppPairingLink = async ({ appName, successUrl, errorUrl }: Pairing) => {
    const token = await this.options.authorization?.()
    const authorization = token ? `authorization=${encodeURIComponent(token)}` : ''
    const callbacks = `&callbackError=${encodeURIComponent(errorUrl)}&callbackSuccess=${encodeURIComponent(successUrl)}`
    return `${this.baseUrl}${fillPath('/apps/{appName}/auth', { appName })}?${authorization}${callbacks}`
  }
  deleteUserApp = this.endpoint<UserApp>()('DELETE /users/{userId}/apps/{appName}')
  createUserApp = this.endpoint<UserApp>()('POST /users/{userId}/apps/{appName}')
  /** `update` maps dotted paths to values: {"pull.lastAt": date} */
  updateUserApp = this.endpoint<unknown, { update: Record<string, unknown> }>()(
    'PUT /users/{userId}/apps/{appName}',
    { body: ['update'] },
  )
}
