/**
 * Of several calls that overlap, only the one begun last counts.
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
    /** None of the calls that are under way counts any more. */
    cancel: () => {
      begun++
    },
  }
}
