import type { AppThunk, RootState } from '../getQelStore'
import { createInjector } from '../shared/createInjector'
import { createReducer } from '../shared/createReducer'

/** The short message at the bottom of the screen. Only one is shown at a time. */
export interface SnackBarConfig {
  isVisible: boolean
  type: 'neutral' | 'success' | 'warning' | 'error'
  /** The text of the message, already translated. */
  title: string
  /** milliseconds */
  duration: number
  /** The button of the message, which renders only if it has a text. */
  rightAction: { rightButtonText?: string; onClickAction?: () => void }
  /** Places the message above the tab bar. */
  withTabBar: boolean
}

type SnackBarAction =
  { type: 'SHOW_SNACKBAR'; payload?: Partial<SnackBarConfig> } | { type: 'HIDE_SNACKBAR' }

const hidden: SnackBarConfig = {
  isVisible: false,
  type: 'neutral',
  title: '',
  duration: 3000,
  rightAction: {},
  withTabBar: false,
}

export const snackbarReducer = createReducer<SnackBarConfig, SnackBarAction>(hidden, {
  SHOW_SNACKBAR: (state, { payload }) => ({ ...state, isVisible: true, ...payload }),
  HIDE_SNACKBAR: () => hidden,
})

export const getSnackBarConfig = ({
  snackbarReducer: config,
}: Pick<RootState, 'snackbarReducer'>) => config

/** Shows a message. If another one is still visible, fields that are left out keep its values. */
export const showSnackBar =
  (payload: Partial<SnackBarConfig>): AppThunk =>
  dispatch => {
    dispatch({ type: 'SHOW_SNACKBAR', payload } satisfies SnackBarAction)
  }

export const hideSnackBar = (): AppThunk => dispatch => {
  dispatch({ type: 'HIDE_SNACKBAR' } satisfies SnackBarAction)
}

export const withSnackBar = createInjector({
  state: (state: RootState) => ({ snackbarConfig: getSnackBarConfig(state) }),
  actions: { showSnackBar, hideSnackBar },
})
