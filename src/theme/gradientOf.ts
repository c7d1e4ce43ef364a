type Colors = [start: string, end: string, ...further: string[]]

/**
 * Returns at least two colours, as a gradient view needs. A single colour or the fallback is
 * repeated.
 */
export const gradientOf = (colors: readonly string[] | undefined, fallback: string): Colors => {
  const [start = fallback, end = start, ...further] = colors ?? []
  return [start, end, ...further]
}
