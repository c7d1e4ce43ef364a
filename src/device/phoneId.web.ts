const KEY = 'phoneId'

/** A browser has no id of its own: it keeps one that we make up. */
export const getPhoneId = (): string | undefined => {
  try {
    const stored = localStorage.getItem(KEY)
    if (stored) return stored
    const id = crypto.getRandomValues(new Uint32Array(4)).join('-')
    localStorage.setItem(KEY, id)
    return id
  } catch {
    // Storage is full or switched off.
    return undefined
  }
}
