import type { AppThunk, RootState } from '../getQelStore'
import { createInjector } from '../shared/createInjector'
import { createReducer } from '../shared/createReducer'

/** The one short message at the bottom of the screen. */
export interface SnackBarConfig {
  isVisible: boolean
  type: 'neutral' | 'success' | 'warning' | 'error'
  /** As it is shown, already translated. */
  title: string
  /** milliseconds */
  duration: number
  /** A button, drawn when it has a text. */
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

/** Fields that are left out keep what a message still shown has. */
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
