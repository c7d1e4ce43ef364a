import { groupsApi } from '@/engine/api'
import type { Group } from '@/engine/utils/records'
import { getRandomColor } from '@/utils/colors'
import { getStoreClientId } from '../appStore/selectors'
import type { AppThunk } from '../getQelStore'
import { updateUserMeta } from '../users/membership'
import { followSession } from '../users/session'
import * as types from './actionTypes'
import { fetchLicense, findGroupCode, type Licensee } from './federation'
import type { Colored, GroupsAction } from './reducer'

export type CodeResult =
  | { type: typeof types.GET_USER_ROOT_GROUP_SUCCESS; group: Colored<Group> }
  | { type: typeof types.VALIDATE_CODE_KO; code: 'KO'; group?: undefined }

export type LicenseResult =
  CodeResult | { type: typeof types.VALIDATE_TEAM_ERROR; group?: undefined }

/**
 * Finds the group of a code, and makes it the root group in the store. Returns undefined if the
 * request fails.
 */
export const validateCode =
  (code: string | undefined): AppThunk<Promise<CodeResult | undefined>> =>
  async (dispatch, getState) => {
    const isOfThisSession = followSession()
    const refuse = () => dispatch({ type: types.VALIDATE_CODE_KO, code: 'KO' } as const)
    dispatch({ type: types.VALIDATE_CODE_REQUEST, code })
    // Without a code, the service would return any group of the client.
    if (!code) return refuse()
    try {
      const clientId = getStoreClientId(getState())
      const { request } = await groupsApi.getGroups({ clientId, code })
      const [group] = (await request).results
      if (!isOfThisSession()) return undefined
      return group
        ? dispatch({ type: types.GET_USER_ROOT_GROUP_SUCCESS, group } as const)
        : refuse()
    } catch (error) {
      if (isOfThisSession()) dispatch({ type: types.VALIDATE_CODE_ERROR, error })
      return undefined
    }
  }

/** Finds the club of a licence, and saves the licence. Returns undefined only after a sign-out. */
export const validateLicense =
  (licensee: Licensee): AppThunk<Promise<LicenseResult | undefined>> =>
  async dispatch => {
    const isOfThisSession = followSession()
    const fail = () => dispatch({ type: types.VALIDATE_TEAM_ERROR } as const)
    dispatch({ type: types.VALIDATE_TEAM_REQUEST })
    const code = await findGroupCode(fetchLicense(licensee))
    if (!isOfThisSession()) return undefined
    if (!code) return fail()

    dispatch({ type: types.VALIDATE_TEAM_SUCCESS })
    const result = await dispatch(validateCode(code))
    if (!isOfThisSession()) return undefined
    if (!result) return fail()

    dispatch(updateUserMeta({ license: licensee.license }))
    return result.group
      ? { ...result, group: { ...result.group, randomColor: getRandomColor() } }
      : result
  }

/**
 * Returns the subgroups of a group, and gives its settings to the root group in the store. Returns
 * undefined after a failure.
 */
export const getGroups =
  ({
    code,
    childOf,
    groupId,
  }: {
    code?: string
    childOf?: string
    groupId?: string
  }): AppThunk<Promise<Group[] | undefined>> =>
  async (dispatch, getState) => {
    if (!code && !childOf && !groupId) return undefined
    const isOfThisSession = followSession()
    dispatch({ type: types.GET_GROUP_TEAMS_REQUEST })
    try {
      const clientId = getStoreClientId(getState())
      const { request } = await groupsApi.getGroups({ clientId, code, childOf, groupId })
      const group = (await request).results?.[0]
      if (!isOfThisSession()) return undefined
      if (!group) throw new Error('There is no such group')
      const teams = group.children ?? []
      const settings = group.settings ?? {}
      dispatch({ type: types.GET_GROUP_TEAMS_SUCCESS, teams, settings } satisfies GroupsAction)
      return teams
    } catch (error) {
      if (!isOfThisSession()) return undefined
      dispatch({ type: types.GET_GROUP_TEAMS_ERROR })
      console.error(error)
      return undefined
    }
  }

export const saveGroupRegistrationInfos = ({
  code,
  isSignup,
}: {
  code?: string
  isSignup?: boolean
}) => ({ type: types.SAVE_GROUP_REGISTRATION_INFOS, code, isSignup }) satisfies GroupsAction
