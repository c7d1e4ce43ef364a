import type { Action } from 'redux'

import type { Coupon, Order } from '@/engine/utils/records'

import type { ActionWith } from '../shared/actions'
import type { CouponCheck } from './actions'

/** A request whose sender wants to hear how it ends. */
export type Followed<Payload, Answer> = ActionWith<Payload> & {
  onEnd?: (answer: Answer | undefined) => void
}

type AnswerFor<Payload> = Payload extends CouponCheck ? Coupon : Order

/**
 * Dispatches an order, its update or a coupon check, and gives the service's own answer: nothing
 * when the request fails or the store drops it. The slice cannot tell whose answer it holds.
 */
export const answerTo = <Payload>(
  { dispatch }: { dispatch: (action: Action) => unknown },
  request: ActionWith<Payload>,
) =>
  new Promise<AnswerFor<Payload> | undefined>(onEnd => {
    const followed: Followed<Payload, AnswerFor<Payload>> = { ...request, onEnd }
    dispatch(followed)
  })
