import type { KeyValueStorage } from './storageTypes'

// Browsers throw when storage is full: as async functions these reject instead.
export const storage: KeyValueStorage = {
  getItem: async key => getLocalStorage().getItem(key),
  setItem: async (key, value) => getLocalStorage().setItem(key, value),
  removeItem: async key => getLocalStorage().removeItem(key),
}

/** The values of a page whose browser blocks site data. They last until the page is closed. */
const memory = new Map<string, string>()

const memoryStorage: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> = {
  getItem: key => memory.get(key) ?? null,
  setItem: (key, value) => void memory.set(key, value),
  removeItem: key => void memory.delete(key),
}

const getLocalStorage = () => {
  try {
    return window.localStorage
  } catch {
    // The browser blocks site data.
    return memoryStorage
  }
}
