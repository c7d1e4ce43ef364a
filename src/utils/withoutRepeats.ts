/** Each record once, in the place where it came first: pages shift when the server gains a record. */
export const withoutRepeats = <Item>(items: readonly Item[], key: keyof Item) => {
  const seen = new Set<unknown>()
  return items.filter(item => !seen.has(item[key]) && seen.add(item[key]))
}
