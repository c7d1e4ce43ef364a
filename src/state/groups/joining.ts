import { userCoreApi, usersApi } from '@/engine/api'
import type { User } from '@/engine/utils/records'
import type { AppThunk } from '../getQelStore'
import { getUserById } from '../users/account'
import { followMember } from '../users/membership'
import { getConnectedUser, getIsUserUnsettled } from '../users/selectors'
import { followSession, getUser } from '../users/session'
import * as types from './actionTypes'
import type { GroupsAction } from './reducer'

type Member = Partial<User>

/**
 * Joins a company or a group. The membership request alone decides: a failed reload of the member
 * neither undoes the join nor signs anybody out.
 *
 * Gives the member, reloaded if that worked, and nothing after a sign-out. Rejects with the refusal.
 */
export const enterGroup =
  ({ groupId }: { groupId: string }): AppThunk<Promise<Member | undefined>> =>
  async (dispatch, getState) => {
    const isOfThisSession = followSession()
    try {
      await dispatch(addMember(groupId))
    } catch (refusal) {
      if (isOfThisSession()) throw refusal
    }
    if (!isOfThisSession()) return undefined

    const reloaded = await dispatch(reloadMember())
    if (!isOfThisSession()) return undefined
    if (!reloaded && getIsUserUnsettled(getState())) dispatch(keepReloading(groupId))
    return reloaded ?? getConnectedUser(getState())
  }

/** Gives the member exactly when the join is done. `reset` forgets the code that led here. */
export const joinGroup =
  ({
    groupId,
    reset = false,
  }: {
    groupId: string
    reset?: boolean
  }): AppThunk<Promise<Member | undefined>> =>
  async dispatch => {
    dispatch({ type: types.JOIN_GROUP_REQUEST })
    try {
      const member = await dispatch(enterGroup({ groupId }))
      if (member) dispatch({ type: types.JOIN_GROUP_SUCCESS, reset } satisfies GroupsAction)
      return member
    } catch (error) {
      dispatch({ type: types.JOIN_GROUP_ERROR, error })
      return undefined
    }
  }

/** "stranded": the old group was left, and neither it nor the new one could be joined. */
export type ChangeOutcome = 'changed' | 'unchanged' | 'stranded'

/** Leaves one group for another, and goes back when that fails. Gives nothing after a sign-out. */
export const changeGroup =
  ({
    groupId,
    oldGroupId,
  }: {
    groupId: string
    /** Absent when there is nothing to leave. */
    oldGroupId?: string
  }): AppThunk<Promise<ChangeOutcome | undefined>> =>
  async dispatch => {
    const isOfThisSession = followSession()
    let leftGroupId: string | undefined
    try {
      if (oldGroupId) await dispatch(removeMember(oldGroupId))
      leftGroupId = oldGroupId
      if (!isOfThisSession() || !(await dispatch(enterGroup({ groupId })))) return undefined
      dispatch({ type: types.CHANGE_GROUP_SUCCESS } satisfies GroupsAction)
      return 'changed'
    } catch (error) {
      if (!isOfThisSession()) return undefined
      console.error('Error join group', error)
      if (!leftGroupId) return 'unchanged'
      const outcome = await dispatch(addMember(leftGroupId)).then(
        (): ChangeOutcome => 'unchanged',
        (): ChangeOutcome => 'stranded',
      )
      return isOfThisSession() ? outcome : undefined
    }
  }

const addMember =
  (groupId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isOfThisSession = followSession()
    const { clientId } = followMember(getState).ids
    const { request, getStatus } = await userCoreApi.addMember({ clientId, groupId })
    try {
      await request
    } catch (failure) {
      const mayBeDone = getStatus() === undefined && isOfThisSession()
      if (!mayBeDone || (await dispatch(readMembershipIn(groupId))) !== true) throw failure
    }
  }

const removeMember =
  (groupId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isOfThisSession = followSession()
    const { id: userId, clientId } = followMember(getState).ids
    const { request, getStatus } = await usersApi.deleteUserGroup({ userId, groupId, clientId })
    try {
      await request
    } catch (failure) {
      if (getStatus() === 404) return
      const mayBeDone = getStatus() === undefined && isOfThisSession()
      if (!mayBeDone || (await dispatch(readMembershipIn(groupId))) !== false) throw failure
    }
  }

/** Tells what became of a request whose answer was lost; nothing when this one fails too. */
const readMembershipIn =
  (groupId: string): AppThunk<Promise<boolean | undefined>> =>
  async (dispatch, getState) => {
    const member = asMember(await dispatch(getUserById(followMember(getState).ids.id)))
    return member && isIn(member, groupId)
  }

const reloadMember = (): AppThunk<Promise<Member | undefined>> => async (dispatch, getState) =>
  asMember(await dispatch(getUser(followMember(getState).ids.id, { withLogout: false })))

const FIRST_PAUSE = 1000
const LONGEST_PAUSE = 60_000

const keepReloading =
  (groupId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isOfThisSession = followSession()
    for (let pause = FIRST_PAUSE; ; pause = Math.min(pause * 2, LONGEST_PAUSE)) {
      await new Promise(resolve => setTimeout(resolve, pause))
      // Another load may have brought the group meanwhile.
      if (!isOfThisSession() || isIn(getConnectedUser(getState()), groupId)) return
      if (await dispatch(reloadMember())) return
    }
  }

const asMember = (answer: unknown) => ((answer as Member)?._id ? (answer as Member) : undefined)

const isIn = ({ groups }: Member, groupId: string) =>
  Boolean(groups?.some(({ group }) => group?._id === groupId))
