import { activitiesApi } from '@/engine/api'
import { i18n } from '@/i18n'
import { getOwnChallenge, loadChallengeAndParticipation } from '../challenge/openChallenge'
import type { AppThunk } from '../getQelStore'
import { showSnackBar } from '../snackbar/snackbar'
import { followMember } from '../users/membership'
import type { ActivitiesAction } from './reducer'
import { deleteActivityLoading } from './selectors'

/** The time that the servers need to remove an activity from challenges and totals. */
const SETTLING_TIME = 5000

interface Deletion {
  activityId: string
  /** Called once the activity is gone. */
  onClose?: () => void
  /** The challenge whose page shows the activity. */
  challengeId?: string
  /** Called once the server has subtracted the activity from the totals. */
  refreshHome: () => unknown
}

export const deleteActivity =
  ({ activityId, onClose, challengeId, refreshHome }: Deletion): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (deleteActivityLoading(getState())) return
    const { ids, isSignedIn } = followMember(getState)
    dispatch({ type: 'DELETE_ACTIVITY_REQUEST' } satisfies ActivitiesAction)
    try {
      const sent = await activitiesApi.deleteActivity({ userId: ids.id, activityId })
      await sent.request.catch(error => {
        // With 404, an earlier attempt deleted the activity, but its response was lost.
        if (sent.getStatus() !== 404) throw error
      })
    } catch {
      dispatch({ type: 'DELETE_ACTIVITY_ERROR' } satisfies ActivitiesAction)
      const title = i18n.t('activity.modal.delete.snackbar.error')
      if (isSignedIn()) dispatch(showSnackBar({ title, type: 'error' }))
      return
    }

    setTimeout(() => {
      dispatch({ type: 'DELETE_ACTIVITY_SUCCESS' } satisfies ActivitiesAction)
      if (!isSignedIn()) return
      onClose?.()
      // The store holds one challenge, and the member may have opened another meanwhile.
      if (challengeId && getOwnChallenge(getState(), challengeId)) {
        dispatch(loadChallengeAndParticipation(challengeId))
      }
      refreshHome()
      const title = i18n.t('activity.modal.delete.snackbar.success')
      dispatch(showSnackBar({ title, withTabBar: !challengeId }))
    }, SETTLING_TIME)
  }
