/**
 * Themes and callers write sizes as numbers and as texts: 14, "14", "14px", and paddings such as
 * "8px 16px". Phones take only numbers, and a browser drops a padding of two values without a word.
 * Gives one number for each side, in the order in which styles of the web name them.
 */
export const toPoints = (size: number | string | null | undefined): Sides => {
  const values = String(size ?? '')
    .split(' ')
    .map(parseFloat)
    .filter(Number.isFinite)
  const [top = 0, right = top, bottom = top, left = right] = values
  return [top, right, bottom, left]
}

type Sides = [top: number, right: number, bottom: number, left: number]
