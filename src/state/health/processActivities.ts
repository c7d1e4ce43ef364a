import type { StepDay } from '@/device/stepStoreTypes'
import type { PushedActivity } from '@/engine/utils/records'
import type { ActivitiesAction } from '../activities/reducer'
import { resetProcessActivities } from '../activities/resetProcessActivities'
import {
  getFeed,
  getFeedLastActivity,
  getFeedLastWalkingActivity,
  getFeedMeta,
} from '../feed/selectors'
import type { AppThunk, RootState } from '../getQelStore'
import { createInjector } from '../shared/createInjector'
import { followMember } from '../users/membership'
import { getDailyTotals, readFeedTotals } from './feedTotals'
import { getPhoneOwner, type StepsByDay } from './ranges'

type HealthSample = {
  type: string
  /** In local time. */
  startDate: string
  value?: number
  /** Hours east of UTC, under either name. */
  timeZone?: number
  timezone?: number
}

const HOUR = 60 * 60 * 1000
const DAY = 24 * HOUR

/** Adds the iOS records that the feed lacks to the store's `processing` list. */
export const processHealthActivities =
  (samples: HealthSample[]): AppThunk =>
  (dispatch, getState) => {
    const { lastMoment, lastWalk } = readFeed(getState())
    for (const sample of samples) {
      const start = readMoment(sample.startDate) - (sample.timeZone ?? sample.timezone ?? 0) * HOUR
      const isNew =
        sample.type === 'Walking' && lastWalk && dayOf(start) === lastWalk.day
          ? (sample.value ?? 0) > lastWalk.steps
          : lastMoment === undefined || start > lastMoment
      if (isNew) dispatch(mark(sample))
    }
  }

/**
 * Adds the Android days that the feed lacks, or has with fewer steps, to the store's `processing`
 * list.
 */
export const processGoogleFitActivities =
  (days: StepDay[]): AppThunk =>
  (dispatch, getState) => {
    const totals = getDailyTotals(getEntries(getState()))
    for (const each of days) {
      const isNew = each.value > (totals[each.date] ?? 0)
      if (isNew) dispatch(mark(Object.assign(each, { type: 'Walking' })))
    }
  }

/**
 * Adds the Android days to the `processing` list that an earlier run has sent, but that the loaded feed
 * still lacks, such as after a failed refresh. The server's feed may lack them too, since the member
 * can delete them there. Then a refresh would bring nothing, so they are left out.
 */
export const offerSentDays =
  (days: StepDay[] = []): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { isSignedIn } = followMember(getState)
    const ownDays = (await getPhoneOwner())?.ownDays
    const findMissing = (totals: StepsByDay) =>
      days
        .map(({ date }) => ({ date, value: totals[date] ?? 0 }))
        .filter(day => isMissing(getState(), day))

    const sent = Object.fromEntries(days.map(({ date }) => [date, ownDays?.[date]?.steps ?? 0]))
    const [first] = findMissing(sent)
    if (!first || !isSignedIn()) return
    const totals = await dispatch(readFeedTotals({ since: first.date })).catch(() => sent)
    if (isSignedIn()) dispatch(processGoogleFitActivities(findMissing(totals)))
  }

/** Whether neither the loaded feed nor the `processing` list has the total. */
const isMissing = (state: RootState, { date, value }: StepDay) => {
  const entries = getEntries(state)
  const shown = getDailyTotals(entries)[date]
  const oldest = String(entries.at(-1)?.date)
  const isOnLaterPage = shown === undefined && getFeedMeta(state).hasNext && oldest >= date
  const isOffered = state.activitiesQelApp.processing.some(activity => activity.date === date)
  return value > (shown ?? 0) && !isOnLaterPage && !isOffered
}

const getEntries = (state: RootState) => getFeed(state).flatMap(({ data }) => data)

export const injectHealth = createInjector({
  actions: { processHealthActivities, resetProcessActivities },
})

export const injectGoogleFit = createInjector({ actions: { processGoogleFitActivities } })

const mark = (activity: object): ActivitiesAction => ({
  type: 'PROCESS_ACTIVITIES',
  activity: activity as PushedActivity,
})

const readFeed = (state: RootState) => {
  const last = getFeedLastActivity(state)
  const walk = getFeedLastWalkingActivity(state)
  return {
    lastMoment: last.date ? readMoment(last.date) : undefined,
    lastWalk: walk.date
      ? { day: dayOf(readMoment(walk.date)), steps: walk.payload?.steps ?? 0 }
      : undefined,
  }
}

/**
 * Reads the first six numbers of a date as UTC, and ignores its time zone. The server's dates are
 * in UTC and samples are shifted by their offset, so the two can be compared.
 */
const readMoment = (text: string) => {
  const [year = NaN, month = 1, day = 1, hour = 0, minute = 0, second = 0] =
    String(text).match(/\d+/g)?.map(Number) ?? []
  return Date.UTC(year, month - 1, day, hour, minute, second)
}

const dayOf = (moment: number) => Math.floor(moment / DAY)
