/**
 * Creates a value outside the store. Components follow it with `useSyncExternalStore`, which takes
 * `subscribe` and `get`.
 */
export const createObservable = <Value>(value: Value) => {
  const listeners = new Set<() => void>()
  return {
    get: () => value,
    set: (next: Value) => {
      value = next
      listeners.forEach(tell => tell())
    },
    subscribe: (tell: () => void) => {
      listeners.add(tell)
      return () => void listeners.delete(tell)
    },
  }
}
