/**
 * Parses a size such as 14, "14", "14px" or "8px 16px". Phones accept only numbers, and a browser
 * silently drops a padding of two values. Returns one number for each side, in the order of CSS.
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
