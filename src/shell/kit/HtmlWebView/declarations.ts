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
 * several values, as for dark mode.
 */
export const readVariables = (html: string) => {
  const variables = new Map<string, string>()
  for (const [, name, value] of html.matchAll(/[\s;"'{](--[\w-]+)\s*:([^;"'{}]+)/g))
    variables.set(name!, `${variables.get(name!) ?? ''} ${value}`)
  const replaceOnce = (value: string) =>
    value.replace(VARIABLE, (_, name, fallback = '') => variables.get(name) ?? fallback)
  // The value of a variable can be another one.
  return (value: string) => replaceOnce(replaceOnce(replaceOnce(value)))
}

const VARIABLE = /var\(\s*(--[\w-]+)\s*(?:,([^()]*(?:\([^()]*\)[^()]*)*))?\)/g
