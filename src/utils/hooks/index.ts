/** Hooks that do not depend on the store, the navigation or the theme. */
export { useIsMounted } from './useIsMounted'
export { useLatest } from './useLatest'
export { useLatestGuard } from './useLatestGuard'
export { useOneAtATime } from './useOneAtATime'
export { useRead } from './useRead'
export { useSearch } from './useSearch'
