import type { Action } from 'redux'
import type { ThunkAction } from 'redux-thunk'
import { createQelStore } from '@/engine/store/createQelStore'
import { recordDevicesWith } from '@/tracking'
import { appReducers } from './appReducers'
import { updateUserDevices } from './users/membership'

/** Makes the one store. The root component calls it once, while the code loads. */
export const getQelStore = () => {
  recordDevicesWith(device => updateUserDevices(device))
  return createQelStore(appReducers)
}

export type QelStore = ReturnType<typeof getQelStore>
export type RootState = ReturnType<QelStore['getState']>

/** What an asynchronous action function gives: the store runs it and hands back its result. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, Action>
