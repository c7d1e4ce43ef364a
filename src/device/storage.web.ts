import type { KeyValueStorage } from './storageTypes'

// Browsers throw when storage is full or switched off: as async functions these reject instead.
export const storage: KeyValueStorage = {
  getItem: async key => window.localStorage.getItem(key),
  setItem: async (key, value) => window.localStorage.setItem(key, value),
  removeItem: async key => window.localStorage.removeItem(key),
}
