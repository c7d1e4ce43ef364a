/** A packaged font file. It keeps its own name, under which it is also loaded. */
export interface FontFace {
  name: string
  weight: number
  /** What the bundler gives for the file. */
  file: number
}

export const face = (weight: number, name: string, file: number): FontFace => ({
  weight,
  name,
  file,
})
