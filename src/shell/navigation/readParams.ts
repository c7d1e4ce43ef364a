/**
 * The named parameters of a route, each only when it is of its kind. A link delivers nothing but
 * texts, whatever the types promise: "false" is no flag, and a text cannot be called.
 *
 *     const { id, onDone } = readParams(route, { id: 'text', onDone: 'function' })
 */
export const readParams = <Params extends object, Name extends keyof Params>(
  { params }: { params?: Params },
  kinds: { [Each in Name]: KindOf<NonNullable<Params[Each]>> },
) =>
  Object.fromEntries(
    Object.entries<Kind>(kinds).map(([name, kind]) => [name, read[kind](params?.[name as Name])]),
  ) as Partial<Pick<Params, Name>>

/** For a flag that has to outlast a browser's reload, after which the address spells it out. */
export const isFlagSet = (flag: unknown) => flag === true || flag === 'true'

const read = {
  text: (value: unknown) => (typeof value === 'string' ? value : undefined),
  /** The one kind that a link can spell. */
  number: (value: unknown) => {
    const number = typeof value === 'string' && value.trim() ? Number(value) : value
    return Number.isFinite(number) ? number : undefined
  },
  flag: (value: unknown) => (typeof value === 'boolean' ? value : undefined),
  function: (value: unknown) => (typeof value === 'function' ? value : undefined),
  list: (value: unknown) => (Array.isArray(value) ? value : undefined),
  record: (value: unknown) =>
    value && typeof value === 'object' && !Array.isArray(value) ? value : undefined,
}

type Kind = keyof typeof read

type KindOf<Value> = Value extends string
  ? 'text'
  : Value extends number
    ? 'number'
    : Value extends boolean
      ? 'flag'
      : Value extends (...args: never[]) => unknown
        ? 'function'
        : Value extends readonly unknown[]
          ? 'list'
          : 'record'
