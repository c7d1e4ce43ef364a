import type { ActivitiesState } from './reducer'

interface State {
  activities: ActivitiesState
}

export const activitiesSelectors = {
  loadGradientsActivitiesDataSelector: ({ activities }: State) =>
    activities.loadGradientsActivities.data,
}
