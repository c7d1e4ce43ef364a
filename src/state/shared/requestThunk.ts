import type { Action } from 'redux'
import type { AppThunk, RootState } from '../getQelStore'

interface RequestSteps<Answer> {
  /** Only the latest of all calls with the same key counts. */
  key?: string
  request?: Action & Record<string, unknown>
  call: (getState: () => RootState) => Promise<Answer>
  success: (answer: Answer) => Action
  error: (error: unknown) => Action
}

/**
 * "dropped" means that the member has signed out meanwhile, or that a later call has replaced this
 * one.
 */
export type RequestOutcome<Answer> =
  { status: 'done'; answer: Answer } | { status: 'failed'; error: unknown } | { status: 'dropped' }

/**
 * Creates a thunk that dispatches a request, a success and an error action around one call. It never
 * rejects.
 *
 *     export const getCart = (id: string) =>
 *       requestThunk({
 *         key: 'cart',
 *         request: { type: 'GET_CART_REQUEST' },
 *         call: async () => (await cartApi.getCart({ id })).request,
 *         success: cart => ({ type: 'GET_CART_SUCCESS', cart }),
 *         error: error => ({ type: 'GET_CART_ERROR', error }),
 *       })
 *
 * A dropped call dispatches no second action, so a slice must clear its loading flags at a sign-out.
 */
export const requestThunk =
  <Answer>(steps: RequestSteps<Answer>): AppThunk<Promise<RequestOutcome<Answer>>> =>
  async (dispatch, getState) => {
    const { key } = steps
    const { signOuts } = getState()
    const thisCall = {}
    if (key) latestCalls.set(key, thisCall)
    const counts = () =>
      getState().signOuts === signOuts && (!key || latestCalls.get(key) === thisCall)

    if (steps.request) dispatch(steps.request)
    try {
      const answer = await steps.call(getState)
      if (!counts()) return { status: 'dropped' }
      dispatch(steps.success(answer))
      return { status: 'done', answer }
    } catch (error) {
      if (!counts()) return { status: 'dropped' }
      dispatch(steps.error(error))
      return { status: 'failed', error }
    } finally {
      if (key && latestCalls.get(key) === thisCall) latestCalls.delete(key)
    }
  }

/** Like `requestThunk`, but returns the success or error action, or undefined for a dropped call. */
export const requestAction =
  <Answer>(steps: RequestSteps<Answer>): AppThunk<Promise<Action | undefined>> =>
  async dispatch => {
    let sent: Action | undefined
    const success = (answer: Answer) => (sent = steps.success(answer))
    const error = (reason: unknown) => (sent = steps.error(reason))
    await dispatch(requestThunk({ ...steps, success, error }))
    return sent
  }

const latestCalls = new Map<string, object>()
