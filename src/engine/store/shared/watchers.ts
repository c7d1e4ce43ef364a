import type { Action } from 'redux'
import { call, put, race, select, take, takeEvery, takeLatest } from 'redux-saga/effects'

import type { RequestHandle } from '@/engine/api'
import { reportError } from '@/tracking/crashReports'

import type { ActionWith, CreatorOf } from './actions'
import { getType } from './requestState'
import { otherChallengeOpened, SharedActionTypes } from './sharedTypes'

export type Steps<Result = void> = Generator<unknown, Result, unknown>

export type Worker<Services, Payload> = (
  services: Services,
  action: ActionWith<Payload>,
) => Steps | void

interface Options {
  /** Creates the action to dispatch if the worker fails. */
  onFailure?: (failure: unknown) => Action
  /** Opening another challenge cancels the worker. */
  isOfChallenge?: boolean
  /** Further actions that cancel the worker. */
  endedBy?: CreatorOf<unknown>[]
}

interface Choice<Payload> {
  /** Selects actions of the creator. Others neither start nor cancel the worker. */
  only?: (payload: Payload) => boolean
}

const watchWith =
  (start: typeof takeEvery) =>
  <Services, Payload>(
    creator: CreatorOf<Payload>,
    worker: Worker<Services, Payload>,
    { only, ...options }: Options & Choice<Payload> = {},
  ) =>
  (services: Services) =>
    start(
      (action: Action) =>
        action.type === getType(creator) &&
        (!only || only((action as ActionWith<Payload>).payload)),
      guarded(worker, options),
      services,
    )

/** Runs the worker for each action of the creator, and cancels the previous run if pending. */
export const watchLatest = watchWith(takeLatest)

/** Runs the worker for each action of the creator, without cancelling earlier runs. */
export const watchEvery = watchWith(takeEvery)

/** Waits for the response of a service: first for the request to be sent, then for its outcome. */
export function* answerOf<Answer>(sent: Promise<RequestHandle<Answer>>): Steps<Answer> {
  const { request } = (yield sent) as RequestHandle<Answer>
  return (yield request) as Answer
}

/** Returns the current value of a selector. */
export function* held<Value>(selector: (state: never) => Value): Steps<Value> {
  return (yield select(selector as () => Value)) as Value
}

/**
 * Catches all errors of a worker, since an uncaught one would end every saga of the store. Signing
 * out cancels the worker, so that no late response reaches the next member.
 */
const guarded = <Services, Payload>(
  worker: Worker<Services, Payload>,
  { onFailure, isOfChallenge, endedBy = [] }: Options = {},
) => {
  const endings: string[] = [SharedActionTypes.SIGN_OUT, ...endedBy.map(getType)]
  if (isOfChallenge) endings.push(getType(otherChallengeOpened))

  function* run(services: Services, action: ActionWith<Payload>): Steps {
    try {
      yield call(worker, services, action)
    } catch (failure) {
      if (onFailure) yield put(onFailure(failure))
    }
  }

  return function* (services: Services, action: ActionWith<Payload>): Steps {
    try {
      yield race([call(run, services, action), take(endings)])
    } catch (failure) {
      reportError(failure)
    }
  }
}
