import {
  applyMiddleware,
  combineReducers,
  compose,
  legacy_createStore,
  type Action,
  type Middleware,
  type Reducer,
  type StoreEnhancer,
} from 'redux'
import createSagaMiddleware from 'redux-saga'
import { thunk, type ThunkDispatch } from 'redux-thunk'
import { appPackage, appVersion, buildNumber } from '@/config/package'
import { deviceSystem } from '@/config/platform'
import { connectDebuggingTool } from '@/device/debuggingTool'
import { addBreadcrumb, describeReportsWith, initSentry } from '@/tracking/crashReports'
import {
  activitiesReducer,
  badgesReducer,
  beginnerChallengeReducer,
  challengeReducer,
  challengesReducer,
  checkoutReducer,
  clientReducer,
  leaderboardReducer,
  productsReducer,
  rankingsReducer,
  userReducer,
} from '.'
import { instantWinReducers } from './instantWin/reducer'
import { rootSaga } from './rootSaga'

initSentry()

const NO_FORMS = {}

/** The engine's reducers, which follow those of the application. */
const engineReducers = {
  activities: activitiesReducer,
  badges: badgesReducer,
  beginnerChallenge: beginnerChallengeReducer,
  challenge: challengeReducer,
  challenges: challengesReducer,
  checkout: checkoutReducer,
  form: () => NO_FORMS,
  instantWin: instantWinReducers,
  leaderboard: leaderboardReducer,
  products: productsReducer,
  rankings: rankingsReducer,
  client: clientReducer,
  user: userReducer,
}

export type EngineState = {
  [Key in keyof typeof engineReducers]: ReturnType<(typeof engineReducers)[Key]>
}

/** Creates the application's only store. Tests create as many as they need. */
export const createQelStore = <AppState extends object>(appReducers: {
  [Key in keyof AppState]: Reducer<AppState[Key]>
}) => {
  type State = AppState & EngineState
  type Enhancer = StoreEnhancer<{ dispatch: ThunkDispatch<State, undefined, Action> }>

  const reducer = combineReducers({
    ...appReducers,
    ...engineReducers,
  }) as unknown as Reducer<State>
  const effects = createSagaMiddleware()
  const middlewares = applyMiddleware(effects, thunk, reportActions)
  const debuggingTool = connectDebuggingTool()
  const store = legacy_createStore(
    reducer,
    (debuggingTool ? compose(middlewares, debuggingTool) : middlewares) as Enhancer,
  )
  effects.run(rootSaga)
  return store
}

/** Adds a breadcrumb for every action, and the state to every crash report. */
const reportActions: Middleware = ({ getState }) => {
  let lastAction: unknown
  describeReportsWith(() => {
    const state = getState()
    return { tags: getTags(state), extra: { state, lastAction } }
  })
  return next => action => {
    lastAction = action
    addBreadcrumb({ category: 'redux', message: (action as Action).type })
    return next(action)
  }
}

const getTags = ({ appStore }: { appStore?: { clientId?: string } }) => ({
  clientId: appStore?.clientId,
  'os.name': deviceSystem,
  'device.family': deviceSystem,
  version: appVersion,
  buildNumber,
  qelAppVersion: appPackage.version,
})
