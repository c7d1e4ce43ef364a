/** The kinds of action creators that all slices use. */

/** An action whose payload is the creator's one argument, unchanged. */
export const request =
  <Payload>(type: string) =>
  (payload: Payload) => ({ type, payload })

/** An action whose payload `buildPayload` makes from the creator's arguments. */
export const action =
  <Arguments extends unknown[], Payload>(
    type: string,
    buildPayload: (...args: Arguments) => Payload,
  ) =>
  (...args: Arguments) => ({ type, payload: buildPayload(...args) })

/** An action that contains the reason for a failed request. */
export const failure =
  <Reason = unknown>(type: string) =>
  (error: Reason) => ({ type, payload: { error } })

/** An action without a payload. */
export const signal = (type: string) => () => ({ type })

export interface ActionWith<Payload> {
  type: string
  payload: Payload
}

/** Any creator whose actions carry this payload. */
export type CreatorOf<Payload> = (...args: never[]) => { type: string; payload?: Payload }
