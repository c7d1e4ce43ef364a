import { useDispatch, useStore } from 'react-redux'
import type { QelStore } from './getQelStore'

/** For reading the state at the moment of a press or an answer, without a redraw at each change. */
export const useQelStore = () => useStore() as QelStore

/** Takes asynchronous action functions too, and hands back their results. */
export const useQelDispatch = () => useDispatch<QelStore['dispatch']>()
