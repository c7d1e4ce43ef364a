import * as SecureStore from 'expo-secure-store'
import { storage } from './storage'
import type { KeyValueStorage } from './storageTypes'

// The step task runs in the background, often while the phone is locked.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK }

/**
 * The phone's encrypted storage. A value that an earlier version left in plain storage is moved
 * here before the first use of its name.
 */
export const secureStorage: KeyValueStorage = {
  getItem: async key => {
    await takeOver(key)
    return SecureStore.getItemAsync(key, options)
  },
  setItem: async (key, value) => {
    await takeOver(key)
    await SecureStore.setItemAsync(key, value, options)
  },
  removeItem: async key => {
    await takeOver(key)
    await SecureStore.deleteItemAsync(key, options)
  },
}

const takeovers = new Map<string, Promise<void>>()

// All callers wait for the same move: a value removed meanwhile must not come back.
const takeOver = (key: string) => {
  const running = takeovers.get(key)
  if (running) return running
  const started = move(key).catch(error => {
    takeovers.delete(key)
    throw error
  })
  takeovers.set(key, started)
  return started
}

const move = async (key: string) => {
  await forgetEarlierInstallation(key)
  const plain = await storage.getItem(key)
  if (plain === null) return
  if ((await SecureStore.getItemAsync(key, options)) === null) {
    await SecureStore.setItemAsync(key, plain, options)
  }
  await storage.removeItem(key)
}

/**
 * iOS keeps these values when the application is deleted, and copies them to a new phone, where
 * they would sign in whoever installs the application next. Plain storage is empty after an
 * installation, so a missing mark there shows that the value is an old one.
 */
const forgetEarlierInstallation = async (key: string) => {
  const mark = `${key}.installed`
  if ((await storage.getItem(mark)) !== null) return
  await SecureStore.deleteItemAsync(key, options)
  await storage.setItem(mark, 'true')
}
