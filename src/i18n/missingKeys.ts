/** What the browser tests look for in the console. */
export const MISSING_KEY = 'The catalogue has no text'

// Names and titles from the servers' records pass through `t` too.
const KEY = /^[a-z][\w-]*\.[\w.-]*$/

const askedAbout = new Set<string>()

/** Who asks whether a key exists is ready to do without it. */
export const allowMissingKey = (key: string) => void askedAbout.add(key)

export const reportMissingKey = (key: string) => {
  if (KEY.test(key) && !askedAbout.has(key)) console.warn(`${MISSING_KEY} "${key}"`)
}
