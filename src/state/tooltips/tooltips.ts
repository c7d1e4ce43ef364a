import type { AppThunk, RootState } from '../getQelStore'
import { createInjector } from '../shared/createInjector'
import { createReducer } from '../shared/createReducer'

export interface TooltipsState {
  /**
   * The announcement of the beginner challenge. Once closed, it stays closed until the next start.
   */
  beginnerChallenge: { isClosed: boolean }
}

interface TooltipAction {
  type: 'SET_TOOLTIP_BEGINNER_DISPLAY'
  isClosed: boolean
}

export const tooltipsInitialState: TooltipsState = { beginnerChallenge: { isClosed: false } }

export const tooltipsReducer = createReducer<TooltipsState, TooltipAction>(tooltipsInitialState, {
  SET_TOOLTIP_BEGINNER_DISPLAY: (state, { isClosed }) => ({
    ...state,
    beginnerChallenge: { ...state.beginnerChallenge, isClosed },
  }),
})

export const getBeginnerChallengeIsClosed = ({ tooltips }: Pick<RootState, 'tooltips'>) =>
  tooltips.beginnerChallenge.isClosed

export const setTooltipDisplay =
  (isClosed: boolean): AppThunk =>
  dispatch => {
    dispatch({ type: 'SET_TOOLTIP_BEGINNER_DISPLAY', isClosed } satisfies TooltipAction)
  }

export const injectBeginnerChallengeTooltip = createInjector({
  state: (state: RootState) => ({ tooltipIsClosed: getBeginnerChallengeIsClosed(state) }),
  actions: { setTooltipDisplay },
})
