export type Color = [red: number, green: number, blue: number]

/**
 * One layer of a drawing. The middle of the picture is (0, 0) and its shorter side is 1 long.
 * `distance` is negative inside the shape and positive outside of it.
 */
export interface Shape {
  distance: (x: number, y: number) => number
  color: Color | ((y: number) => Color)
  opacity?: number
}

export const white: Color = [255, 255, 255]
export const everywhere = () => -1

// Math.hypot is many times slower.
const length = (x: number, y: number) => Math.sqrt(x * x + y * y)

export const circle = (cx: number, cy: number, radius: number) => (x: number, y: number) =>
  length(x - cx, y - cy) - radius

export const ring =
  (cx: number, cy: number, radius: number, thickness: number) => (x: number, y: number) =>
    Math.abs(length(x - cx, y - cy) - radius) - thickness

export const box =
  (cx: number, cy: number, halfWidth: number, halfHeight: number, corner: number) =>
  (x: number, y: number) => {
    const dx = Math.abs(x - cx) - halfWidth + corner
    const dy = Math.abs(y - cy) - halfHeight + corner
    return length(Math.max(dx, 0), Math.max(dy, 0)) + Math.min(Math.max(dx, dy), 0) - corner
  }

export const star =
  (cx: number, cy: number, radius: number, points: number) => (x: number, y: number) => {
    const angle = Math.atan2(x - cx, cy - y)
    const step = (2 * Math.PI) / points
    const fromTip = Math.abs(angle - Math.round(angle / step) * step) / (step / 2)
    const inner = points > 8 ? 0.86 : 0.5
    return length(x - cx, y - cy) - radius * (1 - (1 - inner) * fromTip)
  }

/** A vertical gradient between two colours. */
export function downwards(from: Color, to: Color) {
  const [red, green, blue] = from.map((value, channel) => to[channel]! - value) as Color
  return (y: number): Color => {
    const share = Math.min(Math.max(y + 0.5, 0), 1)
    return [from[0] + red * share, from[1] + green * share, from[2] + blue * share]
  }
}

export function hsl(hue: number, saturation: number, lightness: number): Color {
  const light = lightness / 100
  const spread = (saturation / 100) * Math.min(light, 1 - light)
  return [0, 8, 4].map(offset => {
    const k = (offset + (hue + 360) / 30) % 12
    return 255 * (light - spread * Math.max(-1, Math.min(k - 3, 9 - k, 1)))
  }) as Color
}

/** A thick stroke with round ends. */
export const line =
  (fromX: number, fromY: number, toX: number, toY: number, halfWidth: number) =>
  (x: number, y: number) => {
    const [dx, dy] = [toX - fromX, toY - fromY]
    const along = ((x - fromX) * dx + (y - fromY) * dy) / (dx * dx + dy * dy)
    const share = Math.min(Math.max(along, 0), 1)
    return length(x - fromX - share * dx, y - fromY - share * dy) - halfWidth
  }

/** A triangle that stands on its base, with its tip at `tipX`, `tipY`. */
export const triangle =
  (tipX: number, tipY: number, halfWidth: number, height: number) => (x: number, y: number) =>
    Math.max(
      (Math.abs(x - tipX) * height - (y - tipY) * halfWidth) / length(halfWidth, height),
      y - tipY - height,
    )

/** Lines through points, each path as x, y, x, y and so on. */
export const strokes = (color: Color, halfWidth: number, ...paths: number[][]): Shape[] =>
  paths.flatMap(path =>
    Array.from({ length: path.length / 2 - 1 }, (_, index) => {
      const [fromX = 0, fromY = 0, toX = 0, toY = 0] = path.slice(index * 2)
      return { distance: line(fromX, fromY, toX, toY, halfWidth), color }
    }),
  )

export const ink = hsl(228, 35, 18)
