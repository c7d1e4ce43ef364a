/** Each record once, in the place where it came first. */
export const withoutRepeats = <Item extends { id: string }>(items: Item[]) => {
  const seen = new Set<string>()
  return items.filter(({ id }) => !seen.has(id) && seen.add(id))
}
