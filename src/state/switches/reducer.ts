import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from '../shared/createReducer'

/** The new values of the switches that one save changes, by setting: "push.news". */
export type Flip = Record<string, boolean>

export type FlipAction = { type: 'SWITCH_FLIPPED' | 'SWITCH_FLIP_ENDED'; flip: Flip }

const initialState: Flip[] = []

/** The flips whose saves are waiting or running, latest first. */
export const flipsReducer = createReducer<Flip[], FlipAction | SignOutAction>(initialState, {
  SWITCH_FLIPPED: (flips, { flip }) => [flip, ...flips],
  SWITCH_FLIP_ENDED: (flips, { flip }) => flips.filter(other => other !== flip),
  [LOGOUT_USER_SUCCESS]: () => initialState,
})
