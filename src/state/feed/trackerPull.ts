import { appsApi } from '@/engine/api'
import { checkAppsStatus } from '@/engine/utils/connectedApps'
import type { ActivityRecord } from '@/engine/utils/records'
import type { AppThunk } from '../getQelStore'
import { followMember } from '../users/membership'

const MOST_CHECKS = 5
const CHECK_INTERVAL = 1000

// All pulls share these two, so that overlapping pulls do not send more checks than a single one.
let pullCheckCount = 0
const pulledActivities: ActivityRecord[][] = []

/**
 * Makes the server fetch new activities from the member's trackers, and waits a few seconds for the
 * result.
 */
export const pullConnectedApps =
  (): AppThunk<Promise<ActivityRecord[][] | undefined>> => async (_, getState) => {
    const { ids, isSignedIn } = followMember(getState)
    const { request } = await appsApi.pullAppsByUserId({ userId: ids.id })
    const { data } = await request
    return waitForPullTransaction(data.meta.pullTransactionId, isSignedIn)
  }

const waitForPullTransaction = async (transactionId: string, isSignedIn: () => boolean) => {
  while (isSignedIn()) {
    pullCheckCount += 1
    const { request } = await appsApi.checkTransaction({ transactionId })
    const transaction = await request
    if (!transaction?.apps) return undefined
    const { status: pending, activities } = checkAppsStatus(transaction)
    pulledActivities.push(activities)
    if (pending.length === 0 || pullCheckCount >= MOST_CHECKS) break
    await new Promise(resolve => setTimeout(resolve, CHECK_INTERVAL))
  }
  pullCheckCount = 0
  return pulledActivities
}
