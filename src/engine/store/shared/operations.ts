import { action, failure, signal, type CreatorOf } from './actions'

/** The action creators of one call to a service. */
export interface Operation<Request = unknown, Result = unknown> {
  request: CreatorOf<Request>
  success: CreatorOf<Result>
  failure: ReturnType<typeof failure>
  reset: ReturnType<typeof signal>
}

/**
 * Creates an operation from its action type and the kinds of its first two creators:
 *
 *     operation('LOAD_POST', request<PostRequest>, under('post')<Post>)
 */
export const operation = <Request extends CreatorOf<unknown>, Success extends CreatorOf<unknown>>(
  type: string,
  makeRequest: (type: string) => Request,
  makeSuccess: (type: string) => Success,
  { errorType = `${type}_ERROR`, resetType = `${type}_RESET` } = {},
) => ({
  request: makeRequest(type),
  success: makeSuccess(`${type}_SUCCESS`),
  failure: failure(errorType),
  reset: signal(resetType),
})

/** A kind of creator that puts its argument under one field of the payload. */
export const under =
  <Field extends string>(field: Field) =>
  <Value>(type: string) =>
    action(type, (value: Value) => ({ [field]: value }) as Record<Field, Value>)

/** A kind of creator that copies the given fields of its argument into the payload. */
export const picking =
  <Given>(...fields: (keyof Given)[]) =>
  (type: string) =>
    action(
      type,
      (given: Given) => Object.fromEntries(fields.map(field => [field, given?.[field]])) as Given,
    )

type Operations = Record<string, Operation>

type Named<Table extends Operations, Step extends keyof Operation, Ending extends string> = {
  [Name in keyof Table & string as `${Name}${Ending}`]: Table[Name][Step]
}

/** Returns the action creators by name: `load`, `loadSuccess` and `loadError` for `load`. */
export const creatorsOf = <Table extends Operations>(table: Table) => ({
  ...named(table, 'request', ''),
  ...named(table, 'success', 'Success'),
  ...named(table, 'failure', 'Error'),
})

/** Returns the reset creators by name: `loadReset` for `load`. */
export const resetsOf = <Table extends Operations>(table: Table) => named(table, 'reset', 'Reset')

const named = <Table extends Operations, Step extends keyof Operation, Ending extends string>(
  table: Table,
  step: Step,
  ending: Ending,
) =>
  Object.fromEntries(
    Object.entries(table).map(([name, steps]) => [name + ending, steps[step]]),
  ) as Named<Table, Step, Ending>
