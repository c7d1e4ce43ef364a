import type { AppThunk } from '../getQelStore'
import type { ActivitiesAction } from './reducer'

/** The feed is about to be loaded: what was new to it no longer is. */
export const resetProcessActivities = (): AppThunk => dispatch => {
  dispatch({ type: 'RESET_PROCESS_ACTIVITIES' } satisfies ActivitiesAction)
}
