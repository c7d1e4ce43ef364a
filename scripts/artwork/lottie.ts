import { isGroup, type Curve, type Group, type Part, type Shape } from './draw'
import type { Size } from './output'

// Converts a moving scene to a Lottie animation. The scene is drawn at many moments. Values that
// stay the same are written once. For the others, only those keyframes remain that interpolation
// between their neighbours would miss.

const rate = 60
/** Frames between two moments at which the scene is drawn. */
const step = 3

type Value = readonly number[]

export const toLottie = (
  scene: (moment: number) => readonly Part[],
  [w, h]: Size,
  seconds: number,
) => {
  const end = seconds * rate
  const times = Array.from({ length: end / step + 1 }, (_, index) => index * step)
  const moments = times.map(time => scene(time / end))
  const shapes = moments[0]!.map((_, index) =>
    write(
      moments.map(parts => parts[index]!),
      times,
    ),
  )
  const still = {
    o: fixed([100]),
    r: fixed([0]),
    p: fixed([0, 0]),
    a: fixed([0, 0]),
    s: fixed([100, 100]),
  }
  const layer = { ty: 4, ind: 1, ip: 0, op: end, st: 0, sr: 1, ks: still, shapes: shapes.reverse() }
  return { v: '5.7.0', fr: rate, ip: 0, op: end, w, h, ddd: 0, assets: [], layers: [layer] }
}

/** Converts one part, which is given for every moment. */
const write = (parts: readonly Part[], times: readonly number[]): object => {
  const [first] = parts
  if (!first || !isGroup(first)) return writeShape(parts as Shape[], times)
  const groups = parts as Group[]
  if (first.clip) throw new Error('A vector animation cannot clip.')
  const content = first.parts.map((_, index) =>
    write(
      groups.map(group => group.parts[index]!),
      times,
    ),
  )
  const over = (read: (group: Group) => Value) => animate(groups.map(read), times)
  return {
    ty: 'gr',
    it: [
      ...content.reverse(),
      {
        ty: 'tr',
        p: over(({ x, y }) => [x, y]),
        a: fixed([0, 0]),
        s: over(({ scale }) => scale.map(share => share * 100)),
        r: over(({ turn }) => [turn]),
        o: over(({ opacity }) => [opacity * 100]),
      },
    ],
  }
}

const writeShape = (shapes: readonly Shape[], times: readonly number[]) => {
  const { curves, fill, stroke, width } = shapes[0]!
  const color = (text: string) =>
    fixed(
      [1, 3, 5].map(position => parseInt(text.slice(position, position + 2), 16) / 255).concat(1),
      3,
    )
  return {
    ty: 'gr',
    it: [
      ...curves.map((_, index) => ({
        ty: 'sh',
        ks: outline(
          shapes.map(shape => shape.curves[index]!),
          times,
        ),
      })),
      fill
        ? { ty: 'fl', r: 1, o: fixed([100]), c: color(fill) }
        : { ty: 'st', lc: 2, lj: 2, o: fixed([100]), w: fixed([width ?? 1]), c: color(stroke!) },
      {
        ty: 'tr',
        p: fixed([0, 0]),
        a: fixed([0, 0]),
        s: fixed([100, 100]),
        r: fixed([0]),
        o: fixed([100]),
      },
    ],
  }
}

const outline = (curves: readonly Curve[], times: readonly number[]) => {
  const flat = curves.map(({ points, into, out }) => [...points, ...into, ...out].flat())
  const shape = (values: Value) => {
    const pairs = Array.from({ length: values.length / 2 }, (_, index) => [
      round(values[index * 2]!),
      round(values[index * 2 + 1]!),
    ])
    const count = pairs.length / 3
    return {
      c: curves[0]!.isClosed,
      v: pairs.slice(0, count),
      i: pairs.slice(count, 2 * count),
      o: pairs.slice(2 * count),
    }
  }
  const kept = needed(flat, 0.25)
  if (kept.length === 1) return { a: 0, k: shape(flat[0]!) }
  return { a: 1, k: kept.map(index => ({ t: times[index], s: [shape(flat[index]!)], ...evenly })) }
}

const animate = (values: readonly Value[], times: readonly number[]) => {
  const kept = needed(values, 0.35)
  if (kept.length === 1) return fixed(values[0]!)
  return {
    a: 1,
    k: kept.map(index => ({
      t: times[index],
      s: values[index]!.map(value => round(value, 1)),
      ...evenly,
    })),
  }
}

const evenly = { i: { x: 1, y: 1 }, o: { x: 0, y: 0 } }

const fixed = (value: Value, digits = 2) => ({
  a: 0,
  k: value.length === 1 ? round(value[0]!, digits) : value.map(part => round(part, digits)),
})

const round = (value: number, digits = 2) => Math.round(value * 10 ** digits) / 10 ** digits

/**
 * Returns the indexes of the values that are needed as keyframes, so that the interpolated values
 * stay within the tolerance.
 */
const needed = (values: readonly Value[], tolerance: number): number[] => {
  const last = values.length - 1
  const farthest = (start: number, end: number) => {
    let [worst, at] = [tolerance, -1]
    for (let index = start + 1; index < end; index++) {
      const share = (index - start) / (end - start)
      const miss = values[index]!.reduce((most, value, position) => {
        const [from, to] = [values[start]![position]!, values[end]![position]!]
        return Math.max(most, Math.abs(value - from - (to - from) * share))
      }, 0)
      if (miss > worst) [worst, at] = [miss, index]
    }
    return at
  }
  const between = (start: number, end: number): number[] => {
    const at = farthest(start, end)
    return at === -1 ? [] : [...between(start, at), at, ...between(at, end)]
  }
  const inner = between(0, last)
  const isStill =
    !inner.length &&
    values[last]!.every((value, index) => Math.abs(value - values[0]![index]!) < 0.01)
  return isStill ? [0] : [0, ...inner, last]
}
