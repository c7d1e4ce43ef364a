import { weakMapMemoize } from 'reselect'

/** Lets pale text be read on any ground. */
export const DARK_EDGE = 'text-shadow:0 0 1px #000,0 0 1px #000'

/** Replaces each `style` attribute in a piece of HTML, and each block of rules in a `<style>` element. */
export const replaceDeclarations = (html: string, replace: (block: string) => string): string =>
  html.replace(/\sstyle\s*=\s*(?:"[^"]*"|'[^']*')|<style[\s\S]*?<\/style>/gi, style =>
    style.startsWith('<') ? style.replace(/\{[^{}]*\}/g, replace) : replace(style),
  )

/** Adds a declaration to a block where any other of the block wins. */
export const prepend = (block: string, declaration: string): string =>
  block.replace(/["'{]/, start => `${start}${declaration};`)

/**
 * Returns a function that replaces the CSS variables of a piece of HTML in a value. A variable can have
 * several values, as for dark mode. They can refer to other variables, even in a circle, so those that do
 * are filled in only once for each value.
 */
export const readVariables = (html: string) => {
  const values = new Map<string, Set<string>>()
  for (const [, name, value] of html.matchAll(/[\s;"'{](--[\w-]+)\s*:([^;"'{}]+)/g))
    values.set(name!, (values.get(name!) ?? new Set()).add(value!))
  const variables = new Map(Array.from(values, ([name, all]) => [name, Array.from(all).join(' ')]))
  // Thousands of variables with thousands of values would freeze the application.
  let room = 1_000_000
  return weakMapMemoize((value: string) => {
    const filledIn = new Set<string>()
    const fillIn = (_: string, name: string, fallback = '') => {
      const found = variables.get(name)
      if (found === undefined) return fallback
      if (filledIn.has(name) && found.includes('var(')) return ''
      filledIn.add(name)
      room -= found.length
      return room < 0 ? '' : found
    }
    let filled = value
    for (let depth = 0; depth < 9; depth++) filled = filled.replace(VARIABLE, fillIn)
    return filled
  })
}

/** Matches the outer one of variables within each other, since the inner one is its fallback. */
const VARIABLE =
  /var\(\s*(--[\w-]+)\s*(?:,((?:[^()]|\((?:[^()]|\((?:[^()]|\([^()]*\))*\))*\))*))?\)/g
