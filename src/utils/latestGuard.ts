/**
 * Creates a guard for calls that overlap, of which only the one that began last counts.
 *
 *     const isLatest = loads.begin()
 *     const answer = await load()
 *     if (isLatest()) show(answer)
 */
export const createLatestGuard = () => {
  let begun = 0
  return {
    begin: () => {
      const own = ++begun
      return () => own === begun
    },
    /** Makes every `isLatest` of a running call return false. */
    cancel: () => {
      begun++
    },
  }
}
