import type { Action } from 'redux'
import type { ThunkAction } from 'redux-thunk'
import { createQelStore } from '@/engine/store/createQelStore'
import { recordDevicesWith } from '@/tracking'
import { appReducers } from './appReducers'
import { updateUserDevices } from './users/membership'

/** Creates the application's only store. The root component's module calls this when it loads. */
export const getQelStore = () => {
  recordDevicesWith(device => updateUserDevices(device))
  return createQelStore(appReducers)
}

export type QelStore = ReturnType<typeof getQelStore>
export type RootState = ReturnType<QelStore['getState']>

/** A thunk. The store runs it and returns its result. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, Action>
