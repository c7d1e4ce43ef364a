// For wrappers that find a record by a parameter of the route, which a link may fill with anything.

export const getTextParam = (route: { params?: object } | undefined, name: string) => {
  const value = (route?.params as Record<string, unknown> | undefined)?.[name]
  return typeof value === 'string' ? value : undefined
}

/** "constructor" names no record. */
export const pickOwn = <Value>(records: Record<string, Value>, key: string | undefined) =>
  key && Object.hasOwn(records, key) ? records[key] : undefined
