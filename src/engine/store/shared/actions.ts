/** The forms of action creators that all slices are made of. */

/** An action whose payload is the creator's one argument, unchanged. */
export const request =
  <Payload>(type: string) =>
  (payload: Payload) => ({ type, payload })

/** An action whose payload is built from the creator's arguments; these may all be missing. */
export const action =
  <Arguments extends unknown[], Payload>(
    type: string,
    buildPayload: (...args: Arguments) => Payload,
  ) =>
  (...args: Arguments) => ({ type, payload: buildPayload(...args) })

/** Tells why a request failed. */
export const failure =
  <Reason = unknown>(type: string) =>
  (error: Reason) => ({ type, payload: { error } })

/** An action that says everything with its type. */
export const signal = (type: string) => () => ({ type })

export interface ActionWith<Payload> {
  type: string
  payload: Payload
}

/** Any creator whose actions carry this payload. */
export type CreatorOf<Payload> = (...args: never[]) => { type: string; payload?: Payload }
