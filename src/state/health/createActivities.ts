import { dayjs } from '@/config/dates'
import type { StepDay } from '@/device/stepStoreTypes'
import { activitiesApi, RequestError } from '@/engine/api'
import { UserAppsConstants } from '@/engine/utils/connectedApps'
import type { PushedActivity } from '@/engine/utils/records'
import { getApiVersion } from '@/utils/apiVersion'
import type { AppThunk } from '../getQelStore'
import { answerUnlessCancelled, type Cancellable } from '../shared/cancellable'
import { followMember } from '../users/membership'

/** The total steps of one day. It replaces the total that the server has for that day. */
export type DailyStepActivity = {
  /** Midnight UTC of the phone's calendar day, in milliseconds. */
  date: number
  steps: number
  type: 'Walking'
  isDaily: true
  isUserCreated: false
  /** Minutes east of UTC. */
  timezone: number
  uid: string
}

export const toDailyStepActivity = ({ date, value }: StepDay, uid: string): DailyStepActivity => ({
  date: dayjs.utc(date).valueOf(),
  steps: value,
  type: 'Walking',
  isDaily: true,
  isUserCreated: false,
  timezone: -new Date().getTimezoneOffset() || 0,
  uid,
})

/**
 * Returns whether the server accepted a request, or undefined if it did not respond. It may then still
 * carry out the request, even after a later one.
 */
export const isAccepted = (answer: Promise<unknown>): Promise<boolean | undefined> =>
  answer.then(
    () => true,
    error => (error instanceof RequestError && error.status === undefined ? undefined : false),
  )

/** Sends a record of the iOS health store. Returns what `isAccepted` does. */
export const createHealthActivity = (
  sample: PushedActivity,
  app: string,
  options?: Cancellable,
) => {
  const { getOs, getPlatform, getQelVersion } = getApiVersion
  const apiVersion = { 'qel-version': getQelVersion(), platform: getPlatform(), os: getOs() }
  return push('CREATE_ACTIVITY', app, () => ({ ...sample, apiVersion }), options)
}

/** Sends one day of Android's health store. Returns what `isAccepted` does. */
export const createGoogleFitActivity = (day: StepDay, options?: Cancellable) =>
  push(
    'CREATE_GOOGLEFIT_ACTIVITY',
    UserAppsConstants.VANDREL,
    userId => toDailyStepActivity(day, userId),
    options,
  )

const push =
  (
    base: string,
    app: string,
    toActivity: (userId: string) => PushedActivity,
    { signal }: Cancellable = {},
  ): AppThunk<Promise<boolean | undefined>> =>
  async (dispatch, getState) => {
    const { ids, isSignedIn } = followMember(getState)
    const { id: userId, clientId } = ids
    dispatch({ type: `${base}_REQUEST` })
    const answer = await isAccepted(
      answerUnlessCancelled(signal, () =>
        activitiesApi.createPushProviderActivity({
          app,
          activity: toActivity(userId),
          userId,
          clientId,
        }),
      ),
    )
    if (isSignedIn()) dispatch({ type: answer ? `${base}_SUCCESS` : `${base}_ERROR` })
    return answer
  }
