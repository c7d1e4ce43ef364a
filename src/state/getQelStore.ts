import { createQelStore } from '@/engine/store/createQelStore'
import { appReducers } from './appReducers'

/** Makes the one store. The root component calls it once, while the code loads. */
export const getQelStore = () => createQelStore(appReducers)

export type QelStore = ReturnType<typeof getQelStore>
export type RootState = ReturnType<QelStore['getState']>
