import { feedApi } from '@/engine/api'
import { UserAppsConstants } from '@/engine/utils/connectedApps'
import type { FeedItem } from '@/engine/utils/records'
import { API_VERSION } from '../feed/actions'
import type { AppThunk } from '../getQelStore'
import { answerUnlessCancelled, type Cancellable } from '../shared/cancellable'
import { followMember } from '../users/membership'
import type { StepsByDay } from './ranges'

/** Returns the totals that Android's step tracker has sent, from entries of the feed. */
export const getDailyTotals = (entries: FeedItem[]): StepsByDay =>
  // Walks that the member has entered by hand belong to the same tracker.
  Object.fromEntries(
    entries.flatMap(({ date, payload, type }) =>
      type === 'activity' && payload?.isDaily && payload.app?.name === UserAppsConstants.VANDREL
        ? [[dayOf(date), payload.steps ?? 0]]
        : [],
    ),
  )

/**
 * Reads these totals from the server: from the first page of the member's feed, or from as many as it
 * takes to get back to the day `since`.
 */
export const readFeedTotals =
  ({ since, signal }: Cancellable & { since?: string } = {}): AppThunk<Promise<StepsByDay>> =>
  async (_dispatch, getState) => {
    const { id: userId, clientId } = followMember(getState).ids
    const readFrom = async (next?: string): Promise<StepsByDay> => {
      const { data: page } = await answerUnlessCancelled(signal, () =>
        feedApi.getFeedByUserId({ userId, clientId, next, apiVersion: API_VERSION }),
      )
      const totals = getDailyTotals(page.data)
      const hasMore = since && page.meta?.hasNext && dayOf(page.data.at(-1)?.date) >= since
      return hasMore ? { ...(await readFrom(page.meta.next)), ...totals } : totals
    }
    return readFrom()
  }

const dayOf = (date?: string) => String(date ?? '').slice(0, 10)
