import { federationsApi } from '@/engine/api'
import { enterGroup, followSession, updateUserMeta, validateCode, type AppThunk } from '@/state'

/** The retailer's name in the federation proxy. */
const PLATFORM_NAME = 'drovo'

export type CardOutcome = 'joined' | 'invalidCode' | 'invalidGroup'

/** Joins the group of a loyalty card, and stores its number. Resolves to `undefined` after a sign-out. */
export const joinWithCard =
  (cardNumber: string): AppThunk<Promise<CardOutcome | undefined>> =>
  async dispatch => {
    const isOfThisSession = followSession()
    try {
      const { request } = await federationsApi.getGroupCode({
        platformName: PLATFORM_NAME,
        cardNumber,
      })
      const code = (await request).data?.userGroup?.groupCode
      if (!isOfThisSession()) return undefined
      const lookup = code ? await dispatch(validateCode(code)) : undefined
      if (!lookup) return 'invalidCode'
      if (!lookup.group) return 'invalidGroup'
      if (!(await dispatch(enterGroup({ groupId: lookup.group._id })))) return undefined
      dispatch(updateUserMeta({ cardNumber }))
      return 'joined'
    } catch (refusal) {
      const { name } = (refusal ?? {}) as { name?: string }
      return name === 'INVALID_GROUP' ? 'invalidGroup' : 'invalidCode'
    }
  }
