import { storage } from '@/device/storage'

/**
 * Returns the challenges with a payment that must still lead to the member's registration. They are
 * noted by themselves, since the secure storage does not list its keys.
 */
export const getNotedChallenges = async (userId: string): Promise<string[]> => {
  const stored = await storage.getItem(keyOf(userId))
  try {
    return JSON.parse(stored ?? '[]')
  } catch {
    return []
  }
}

let turn: Promise<unknown> = Promise.resolve()

/** Adds a challenge to the member's notes, or removes it. Rejects if the storage fails. */
export const noteChallenge = (userId: string, challengeId: string, isDue: boolean) => {
  const noted = turn.then(async () => {
    const noted = await getNotedChallenges(userId)
    if (noted.includes(challengeId) === isDue) return
    const others = noted.filter(id => id !== challengeId)
    const notes = isDue ? [...others, challengeId] : others
    if (notes.length) await storage.setItem(keyOf(userId), JSON.stringify(notes))
    else await storage.removeItem(keyOf(userId))
  })
  // Each change writes the whole list, so the next one waits.
  turn = noted.catch(() => {})
  return noted
}

const keyOf = (userId: string) => `openPayments.${userId}`
