export type Verb = 'DELETE' | 'GET' | 'POST' | 'PUT'

/**
 * An endpoint in one line: "GET /groups[/{id}]?client={clientId}{?limit,per_page=perPage}".
 *
 * `{name}` is replaced by the encoded argument of that name. A part in square brackets is left out
 * if its argument is missing. `{?...}` at the end lists the query keys. Each takes the argument of
 * its own name, or the one named after "=", and is left out if that is missing. `name*` adds all
 * keys of that argument, which is an object, and they override the keys before them.
 */
export type Route = `${Verb} ${string}`

type PathValue = string | number
type QueryValue = PathValue | boolean | Date | readonly PathValue[] | null

/** The arguments that a route takes. */
export type Arguments<Text> = Text extends `${infer Path}{?${infer Keys}}`
  ? PathArguments<Path> & { [name in Exclude<Listed<Keys>, `${string}*`>]?: QueryValue } & {
      [name in Listed<Keys> as name extends `${infer Record}*` ? Record : never]?: object
    }
  : PathArguments<Text>

type PathArguments<Path> = Path extends `${infer Before}[${infer Piece}]${infer After}`
  ? PathArguments<`${Before}${After}`> & { [name in Placeholders<Piece>]?: PathValue | null }
  : { [name in Placeholders<Path>]: PathValue }

type Placeholders<Text> = Text extends `${string}{${infer Name}}${infer Rest}`
  ? Name | Placeholders<Rest>
  : never

type Listed<Keys> = Keys extends `${infer Key},${infer Rest}`
  ? Listed<Key> | Listed<Rest>
  : Keys extends `${string}=${infer Name}`
    ? Name
    : Keys

export const fillRoute = (route: Route, values: Record<string, unknown>) => {
  const [, verb, template, keys] = /^(\w+) (.*?)(?:\{\?(.*)\})?$/.exec(route)!
  return {
    verb: verb as Verb,
    path: fillPath(template!, values),
    params: keys ? pickValues(keys.split(','), values) : undefined,
  }
}

/** Returns the values of the given keys, which are written as in a route's query. */
export const pickValues = (keys: readonly string[], values: Record<string, unknown>) => {
  const picked: Record<string, unknown> = {}
  for (const key of keys) {
    const [name = '', argument = name] = key.split('=')
    if (name.endsWith('*')) Object.assign(picked, values[name.slice(0, -1)])
    else picked[name] = values[argument]
  }
  return picked
}

/**
 * The only function that inserts values into paths. Ids come from links and codes from what members
 * type, and none may lead to another endpoint.
 */
export const fillPath = (template: string, values: Record<string, unknown>) => {
  const isGiven = (name: string) => !isMissing(values[name])
  const [path = '', ...query] = template
    .replace(/\[(.*?)\]/g, (_, piece: string) => (namesIn(piece).every(isGiven) ? piece : ''))
    .split('?')
  const fill = (text: string, encode: (value: unknown, name: string) => string) =>
    text.replace(placeholder, (_, name: string) => encode(values[name], name))
  return [fill(path, encodeSegment), ...query.map(text => fill(text, encodeValue))].join('?')
}

const placeholder = /\{(\w+)\}/g

const namesIn = (text: string) => [...text.matchAll(placeholder)].map(([, name]) => name!)

const isMissing = (value: unknown) => value === undefined || value === null || value === ''

const encodeValue = (value: unknown) => (isMissing(value) ? '' : encodeURIComponent(String(value)))

const encodeSegment = (value: unknown, name: string) => {
  // Dots cannot be encoded, and a missing value would shift the segments after it.
  if (isMissing(value) || value === '.' || value === '..')
    throw new Error(`"${value ?? ''}" cannot stand in a path as ${name}`)
  return encodeURIComponent(String(value))
}
