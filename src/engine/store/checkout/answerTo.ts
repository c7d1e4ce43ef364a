import type { Action } from 'redux'

import type { Coupon, Order } from '@/engine/utils/records'

import type { ActionWith } from '../shared/actions'
import type { CouponCheck } from './actions'

/** A request action with a callback for its outcome. */
export type Followed<Payload, Answer> = ActionWith<Payload> & {
  onEnd?: (answer: Answer | undefined) => void
}

type AnswerFor<Payload> = Payload extends CouponCheck ? Coupon : Order

/**
 * Dispatches an order, its update or a coupon check, and resolves with the response to this very
 * request, or with undefined if it fails. A coupon check that the store cancels counts as failed. The
 * slice does not say which request its data comes from.
 */
export const answerTo = <Payload>(
  { dispatch }: { dispatch: (action: Action) => unknown },
  request: ActionWith<Payload>,
) =>
  new Promise<AnswerFor<Payload> | undefined>(onEnd => {
    const followed: Followed<Payload, AnswerFor<Payload>> = { ...request, onEnd }
    dispatch(followed)
  })
