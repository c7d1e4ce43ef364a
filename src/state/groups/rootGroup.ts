import type { Group } from '@/engine/utils/records'
import { createLatestGuard } from '@/utils/latestGuard'
import type { AppThunk } from '../getQelStore'
import { followMember } from '../users/membership'
import type { GroupsAction } from './reducer'
import { fetchGroup } from './service'

/** Loads the company above the member's group. A group without a parent is itself the company. */
export const getUserRootGroup =
  (group: Group): AppThunk<Promise<GroupsAction | undefined>> =>
  async (dispatch, getState) => {
    const { isSignedIn } = followMember(getState)
    const isLatest = loads.begin()
    dispatch({ type: 'GET_USER_ROOT_GROUP_REQUEST' })
    const answer = group.parent
      ? await fetchGroup({ groupId: group.parent, withSubGroup: true })
      : { results: [group] }
    if (!isSignedIn() || !isLatest()) return
    if (answer) {
      const [root] = answer.results ?? []
      const success: GroupsAction = { type: 'GET_USER_ROOT_GROUP_SUCCESS', group: root }
      dispatch(success)
      if (!group.parent) return success
    } else {
      const error = new Error(`Group ${group.parent} could not be loaded`)
      dispatch({ type: 'GET_USER_ROOT_GROUP_ERROR', error })
    }
  }

/**
 * Drops the responses of earlier loads, which after a change of group belong to the old company.
 */
const loads = createLatestGuard()
