import {
  applyMiddleware,
  combineReducers,
  compose,
  legacy_createStore,
  type Action,
  type Reducer,
  type StoreEnhancer,
} from 'redux'
import { thunk, type ThunkDispatch } from 'redux-thunk'
import { connectDebuggingTool } from '@/device/debuggingTool'
import { initSentry } from '@/tracking/crashReports'

initSentry()

/** The one store of the application. Tests make as many as they like. */
export const createQelStore = <State extends object>(appReducers: {
  [Key in keyof State]: Reducer<State[Key]>
}) => {
  const reducer = combineReducers(appReducers) as unknown as Reducer<State>
  const asynchronous = applyMiddleware<ThunkDispatch<State, undefined, Action>>(thunk)
  const debuggingTool = connectDebuggingTool()
  const enhancer = (
    debuggingTool ? compose(asynchronous, debuggingTool) : asynchronous
  ) as StoreEnhancer<{ dispatch: ThunkDispatch<State, undefined, Action> }>
  return legacy_createStore(reducer, enhancer)
}
