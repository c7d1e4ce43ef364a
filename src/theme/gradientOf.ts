type Colors = [start: string, end: string, ...further: string[]]

/** Colours for a gradient view, which needs at least two. An absent or empty list is all fallback. */
export const gradientOf = (colors: readonly string[] | undefined, fallback: string): Colors => {
  const [start = fallback, end = start, ...further] = colors ?? []
  return [start, end, ...further]
}
