/**
 * Returns the named params of a route, without those of another type. A link delivers only strings,
 * whatever the types promise: "false" is no flag, and a string cannot be called.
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

/**
 * Reads a flag that has to survive a browser's reload, after which the URL delivers it as a string.
 */
export const isFlagSet = (flag: unknown) => flag === true || flag === 'true'

const read = {
  text: (value: unknown) => (typeof value === 'string' ? value : undefined),
  /** The only type apart from text that a link can contain. */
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
