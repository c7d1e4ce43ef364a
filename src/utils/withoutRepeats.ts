/**
 * Keeps only the first record for each value of `key`. Pages overlap when the server gets a new
 * record between two requests.
 */
export const withoutRepeats = <Item>(items: readonly Item[], key: keyof Item) => {
  const seen = new Set<unknown>()
  return items.filter(item => !seen.has(item[key]) && seen.add(item[key]))
}
