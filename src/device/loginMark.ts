import { storage } from './storage'

const BEGUN_AT = 'webLoginBegunAt'

/** Milliseconds that somebody may take to log in. */
const PATIENCE = 3_600_000

/**
 * Notes that the web login has been opened. Android may end the application while the browser lies over
 * it: the link with the answer then starts it anew.
 */
export const markLogin = async (): Promise<void> =>
  storage.setItem(BEGUN_AT, String(Date.now())).catch(() => {})

/** Whether a web login may still be answered. Asking ends the wait for it. */
export const takeLoginMark = async (): Promise<boolean> => {
  const begunAt = await storage.getItem(BEGUN_AT).catch(() => null)
  if (begunAt !== null) await storage.removeItem(BEGUN_AT).catch(() => {})
  return Date.now() - Number(begunAt) < PATIENCE
}
