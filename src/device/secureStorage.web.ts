// A browser has no safer place for a page's values than its own storage.
export { storage as secureStorage } from './storage'
