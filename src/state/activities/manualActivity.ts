import { dayjs } from '@/config/dates'
import { activitiesApi } from '@/engine/api'
import type { RequestHandle } from '@/engine/api/request'
import { bodyOf } from '@/engine/store/shared/operationWatchers'
import { UserAppsConstants } from '@/engine/utils/connectedApps'
import type { PushedActivity, ValueRange } from '@/engine/utils/records'
import { convertUnit } from '@/engine/utils/units'
import { createLatestGuard } from '@/utils/latestGuard'
import { convertUnitFromMeasurementSystem, getConfigFromActivityType } from '@/utils/pickers'
import { getClientFeatures } from '../clientApp/selectors'
import { CREATE_ACTIVITY_FORM, getFormData, loading } from '../forms/forms'
import type { FormsAction } from '../forms/reducer'
import type { AppThunk, RootState } from '../getQelStore'
import { followMember } from '../users/membership'
import { getUserMeasurementSystem } from '../users/selectors'
import type { ActivitiesAction } from './reducer'

/** The time that the servers need to add a new activity to the feed and the totals. */
const SETTLING_TIME = 2000

const checks = createLatestGuard()

/**
 * Opens the form for a manual activity, and asks the server whether the member may add one today.
 */
export const canCreateActivity = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { ids, isSignedIn } = followMember(getState)
  const isLatest = checks.begin()
  const end = (outcome: ActivitiesAction | FormsAction) => {
    if (isLatest()) dispatch(isSignedIn() ? outcome : { type: 'CAN_CREATE_ACTIVITY_DROPPED' })
  }

  dispatch({
    type: 'CAN_CREATE_ACTIVITY_REQUEST',
    formId: CREATE_ACTIVITY_FORM,
  } satisfies ActivitiesAction)
  try {
    const canCreate = await bodyOf(activitiesApi.canCreateActivity({ userId: ids.id }))
    end({ type: 'CAN_CREATE_ACTIVITY_SUCCESS', canCreate })
  } catch (error) {
    end({ type: 'CAN_CREATE_ACTIVITY_ERROR', error })
  }
}

/**
 * Sends the activity from the form. The request is never repeated, since the server would take a
 * repeat for a second activity. `refreshHome` is called once the server has counted the activity.
 */
export const createManualActivity =
  (refreshHome: () => unknown): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (loading(getState())) return
    const { ids, isSignedIn } = followMember(getState)
    const end = (outcome: FormsAction) =>
      dispatch(isSignedIn() ? outcome : { type: 'CREATE_MANUAL_ACTIVITY_DROPPED' })
    const refreshSoon = () => setTimeout(() => isSignedIn() && refreshHome(), SETTLING_TIME)

    let sent: RequestHandle | undefined
    try {
      const activity = { ...readForm(getState()), uid: ids.id } as PushedActivity
      dispatch({ type: 'CREATE_MANUAL_ACTIVITY_REQUEST' } satisfies FormsAction)
      sent = await activitiesApi.createPushProviderActivity({
        app: UserAppsConstants.VANDREL,
        activity,
        userId: ids.id,
        clientId: ids.clientId,
      })
      await sent.request
      end({ type: 'CREATE_MANUAL_ACTIVITY_SUCCESS' })
      refreshSoon()
    } catch (err) {
      end({ type: 'CREATE_MANUAL_ACTIVITY_ERROR', err })
      // Without a response, the activity may still have reached the server.
      if (sent && sent.getStatus() === undefined) refreshSoon()
    }
  }

const readForm = (state: RootState) => {
  const { type, date, distance, climb, duration } = getFormData(CREATE_ACTIVITY_FORM)(state) ?? {}
  const sport = getConfigFromActivityType(String(type), getClientFeatures(state).manualActivity)
  const system = getUserMeasurementSystem(state)
  /** Converts a value from the unit that the picker showed. */
  const toMetres = (value?: string | number, range?: ValueRange, isClimb = false) =>
    value
      ? convertUnit(
          value,
          convertUnitFromMeasurementSystem(range?.unit ?? '', system, isClimb),
          'm',
        )
      : undefined

  const now = dayjs()
  const day = String(date).split('-').reverse().join('-')
  return {
    date: dayjs(`${day}T${now.format('HH:mm:ss')}`).valueOf(),
    distance: toMetres(distance, sport?.distanceRange),
    duration: duration ? Number(duration) * 60 : null,
    climb: toMetres(climb, sport?.climbRange, true),
    type,
    isUserCreated: true,
    provider: UserAppsConstants.VANDREL,
    timezone: now.utcOffset(),
  }
}
