/** A bundled font file. Its own name is also the name that it is loaded under. */
export interface FontFace {
  name: string
  weight: number
  /** The asset id that Metro returns for the file. */
  file: number
}

export const face = (weight: number, name: string, file: number): FontFace => ({
  weight,
  name,
  file,
})
