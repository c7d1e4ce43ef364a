import type { Action } from 'redux'
import { put } from 'redux-saga/effects'

import type { RequestHandle } from '@/engine/api'

import type { ActionWith } from './actions'
import type { Operation } from './operations'
import { watchLatest, type Steps } from './watchers'

interface Options {
  /** The error action carries true, not the failure. */
  hidesReason?: boolean
  /** Raises and lowers a flag around the call. */
  setLoading?: (isLoading: boolean) => Action
}

/** The watcher of an operation that is one call. `perform` gives the success action. */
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

/** The effect group of watchers that share one service. */
export const groupOf =
  <Service, Effect>(...watchers: ((service: Service) => Effect)[]) =>
  (service: Service) =>
    watchers.map(watch => watch(service))

/** The answer of a service, for code that is no generator. */
export const bodyOf = async <Answer>(sent: Promise<RequestHandle<Answer>>) => (await sent).request
