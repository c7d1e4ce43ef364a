import { fieldSelectors } from '../../shared/selectors'
import type { UserActivitiesState } from './reducer'

interface State {
  user: { activities: UserActivitiesState }
}

export const userActivitiesSelectors = {
  ...fieldSelectors((state: State) => state.user.activities.loadUserActivities, {
    loadUserActivitiesDataSelector: 'data',
    loadUserActivitiesMetaDataSelector: 'metadata',
    loadUserActivitiesIsLoadingSelector: 'isLoading',
    loadUserActivitiesErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.user.activities.replayUserActivity, {
    replayedUserActivityIdSelector: 'replayedActivityId',
    replayUserActivityIsLoadingSelector: 'isLoading',
    replayUserActivityErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.user.activities.createUserActivity, {
    createdUserActivitySelector: 'createdActivity',
    createUserActivityIsLoadingSelector: 'isLoading',
    createUserActivityErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.user.activities.editUserActivity, {
    editedUserActivityIdSelector: 'editedActivityId',
    editUserActivityIsLoadingSelector: 'isLoading',
    editUserActivityErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.user.activities.deleteUserActivity, {
    deletedUserActivityIdSelector: 'deletedActivityId',
    deleteUserActivityIsLoadingSelector: 'isLoading',
    deleteUserActivityErrorSelector: 'error',
  }),
}
