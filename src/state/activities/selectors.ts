import type { RootState } from '../getQelStore'

type State = Pick<RootState, 'activitiesQelApp'>

export const processedActivitiesCount = ({ activitiesQelApp }: State) =>
  activitiesQelApp.processing.length
export const deleteActivityLoading = ({ activitiesQelApp }: State) =>
  activitiesQelApp.deleteActivityLoading
export const getCreateState = ({ activitiesQelApp }: State) => activitiesQelApp.create
export const canCreateLoading = (state: State) => getCreateState(state).loading

/** One sport that the member may not add today blocks the form for all sports. */
export const canCreateManualActivity = (state: State) =>
  !Object.values(getCreateState(state)).some(
    entry => typeof entry === 'object' && entry?.canBeCreated === false,
  )
