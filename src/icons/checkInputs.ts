export type InputChecks = Readonly<Record<string, 'number' | 'text' | 'optional text'>>

const sizeChecks = { width: 'number', height: 'number', scale: 'number' } as const

export const checks = {
  size: sizeChecks,
  sizeAndColor: { ...sizeChecks, color: 'text' },
  sizeAndOptionalColor: { ...sizeChecks, color: 'optional text' },
} satisfies Record<string, InputChecks>

const warned = new Set<string>()

/** Warns about a prop of the wrong type, once for each icon and prop. Only for development builds. */
export const checkInputs = (icon: string, inputs: object, inputChecks: InputChecks) => {
  const values = inputs as Record<string, unknown>
  for (const [input, expected] of Object.entries(inputChecks)) {
    const value = values[input]
    // A missing prop gets its default value.
    if (value === undefined || (value === null && expected === 'optional text')) continue
    if (typeof value === (expected === 'number' ? 'number' : 'string')) continue
    const key = `${icon}.${input}`
    if (warned.has(key)) continue
    warned.add(key)
    // Names only the type: converting a value to text can throw, and a check must not break the icon.
    const found = value === null ? 'null' : typeof value
    console.warn(`${icon}: "${input}" should be a ${expected}, not ${found}`)
  }
}
