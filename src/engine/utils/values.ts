export type Json = string | number | boolean | null | JsonArray | { [key: string]: Json }
export type JsonArray = Json[]
export type NonEmptyArray<T> = [T, ...T[]]
export type PartialRecord<Key extends PropertyKey, Value> = Partial<Record<Key, Value>>
export type RecursivePartial<T> = { [Key in keyof T]?: RecursivePartial<T[Key]> }

/** Keys joined by dots; a list index stands in brackets: "[0].points.score". */
export type Path = string

/** The type of the field at a path of plain keys; unknown behind a list index. */
export type FieldAtPath<T, P extends Path> = P extends `${infer Key}.${infer Rest}`
  ? Key extends keyof T
    ? FieldAtPath<NonNullable<T[Key]>, Rest>
    : unknown
  : P extends keyof T
    ? T[P]
    : unknown

/** The type of the field at a path if a fallback replaces an absent value. */
export type InferredFieldAtPath<T, P extends Path> = Exclude<FieldAtPath<T, P>, undefined>

/** For filters that drop absent entries. Null counts as present. */
export const notUndefined = <T>(value: T | undefined): value is T => value !== undefined

/** Servers write null for a field that they lack. Defaults cover only a field that is absent. */
export const withoutNulls = <T extends object>(record: T | null | undefined): T =>
  Object.fromEntries(Object.entries(record ?? {}).filter(([, value]) => value !== null)) as T

/**
 * Like `withoutNulls`, but at every depth. Lists lose their null entries. React elements stay as they
 * are.
 */
export const withoutNullsInside = <Value>(value: Value): Value => {
  if (typeof value !== 'object' || value === null || '$$typeof' in value) return value
  const parts = Object.entries(withoutNulls(value)).map(
    ([key, part]) => [key, withoutNullsInside(part)] as const,
  )
  return (Array.isArray(value) ? parts.map(([, part]) => part) : Object.fromEntries(parts)) as Value
}

export const keepSetOption = (value: unknown): boolean => Boolean(value)

/** Returns the fallback only for an absent value: null at the path is a value. */
export function getValueAtPath<T, P extends Path, Fallback = undefined>(
  record: T,
  path: P,
  fallback?: Fallback,
): InferredFieldAtPath<NonNullable<T>, P> | Fallback {
  const keys = path.match(/[^.[\]]+/g) ?? []
  const value = keys.reduce<unknown>(
    (found, key) => (found as Record<string, unknown> | null | undefined)?.[key],
    record,
  )
  return (value === undefined || record === null ? fallback : value) as
    InferredFieldAtPath<NonNullable<T>, P> | Fallback
}

export const typePredicates = { notUndefined, keepSetOption }
export const typeUtils = { getValueAtPath }
