import { useDispatch, useStore } from 'react-redux'
import type { QelStore } from './getQelStore'

/** Returns the store, to read the state in event handlers without a render at each change. */
export const useQelStore = () => useStore() as QelStore

/** Returns a `dispatch` that also accepts thunks, and returns their results. */
export const useQelDispatch = () => useDispatch<QelStore['dispatch']>()
