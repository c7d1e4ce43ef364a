import type { Action } from 'redux'
import type { AppThunk, RootState } from '../getQelStore'

interface RequestSteps<Answer> {
  /** Of the calls with one key, only the latest counts. */
  key?: string
  request?: Action & Record<string, unknown>
  call: (getState: () => RootState) => Promise<Answer>
  success: (answer: Answer) => Action
  error: (error: unknown) => Action
}

/** "dropped": the member has signed out meanwhile, or a later call has taken over. */
export type RequestOutcome<Answer> =
  { status: 'done'; answer: Answer } | { status: 'failed'; error: unknown } | { status: 'dropped' }

/**
 * The request, success and error action around one call. It never rejects.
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
 * A dropped call sends no second action, so a slice ends its flags itself at the sign-out.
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

/** The same, for callers that want the success or error action. A dropped call gives nothing. */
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
