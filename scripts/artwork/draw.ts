// Every picture is a tree of groups and shapes. Outlines are always curves, so that the same tree
// becomes a picture, a frame of a video or a moment of a vector animation.

export type Point = readonly [x: number, y: number]

/** `into` and `out` are the handles of each point, measured from it. */
export interface Curve {
  isClosed: boolean
  points: Point[]
  into: Point[]
  out: Point[]
}

export interface Shape {
  curves: Curve[]
  fill?: string
  stroke?: string
  width?: number
}

export interface Group {
  parts: Part[]
  x: number
  y: number
  /** Degrees, clockwise. */
  turn: number
  scale: Point
  opacity: number
  /** Hides what lies outside of this curve. Not for vector animations. */
  clip?: Curve
  /**
   * Makes the group a mask: this colour shows where its parts are white. Only for pictures, once in
   * each.
   */
  stencilFor?: string
}

export type Part = Shape | Group

export const isGroup = (part: Part): part is Group => 'parts' in part

/** Parts that move together. The first one lies at the bottom. */
export const group = (
  parts: readonly (Part | false | undefined)[],
  {
    at = [0, 0],
    turn = 0,
    scale = 1,
    opacity = 1,
    clip,
  }: { at?: Point; turn?: number; scale?: number | Point; opacity?: number; clip?: Curve } = {},
): Group => ({
  parts: parts.filter(part => !!part),
  x: at[0],
  y: at[1],
  turn,
  scale: typeof scale === 'number' ? [scale, scale] : scale,
  opacity,
  clip,
})

export const filled = (fill: string, ...curves: Curve[]): Shape => ({ curves, fill })

/** Ends and corners are round. */
export const stroked = (stroke: string, width: number, ...curves: Curve[]): Shape => ({
  curves,
  stroke,
  width,
})

/** Length of a handle for a quarter of a circle, as a share of the radius. */
const quarter = 0.5523

export const oval = (x: number, y: number, rx: number, ry = rx): Curve => {
  const [hx, hy] = [rx * quarter, ry * quarter]
  return {
    isClosed: true,
    points: [
      [x, y - ry],
      [x + rx, y],
      [x, y + ry],
      [x - rx, y],
    ],
    into: [
      [-hx, 0],
      [0, -hy],
      [hx, 0],
      [0, hy],
    ],
    out: [
      [hx, 0],
      [0, hy],
      [-hx, 0],
      [0, -hy],
    ],
  }
}

export const box = (x: number, y: number, width: number, height: number, radius = 0): Curve => {
  const r = Math.min(radius, width / 2, height / 2)
  if (!r) return polygon([x, y], [x + width, y], [x + width, y + height], [x, y + height])
  const h = r * quarter
  const [right, bottom] = [x + width, y + height]
  return {
    isClosed: true,
    points: [
      [x + r, y],
      [right - r, y],
      [right, y + r],
      [right, bottom - r],
      [right - r, bottom],
      [x + r, bottom],
      [x, bottom - r],
      [x, y + r],
    ],
    into: [[-h, 0], none, [0, -h], none, [h, 0], none, [0, h], none],
    out: [none, [h, 0], none, [0, h], none, [-h, 0], none, [0, -h]],
  }
}

const none: Point = [0, 0]

const straight = (points: readonly Point[], isClosed: boolean): Curve => ({
  isClosed,
  points: [...points],
  into: points.map(() => none),
  out: points.map(() => none),
})

export const polygon = (...points: Point[]) => straight(points, true)
export const line = (...points: Point[]) => straight(points, false)

/** A soft curve through all points. */
const soft = (points: readonly Point[], isClosed: boolean): Curve => {
  const at = (index: number) =>
    points[
      isClosed
        ? (index + points.length) % points.length
        : Math.min(Math.max(index, 0), points.length - 1)
    ]!
  const pull = (index: number, side: 1 | -1): Point => {
    const [before, point, after] = [at(index - 1), at(index), at(index + 1)]
    const span = distance(before, after) || 1
    const reach = distance(point, side === 1 ? after : before) / span / 2.9
    return [side * (after[0] - before[0]) * reach, side * (after[1] - before[1]) * reach]
  }
  return {
    isClosed,
    points: [...points],
    into: points.map((_, index) => pull(index, -1)),
    out: points.map((_, index) => pull(index, 1)),
  }
}

export const blob = (...points: Point[]) => soft(points, true)
export const bend = (...points: Point[]) => soft(points, false)

/** Reads the commands M, L, C, Q and Z of a path, all with absolute positions. */
export const path = (text: string): Curve[] => {
  const curves: Curve[] = []
  for (const [, command = '', rest = ''] of text.matchAll(/([MLCQZ])([^MLCQZ]*)/g)) {
    const numbers = (rest.match(/-?[\d.]+/g) ?? []).map(Number)
    const points = numbers.flatMap((value, index): Point[] =>
      index % 2 ? [] : [[value, numbers[index + 1]!]],
    )
    if (command === 'M') curves.push({ isClosed: false, points: [], into: [], out: [] })
    const curve = curves.at(-1)!
    const size = { M: 1, L: 1, C: 3, Q: 2, Z: 0 }[command] ?? 0
    for (let index = 0; size && index < points.length; index += size) {
      const end = points[index + size - 1]!
      const last = curve.points.at(-1) ?? end
      const pull = size === 2 ? 2 / 3 : 1
      if (size > 1) {
        const [first, second] = [points[index]!, points[index + size - 2]!]
        curve.out[curve.out.length - 1] = [(first[0] - last[0]) * pull, (first[1] - last[1]) * pull]
        curve.into.push([(second[0] - end[0]) * pull, (second[1] - end[1]) * pull])
      } else curve.into.push(none)
      curve.points.push(end)
      curve.out.push(none)
    }
    if (command === 'Z') close(curve)
  }
  return curves
}

const close = (curve: Curve) => {
  curve.isClosed = true
  if (curve.points.length > 1 && distance(curve.points[0]!, curve.points.at(-1)!) < 0.01) {
    curve.points.pop()
    curve.out.pop()
    curve.into[0] = curve.into.pop()!
  }
}

/** A limb that hangs down from its joint. The radii are those of its thickness, from end to end. */
export const limb = (length: number, ...radii: number[]): Curve => {
  const [first = 1, last = first] = [radii[0], radii.at(-1)]
  const step = length / (radii.length - 1 || 1)
  const side = radii.map((radius, index) => {
    const isInside = index > 0 && index < radii.length - 1
    const lean = isInside ? (radii[index + 1]! - radii[index - 1]!) / 6 : 0
    return { radius, y: index * step, lean }
  })
  const points: Point[] = [[0, -first]]
  const into: Point[] = [[-first * quarter, 0]]
  const out: Point[] = [[first * quarter, 0]]
  side.forEach(({ radius, y, lean }, index) => {
    points.push([radius, y])
    into.push(index ? [-lean, -step / 3] : [0, -first * quarter])
    out.push(index < side.length - 1 ? [lean, step / 3] : [0, last * quarter])
  })
  points.push([0, length + last])
  into.push([last * quarter, 0])
  out.push([-last * quarter, 0])
  side.toReversed().forEach(({ radius, y, lean }, index) => {
    points.push([-radius, y])
    into.push(index ? [-lean, step / 3] : [0, last * quarter])
    out.push(index < side.length - 1 ? [lean, -step / 3] : [0, -first * quarter])
  })
  return { isClosed: true, points, into, out }
}

export const distance = (a: Point, b: Point) => Math.hypot(a[0] - b[0], a[1] - b[1])

/** Mixes two colours. `share` is the part of the second one, from 0 to 1. */
export const mix = (from: string, to: string, share: number) =>
  `#${[1, 3, 5]
    .map(position => {
      const [a, b] = [from, to].map(color => parseInt(color.slice(position, position + 2), 16))
      return Math.round(a! + (b! - a!) * share)
        .toString(16)
        .padStart(2, '0')
    })
    .join('')}`
