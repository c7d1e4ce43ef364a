export type Listed<T> = T & { readonly list: () => T[keyof T][] }

/**
 * Adds a `list` method that returns the record's values. It is not enumerable: otherwise the
 * country pickers would offer a country named "list".
 */
export function appendListMethod<const T extends object>(record: T = {} as T): Listed<T> {
  if (!('list' in record)) {
    Object.defineProperty(record, 'list', { value: () => Object.values(record) })
  }
  return record as Listed<T>
}
