// For wrappers that find a record by a route parameter, which a link can set to any value.

export const getTextParam = (route: { params?: object } | undefined, name: string) => {
  const value = (route?.params as Record<string, unknown> | undefined)?.[name]
  return typeof value === 'string' ? value : undefined
}

/** Ignores inherited properties, so that the key "constructor" finds no record. */
export const pickOwn = <Value>(records: Record<string, Value>, key: string | undefined) =>
  key && Object.hasOwn(records, key) ? records[key] : undefined
