import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from './createReducer'

/** Counts the sign-outs. The member's id cannot tell of one: the same member may be back already. */
export const signOutsReducer = createReducer<number, SignOutAction>(0, {
  [LOGOUT_USER_SUCCESS]: count => count + 1,
})
