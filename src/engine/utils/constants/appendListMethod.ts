export type Listed<T> = T & { readonly list: () => T[keyof T][] }

/**
 * Adds `list`, which gives the record's values, to the record itself. It is hidden from
 * enumeration: the country pickers would otherwise offer a country named "list".
 */
export function appendListMethod<const T extends object>(record: T = {} as T): Listed<T> {
  if (!('list' in record)) {
    Object.defineProperty(record, 'list', { value: () => Object.values(record) })
  }
  return record as Listed<T>
}
