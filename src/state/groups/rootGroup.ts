import type { Group } from '@/engine/utils/records'
import { createLatestGuard } from '@/utils/latestGuard'
import type { AppThunk } from '../getQelStore'
import { followMember } from '../users/membership'
import type { GroupsAction } from './reducer'
import { fetchGroup } from './service'

/** Loads the company above the member's own group; a group with none above it is the company. */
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

/** After a change of group, the company of the old one may still be on its way. */
const loads = createLatestGuard()
