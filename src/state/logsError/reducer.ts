import type { Action } from 'redux'

/** All actions that reported an error since the start, oldest first. */
export const logsErrorReducer = (state: Action[] = [], action: Action<string>): Action[] =>
  action.type.includes('_ERROR') ? [...state, action] : state
