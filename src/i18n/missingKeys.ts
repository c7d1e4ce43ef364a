/** The beginning of the console warning about a missing text. The browser tests look for it. */
export const MISSING_KEY = 'The catalogue has no text'

// Matches translation keys only, because `t` also receives names and titles from server records.
const KEY = /^[a-z][\w-]*\.[\w.-]*$/

const askedAbout = new Set<string>()

/** Suppresses the warning for a key that was checked with `exists`, whose text is optional. */
export const allowMissingKey = (key: string) => void askedAbout.add(key)

export const reportMissingKey = (key: string) => {
  if (KEY.test(key) && !askedAbout.has(key)) console.warn(`${MISSING_KEY} "${key}"`)
}
