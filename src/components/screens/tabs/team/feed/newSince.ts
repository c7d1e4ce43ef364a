/**
 * Returns the new items of a newest-first list: those before the first item that `earlier`
 * contains.
 */
export const newSince = <Item extends { id: string }>(earlier: Item[], items: Item[]) => {
  const known = items.findIndex(({ id }) => earlier.some(item => item.id === id))
  return known < 0 ? items : items.slice(0, known)
}
