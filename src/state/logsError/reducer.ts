import type { Action } from 'redux'

/** Every action that told of a failure since the start, oldest first. */
export const logsErrorReducer = (state: Action[] = [], action: Action<string>): Action[] =>
  action.type.includes('_ERROR') ? [...state, action] : state
