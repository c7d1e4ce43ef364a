import type { VectorAnimationData } from '@/device/vectorAnimationTypes'

// The few parts that our vector animations are built from. Times are frames, 60 a second.

/** A point, a factor for each side in percent, or one number. */
type Value = number | readonly number[]
export type Frames = readonly (readonly [time: number, value: Value])[]
type Changing = Value | { frames: Frames }

type Line = readonly (readonly [x: number, y: number])[]

/** A value that moves from one frame to the next, with easing at both ends. */
export const moving = (...frames: Frames) => ({ frames })

/** The parts are listed as they lie: the first on top. */
export const animation = (
  [w, h]: readonly [number, number],
  duration: number,
  parts: readonly object[],
): VectorAnimationData => ({
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: duration,
  w,
  h,
  ddd: 0,
  assets: [],
  layers: parts.map((part, index) => ({
    ddd: 0,
    ty: 4,
    ind: index + 1,
    ip: 0,
    op: duration,
    st: 0,
    sr: 1,
    bm: 0,
    ao: 0,
    ks: transform({}),
    shapes: [part],
  })),
})

interface Transform {
  position?: Changing
  /** The point around which the shapes turn and scale. */
  anchor?: readonly number[]
  scale?: Changing
  turn?: Changing
  opacity?: Changing
}

/** Shapes that move together. */
export const group = (shapes: readonly object[], move: Transform = {}) => ({
  ty: 'gr',
  it: [...shapes, { ty: 'tr', ...transform(move), sk: fixed(0), sa: fixed(0) }],
})

export const disc = (x: number, y: number, radius: number, color: string) =>
  group([{ ty: 'el', d: 1, p: fixed([x, y]), s: fixed([2 * radius, 2 * radius]) }, fill(color)])

export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  color: string,
) =>
  group([
    {
      ty: 'rc',
      d: 1,
      p: fixed([x + width / 2, y + height / 2]),
      s: fixed([width, height]),
      r: fixed(radius),
    },
    fill(color),
  ])

/** A round stroke through the points. `drawn` is the part of it that is seen, in percent. */
export const line = (points: Line, width: number, color: string, drawn: Changing = 100) =>
  group([path(points), trim(drawn), stroke(width, color)])

/** A line whose points move. All frames have the same number of points. */
export const movingLine = (
  frames: readonly (readonly [time: number, points: Line])[],
  width: number,
  color: string,
) =>
  group([
    { ty: 'sh', ks: keyframes(frames.map(([time, points]) => [time, [bezier(points)]] as const)) },
    stroke(width, color),
  ])

export const ring = (x: number, y: number, radius: number, width: number, color: string) =>
  group([
    { ty: 'el', d: 1, p: fixed([x, y]), s: fixed([2 * radius, 2 * radius]) },
    stroke(width, color),
  ])

export const area = (points: Line, color: string) => group([path(points, true), fill(color)])

const path = (points: Line, isClosed = false) => ({ ty: 'sh', ks: fixed(bezier(points, isClosed)) })

const bezier = (points: Line, isClosed = false) => ({
  c: isClosed,
  v: points,
  i: points.map(() => [0, 0]),
  o: points.map(() => [0, 0]),
})

const trim = (drawn: Changing) => ({
  ty: 'tm',
  m: 1,
  s: fixed(0),
  e: changing(drawn),
  o: fixed(0),
})

const fill = (color: string) => ({ ty: 'fl', r: 1, o: fixed(100), c: fixed(colorOf(color)) })

const stroke = (width: number, color: string) => ({
  ty: 'st',
  lc: 2,
  lj: 2,
  o: fixed(100),
  w: fixed(width),
  c: fixed(colorOf(color)),
})

const transform = ({
  position = [0, 0],
  anchor = [0, 0],
  scale = [100, 100],
  turn = 0,
  opacity = 100,
}: Transform) => ({
  p: changing(position),
  a: fixed(anchor),
  s: changing(scale),
  r: changing(turn),
  o: changing(opacity),
})

const changing = (value: Changing) =>
  typeof value === 'object' && 'frames' in value
    ? keyframes(value.frames.map(([time, at]) => [time, typeof at === 'number' ? [at] : at]))
    : fixed(value)

const fixed = (k: unknown) => ({ a: 0, k })

const keyframes = (frames: readonly (readonly [time: number, value: unknown])[]) => ({
  a: 1,
  k: frames.map(([t, s]) => ({ t, s, i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } })),
})

const colorOf = (color: string) =>
  [1, 3, 5].map(position => parseInt(color.slice(position, position + 2), 16) / 255).concat(1)
