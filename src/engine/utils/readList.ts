/**
 * The list that a server has sent where one is expected. Null, any other value and a list that holds
 * null throw, so that the load fails and no screen meets them. An absent list stays absent: what that
 * means is the caller's to say.
 */
export const readList = <List extends readonly unknown[] | undefined>(value: List | null): List => {
  if (value === undefined || (Array.isArray(value) && !value.includes(null))) return value as List
  throw new Error('The answer holds no list where one is expected')
}
