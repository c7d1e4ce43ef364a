import { reloadAppAsync } from 'expo'
import type { Restart } from './restartTypes'
import { storage } from './storage'

// The system still reports the old launch link after a restart. This mark outlives the restart, and
// means that the link has been handled.
const FRESH_START = 'freshStart'

export const restart: Restart = async ({ isFresh = false } = {}) => {
  if (isFresh) await storage.setItem(FRESH_START, 'true').catch(() => {})
  await reloadAppAsync()
}

/** Whether the launch link belongs to the previous start. Only the first call returns true. */
export const takeFreshStart = async (): Promise<boolean> => {
  const isFresh = (await storage.getItem(FRESH_START).catch(() => null)) !== null
  if (isFresh) await storage.removeItem(FRESH_START).catch(() => {})
  return isFresh
}
