import type { User } from '@/engine/utils/records'
import {
  engagement,
  identifySentryUser,
  mayTrackerStart,
  mixpanelParams,
  MixpanelService,
} from '@/tracking'
import { getCookiesFromStorage } from '@/utils/privacyConsent'
import { getAllowedTrackers } from '../clientApp/selectors'
import type { AppThunk } from '../getQelStore'
import type { SessionAction } from './reducer'
import { getConnectedUser, getUserParentGroup, getUserSubTeam } from './selectors'

/**
 * Identifies the member in crash reports, and in the engagement and analytics services if they are
 * allowed.
 */
export const configureUserServices =
  ({ user }: { user: User }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const allowedTrackers = getAllowedTrackers(getState())
      const consent = await getCookiesFromStorage()
      // The member may have signed out meanwhile.
      if (getConnectedUser(getState())._id !== user._id) return
      identifySentryUser(user)
      if (mayTrackerStart({ tracker: 'braze', consent, allowedTrackers })) {
        engagement.changeUser(user._id)
      }
      if (mayTrackerStart({ tracker: 'mixpanel', consent, allowedTrackers })) {
        dispatch(initUserMixpanel())
      }
    } catch (error) {
      console.error('Error on configureUserServices', error)
    }
  }

/** Links all further analytics events to the member. */
export const initUserMixpanel = (): AppThunk => (dispatch, getState) => {
  const state = getState()
  const company = getUserParentGroup(state)
  const team = getUserSubTeam(state)
  if (company) {
    MixpanelService.registerSuperProperties({
      [mixpanelParams.GROUP_ID]: company._id,
      [mixpanelParams.GROUP_NAME]: company.name,
      [mixpanelParams.SUBGROUP_ID]: team?._id,
      [mixpanelParams.SUBGROUP_NAME]: team?.name,
    })
  }
  MixpanelService.registerSuperProperties({ [mixpanelParams.ANONYMOUS]: 'false' })
  MixpanelService.identifyUser({ userId: getConnectedUser(state)._id as string })
  dispatch({ type: 'MIXPANEL_DISTINCT_ID_RESET' } satisfies SessionAction)
}

export const setMixpanelAnonymous = () => {
  MixpanelService.registerSuperProperties({ [mixpanelParams.ANONYMOUS]: 'true' })
}

/** Stores the analytics id of a visitor without an account. */
export const setDistinctIdMixpanel = (): AppThunk<Promise<void>> => async dispatch => {
  try {
    const distinctId = await MixpanelService.getDistinctId()
    dispatch({ type: 'MIXPANEL_DISTINCT_ID', distinctId } satisfies SessionAction)
  } catch (error) {
    console.error('Error on setDistincId', error)
  }
}
