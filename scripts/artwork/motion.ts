import type { Point } from './draw'
import { sizes } from './people/look'
import type { SidePose } from './people/sidePerson'
import { bicycleSizes } from './things'

type Key = readonly [moment: number, ...values: number[]]

/**
 * Interpolates a repeating movement: a smooth curve through the keys that ends where it starts.
 * Moments go from 0 to 1.
 */
const cycle = (keys: readonly Key[], moment: number): number[] => {
  const time = ((moment % 1) + 1) % 1
  const next = keys.findIndex(([start]) => start > time)
  const index = (next === -1 ? keys.length : next) - 1
  const at = (position: number): Key => {
    const round = Math.floor(position / keys.length)
    const [start, ...values] = keys[position - round * keys.length]!
    return [start + round, ...values]
  }
  const [before, from, to, after] = [at(index - 1), at(index), at(index + 1), at(index + 2)]
  const span = to[0] - from[0]
  const share = (time - from[0]) / span
  return from.slice(1).map((start, position) => {
    const value = (key: Key) => key[position + 1]!
    const end = value(to)
    const slopeIn = ((end - value(before)) / (to[0] - before[0])) * span
    const slopeOut = ((value(after) - start) / (after[0] - from[0])) * span
    const [s2, s3] = [share ** 2, share ** 3]
    return (
      start * (2 * s3 - 3 * s2 + 1) +
      slopeIn * (s3 - 2 * s2 + share) +
      end * (3 * s2 - 2 * s3) +
      slopeOut * (s3 - s2)
    )
  })
}

const runningLeg: Key[] = [
  [0, 28, 14, 4],
  [0.12, 10, 32, 14],
  [0.26, -12, 20, 4],
  [0.36, -28, 20, -24],
  [0.48, -20, 80, -30],
  [0.62, 18, 112, -20],
  [0.78, 54, 92, -6],
  [0.9, 46, 40, 2],
]

const walkingLeg: Key[] = [
  [0, 22, 3, 10],
  [0.14, 14, 13, 0],
  [0.34, -4, 5, 4],
  [0.5, -21, 9, 2],
  [0.6, -17, 36, -16],
  [0.76, 12, 58, -8],
  [0.89, 25, 24, 4],
]

const legAt = (keys: Key[], moment: number) => cycle(keys, moment) as [number, number, number]

export const running = (moment: number): SidePose => {
  const swing = Math.cos(moment * 2 * Math.PI)
  return {
    lean: 9,
    nearLeg: legAt(runningLeg, moment),
    farLeg: legAt(runningLeg, moment + 0.5),
    nearArm: [-8 - 42 * swing, 96 - 12 * swing] as Point,
    farArm: [-8 + 42 * swing, 96 + 12 * swing] as Point,
  }
}

export const walking = (moment: number): SidePose => {
  const swing = Math.cos(moment * 2 * Math.PI)
  return {
    lean: 2,
    nearLeg: legAt(walkingLeg, moment),
    farLeg: legAt(walkingLeg, moment + 0.5),
    nearArm: [-2 - 24 * swing, 20 - 8 * swing] as Point,
    farArm: [-2 + 24 * swing, 20 + 8 * swing] as Point,
  }
}

/** Bends a limb of two bones so that its end reaches the target. Degrees from straight down. */
const reach = (from: Point, to: Point, [upper, lower]: Point, side: 1 | -1) => {
  const [x, y] = [to[0] - from[0], to[1] - from[1]]
  const far = Math.min(Math.hypot(x, y), upper + lower - 0.01)
  const aim = Math.atan2(x, y)
  const inner = Math.acos((upper ** 2 + far ** 2 - lower ** 2) / (2 * upper * far))
  const joint = Math.acos((upper ** 2 + lower ** 2 - far ** 2) / (2 * upper * lower))
  const degrees = 180 / Math.PI
  return [(aim + side * inner) * degrees, 180 - joint * degrees] as const
}

/** A cyclist's pose during one full turn of the crank. The hip joint is at 0, 0. */
export const riding = (moment: number, lean = 48): SidePose => {
  const { crank, hands, hip } = bicycleSizes
  const { forearm, shank, thigh, torso, upperArm } = sizes
  const legAtAngle = (turn: number): SidePose['nearLeg'] => {
    const angle = turn * 2 * Math.PI
    const sole = 4 - 6 * Math.cos(angle)
    const ankle: Point = [
      -Math.sin(angle) * crank - hip[0] - 5,
      Math.cos(angle) * crank - hip[1] - 10,
    ]
    const [up, knee] = reach([0, 0], ankle, [thigh, shank], 1)
    return [up, knee, knee - up - sole]
  }
  const tilt = (lean * Math.PI) / 180
  const [sx, sy] = [1, 4 - torso]
  const shoulder: Point = [
    sx * Math.cos(tilt) - sy * Math.sin(tilt),
    sx * Math.sin(tilt) + sy * Math.cos(tilt),
  ]
  const grip: Point = [hands[0] - hip[0], hands[1] - hip[1]]
  const [swing, elbow] = reach(shoulder, grip, [upperArm, forearm + 4], -1)
  const arm: Point = [swing + lean, elbow]
  return {
    lean,
    head: 0,
    nearLeg: legAtAngle(moment),
    farLeg: legAtAngle(moment + 0.5),
    nearArm: arm,
    farArm: [arm[0] + 4, arm[1]],
  }
}

/** Front crawl: the person lies on the water, head to the right. */
export const swimming = (moment: number): SidePose => {
  const armAt = (time: number) => {
    const [bendOfElbow = 0] = cycle(
      [
        [0, 0],
        [0.25, 40],
        [0.5, 10],
        [0.7, -75],
        [0.88, -50],
      ],
      time,
    )
    return [180 - 360 * time, bendOfElbow] as Point
  }
  const kick = (time: number) => {
    const beat = Math.sin(time * 6 * Math.PI)
    return [5 * beat, 9 - 7 * beat, -62] as const
  }
  return {
    lean: 0,
    head: -24,
    nearArm: armAt(moment),
    farArm: armAt(moment + 0.5),
    nearLeg: kick(moment),
    farLeg: kick(moment + 1 / 6),
  }
}
