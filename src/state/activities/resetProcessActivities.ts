import type { AppThunk } from '../getQelStore'
import type { ActivitiesAction } from './reducer'

/** Clears the list of activities that the feed lacks. Called just before the feed is loaded. */
export const resetProcessActivities = (): AppThunk => dispatch => {
  dispatch({ type: 'RESET_PROCESS_ACTIVITIES' } satisfies ActivitiesAction)
}
