type Fields = Record<string, unknown>

/**
 * Returns the change of the metadata that writes each value at its dotted path. Saving replaces
 * whole top-level keys, so the change repeats what is stored beside a nested value.
 */
export const changeAtPaths = (
  stored: Fields,
  values: [path: string | undefined, value: unknown][],
) => {
  const change: Fields = {}
  for (const [path, value] of values) {
    if (!path) continue
    const [key = '', ...rest] = path.split('.')
    change[key] = withValue(change[key] ?? stored[key], rest, value)
  }
  return change
}

const withValue = (held: unknown, [key, ...rest]: string[], value: unknown): unknown => {
  if (key === undefined) return value
  const fields = (typeof held === 'object' && held) || {}
  return { ...fields, [key]: withValue((fields as Fields)[key], rest, value) }
}
