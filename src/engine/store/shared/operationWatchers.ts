import type { Action } from 'redux'
import { put } from 'redux-saga/effects'

import type { RequestHandle } from '@/engine/api'

import type { ActionWith } from './actions'
import type { Operation } from './operations'
import { watchLatest, type Steps } from './watchers'

interface Options {
  /** The error action contains `true` instead of the reason. */
  hidesReason?: boolean
  /** Creates the action that switches a loading flag on before the call and off after it. */
  setLoading?: (isLoading: boolean) => Action
}

/** Watches an operation that consists of one call. `perform` returns the success action. */
export const watchOperation = <Service, Request>(
  { request, failure }: Operation<Request>,
  perform: (service: Service, payload: Request) => Promise<Action>,
  { hidesReason, setLoading }: Options = {},
) =>
  watchLatest(request, function* (service: Service, { payload }: ActionWith<Request>): Steps {
    if (setLoading) yield put(setLoading(true))
    try {
      yield put((yield perform(service, payload)) as Action)
    } catch (reason) {
      yield put(failure(hidesReason || reason))
    }
    if (setLoading) yield put(setLoading(false))
  })

/** Combines watchers that share one service into a single function. */
export const groupOf =
  <Service, Effect>(...watchers: ((service: Service) => Effect)[]) =>
  (service: Service) =>
    watchers.map(watch => watch(service))

/** Returns the response body in async functions. Sagas use `answerOf`. */
export const bodyOf = async <Answer>(sent: Promise<RequestHandle<Answer>>) => (await sent).request
