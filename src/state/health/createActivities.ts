import { dayjs } from '@/config/dates'
import type { StepDay } from '@/device/stepStoreTypes'
import { activitiesApi } from '@/engine/api'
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

/** Sends a record of the iOS health store. Returns whether the server accepted it. */
export const createHealthActivity = (
  sample: PushedActivity,
  app: string,
  options?: Cancellable,
) => {
  const { getOs, getPlatform, getQelVersion } = getApiVersion
  const apiVersion = { 'qel-version': getQelVersion(), platform: getPlatform(), os: getOs() }
  return push('CREATE_ACTIVITY', app, () => ({ ...sample, apiVersion }), options)
}

/** Sends one day of Android's health store. Returns whether the server accepted it. */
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
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { ids, isSignedIn } = followMember(getState)
    const { id: userId, clientId } = ids
    dispatch({ type: `${base}_REQUEST` })
    const isAccepted = await answerUnlessCancelled(signal, () =>
      activitiesApi.createPushProviderActivity({
        app,
        activity: toActivity(userId),
        userId,
        clientId,
      }),
    ).then(
      () => true,
      () => false,
    )
    if (isSignedIn()) dispatch({ type: isAccepted ? `${base}_SUCCESS` : `${base}_ERROR` })
    return isAccepted
  }
