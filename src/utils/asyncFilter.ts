/** Filters a list with an asynchronous predicate, which is called for one element after the other. */
export const asyncFilter = async <Element>(
  list: readonly Element[],
  predicate: (element: Element) => Promise<unknown>,
): Promise<Element[]> => {
  const kept: Element[] = []
  for (const element of list) {
    if (await predicate(element)) kept.push(element)
  }
  return kept
}
