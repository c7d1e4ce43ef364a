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
  /** Tells the store about a failure of the worker. */
  onFailure?: (failure: unknown) => Action
  /** The work belongs to the open challenge and ends with it. */
  isOfChallenge?: boolean
  /** Further actions that end the work. */
  endedBy?: CreatorOf<unknown>[]
}

interface Choice<Payload> {
  /** Other actions of the creator neither start the worker nor end it. */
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

/** Starts the worker at each action of the creator and drops the run before, if it still waits. */
export const watchLatest = watchWith(takeLatest)

/** Starts the worker at each action of the creator. All runs go on side by side. */
export const watchEvery = watchWith(takeEvery)

/** Waits for the answer of a service: first for the request to be sent, then for its outcome. */
export function* answerOf<Answer>(sent: Promise<RequestHandle<Answer>>): Steps<Answer> {
  const { request } = (yield sent) as RequestHandle<Answer>
  return (yield request) as Answer
}

/** What a selector gives at this moment. */
export function* held<Value>(selector: (state: never) => Value): Steps<Value> {
  return (yield select(selector as () => Value)) as Value
}

/**
 * An error that escaped one worker would end all the others of the store, so none may.
 * Signing out ends every worker: a late answer belongs to nobody.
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
