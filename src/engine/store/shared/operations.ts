import { action, failure, signal, type CreatorOf } from './actions'

/** The action creators of one call to a service. */
export interface Operation<Request = unknown, Result = unknown> {
  request: CreatorOf<Request>
  success: CreatorOf<Result>
  failure: ReturnType<typeof failure>
  reset: ReturnType<typeof signal>
}

/**
 * Makes an operation from its request type and the forms of its first two creators:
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

/** The form of a creator that puts its argument under one field of the payload. */
export const under =
  <Field extends string>(field: Field) =>
  <Value>(type: string) =>
    action(type, (value: Value) => ({ [field]: value }) as Record<Field, Value>)

/** The form of a creator that copies these fields of its argument. */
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

/** For the operation `load`: `load`, `loadSuccess` and `loadError`. */
export const creatorsOf = <Table extends Operations>(table: Table) => ({
  ...named(table, 'request', ''),
  ...named(table, 'success', 'Success'),
  ...named(table, 'failure', 'Error'),
})

/** For the operation `load`: `loadReset`. */
export const resetsOf = <Table extends Operations>(table: Table) => named(table, 'reset', 'Reset')

const named = <Table extends Operations, Step extends keyof Operation, Ending extends string>(
  table: Table,
  step: Step,
  ending: Ending,
) =>
  Object.fromEntries(
    Object.entries(table).map(([name, steps]) => [name + ending, steps[step]]),
  ) as Named<Table, Step, Ending>
