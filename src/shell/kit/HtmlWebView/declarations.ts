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
 * several values, as for dark mode, and they can contain others. Each variable is filled in only once,
 * since they can refer to each other.
 */
export const readVariables = (html: string) => {
  const variables = new Map<string, Set<string>>()
  for (const [, name, value] of html.matchAll(/[\s;"'{](--[\w-]+)\s*:([^;"'{}]+)/g))
    variables.set(name!, (variables.get(name!) ?? new Set()).add(value!))
  return (value: string) => {
    const filledIn = new Set<string>()
    const fillIn = (_: string, name: string, fallback = '') => {
      const values = variables.get(name)
      if (!values) return fallback
      const isFirst = !filledIn.has(name)
      filledIn.add(name)
      return isFirst ? Array.from(values).join(' ') : ''
    }
    let filled = value
    while (VARIABLE.test(filled)) filled = filled.replace(VARIABLE, fillIn)
    return filled
  }
}

/** Matches the outer one of variables within each other, since the inner one is its fallback. */
const VARIABLE =
  /var\(\s*(--[\w-]+)\s*(?:,((?:[^()]|\((?:[^()]|\((?:[^()]|\([^()]*\))*\))*\))*))?\)/
