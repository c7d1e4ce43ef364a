import type { AppThunk } from '../getQelStore'
import { fetchGroupByEmail, findGroupCode } from '../groups/federation'
import { joinGroup } from '../groups/joining'
import { validateCode } from '../groups/lookups'
import { followMember, updateUserMeta } from '../users/membership'
import { followSession } from '../users/session'
import {
  VALIDATE_EMAIL_ERROR,
  VALIDATE_EMAIL_REQUEST,
  VALIDATE_EMAIL_RESET,
  VALIDATE_EMAIL_SUCCESS,
  type EmailValidationAction,
} from './reducer'

/**
 * Joins the company that an e-mail address belongs to, and saves the address. Returns the last
 * action, or undefined after a sign-out.
 */
export const validateEmail =
  ({ email }: { email: string }): AppThunk<Promise<EmailValidationAction | undefined>> =>
  async (dispatch, getState) => {
    const isOfThisSession = followSession()
    const end = (type: EmailValidationAction['type']) =>
      isOfThisSession() ? dispatch({ type }) : undefined
    const { clientId } = followMember(getState).ids
    dispatch({ type: VALIDATE_EMAIL_REQUEST })

    const code = await findGroupCode(fetchGroupByEmail({ clientId, domain: email }))
    if (!code || !isOfThisSession()) return end(VALIDATE_EMAIL_ERROR)
    // Uses the group from the response, since the state's root group may come from an earlier code.
    const group = (await dispatch(validateCode(code)))?.group
    const member = group && (await dispatch(joinGroup({ groupId: group._id })))
    if (!member) return end(VALIDATE_EMAIL_ERROR)

    await dispatch(updateUserMeta({ email }))
    return end(VALIDATE_EMAIL_SUCCESS)
  }

export const resetEmailValidation = (): AppThunk => dispatch => {
  dispatch({ type: VALIDATE_EMAIL_RESET })
}
