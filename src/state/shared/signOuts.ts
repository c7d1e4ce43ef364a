import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from './createReducer'

/**
 * Counts the sign-outs. Comparing the member's id is not enough, since the same member may have
 * signed in again.
 */
export const signOutsReducer = createReducer<number, SignOutAction>(0, {
  [LOGOUT_USER_SUCCESS]: count => count + 1,
})
