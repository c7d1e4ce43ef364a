/** Lets pale text be read on any ground. */
export const DARK_EDGE = 'text-shadow:0 0 1px #000,0 0 1px #000'

/** Replaces each `style` attribute in a piece of HTML, and each block of rules in a `<style>` element. */
export const replaceDeclarations = (html: string, replace: (block: string) => string): string =>
  html.replace(/\sstyle\s*=\s*(?:"[^"]*"|'[^']*')|<style[\s\S]*?(?:<\/style>|$)/gi, style =>
    style.startsWith('<') ? style.replace(/\{[^{}]*\}/g, replace) : replace(style),
  )

/** Adds a declaration to a block where any other of the block wins. */
export const prepend = (block: string, declaration: string): string =>
  block.replace(/["'{]/, start => `${start}${declaration};`)

/**
 * Returns a function that replaces the CSS variables of a piece of HTML in a value. A variable can have
 * several values, as for dark mode. They can refer to other variables, even in a circle, so that their
 * depth and length are limited.
 */
export const readVariables = (html: string) => {
  const values = new Map<string, Set<string>>()
  for (const [, name, value] of html.matchAll(/[\s;"'{](--[\w-]+)\s*:([^;"'{}]+)/g))
    values.set(name!, (values.get(name!) ?? new Set()).add(value!))
  const variables = Array.from(values, ([name, all]) => {
    // Several figures make no colour.
    const colors = Array.from(all).filter(value => all.size === 1 || /#|\b[a-z]/i.test(value))
    return [name, colors.join(' ')] as const
  })
  let filledIn = new Map<string, string>()
  const fillIn = (value: string): string =>
    value
      .replace(VARIABLE, (_, name: string, other = '') => filledIn.get(name) ?? fillIn(other))
      .slice(0, value.length + 1000)
  for (let depth = 0; depth < 9; depth++)
    filledIn = new Map(variables.map(([name, value]) => [name, fillIn(value)]))
  return fillIn
}

/** Matches the outer one of variables within each other, since the inner one is its fallback. */
const VARIABLE =
  /var\(\s*(--[\w-]+)\s*(?:,((?:[^()]|\((?:[^()]|\((?:[^()]|\([^()]*\))*\))*\))*))?\)/g
