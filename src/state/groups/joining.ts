import { inTime } from '@/device/patience'
import { lasting, userCoreApi, usersApi } from '@/engine/api'
import type { User } from '@/engine/utils/records'
import type { AppThunk } from '../getQelStore'
import { getUserById } from '../users/account'
import { followMember } from '../users/membership'
import { getConnectedUser, getIsUserUnsettled } from '../users/selectors'
import { followSession, getUser } from '../users/session'
import * as types from './actionTypes'
import type { GroupsAction } from './reducer'

type Member = Partial<User>

/** After `patience` milliseconds without a response, a lookup tells whether the member has joined. */
type Join = { groupId: string; patience?: number }

/**
 * Joins a company or a group. Only the membership request decides whether that works: if the
 * member's reload fails, the member has still joined and stays signed in.
 *
 * Returns the member, reloaded if possible, or undefined after a sign-out. Rejects if the server
 * refuses the membership.
 */
export const enterGroup =
  ({ groupId, patience }: Join): AppThunk<Promise<Member | undefined>> =>
  async (dispatch, getState) => {
    const isOfThisSession = followSession()
    try {
      await dispatch(addMember({ groupId, patience }))
    } catch (refusal) {
      if (isOfThisSession()) throw refusal
    }
    if (!isOfThisSession()) return undefined

    const reloaded = await dispatch(reloadMember())
    if (!isOfThisSession()) return undefined
    if (!reloaded && getIsUserUnsettled(getState())) dispatch(keepReloading(groupId))
    return reloaded ?? getConnectedUser(getState())
  }

/**
 * Joins a group. Returns the member if that succeeded, otherwise undefined. `reset` clears the
 * stored registration data, such as the group's code.
 */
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

/**
 * Leaves one group for another, and joins the old one again if that fails. Returns undefined after
 * a sign-out.
 */
export const changeGroup =
  ({
    groupId,
    oldGroupId,
  }: {
    groupId: string
    /** Undefined if there is no group to leave. */
    oldGroupId?: string
  }): AppThunk<Promise<ChangeOutcome | undefined>> =>
  async dispatch => {
    const isOfThisSession = followSession()
    let leftGroupId: string | undefined
    try {
      if (oldGroupId) await dispatch(removeMember(oldGroupId))
      leftGroupId = oldGroupId
      if (!isOfThisSession() || !(await dispatch(enterGroup({ groupId, ...lasting }))))
        return undefined
      dispatch({ type: types.CHANGE_GROUP_SUCCESS } satisfies GroupsAction)
      return 'changed'
    } catch (error) {
      if (!isOfThisSession()) return undefined
      console.error('Error join group', error)
      if (!leftGroupId) return 'unchanged'
      const outcome = await dispatch(addMember({ groupId: leftGroupId, ...lasting })).then(
        (): ChangeOutcome => 'unchanged',
        (): ChangeOutcome => 'stranded',
      )
      return isOfThisSession() ? outcome : undefined
    }
  }

const addMember =
  ({ groupId, patience }: Join): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isOfThisSession = followSession()
    const { clientId } = followMember(getState).ids
    const { cancel, getStatus, request } = await userCoreApi.addMember({ clientId, groupId })
    try {
      await inTime(request, patience)
    } catch (failure) {
      // Otherwise it could still reach the server after the member has chosen another group.
      cancel()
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

/**
 * Returns whether the member is in the group, for when the response to a membership request was
 * lost. Returns undefined if this request fails too.
 */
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
      // Another load may have updated the member's groups meanwhile.
      if (!isOfThisSession() || isIn(getConnectedUser(getState()), groupId)) return
      if (await dispatch(reloadMember())) return
    }
  }

const asMember = (answer: unknown) => ((answer as Member)?._id ? (answer as Member) : undefined)

const isIn = ({ groups }: Member, groupId: string) =>
  Boolean(groups?.some(({ group }) => group?._id === groupId))
