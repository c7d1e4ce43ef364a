/**
 * Returns the list that a server has sent. Throws for null, for any other value and for a list that
 * contains null, so that the load fails before a screen renders them. An absent list stays
 * undefined: the caller decides what that means.
 */
export const readList = <List extends readonly unknown[] | undefined>(value: List | null): List => {
  if (value === undefined || (Array.isArray(value) && !value.includes(null))) return value as List
  throw new Error('The answer holds no list where one is expected')
}
