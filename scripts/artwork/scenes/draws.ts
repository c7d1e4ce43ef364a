import { cushion, cushionColor } from '../scenery'
import { athlete } from '../athletes'
import { type Colors, castOf } from '../cast'
import {
  type Part,
  type Point,
  bend,
  blob,
  box,
  filled,
  group,
  line,
  mix,
  oval,
  stroked,
} from '../draw'
import { mascot } from '../mascot'
import { heart } from '../objects'
import { frontPerson } from '../people/frontPerson'
import { type MovingScene, type Theme, fade, leadOf, turnOf } from './scene'
import { sun } from '../things'

/** Shown to a member who has won a draw. */
export const victory: MovingScene = {
  size: [250, 250],
  seconds: 3,
  draw: (theme, moment) => [
    ...(theme.sport === 'walking' ? [] : [filled(cushionColor(theme.colors), cushion(250))]),
    ...confetti(theme.colors, moment),
    ...winner(theme, moment),
  ],
}

const winner = (theme: Theme, moment: number): Part[] => {
  const { sport, colors } = theme
  const hop = Math.abs(Math.sin(turnOf(moment) * 1.5))
  switch (sport) {
    case 'running':
      return [
        filled('#76849C', road),
        ...passing(moment, '#FFFFFF', 214, 3),
        ...tapeEnds(colors, moment),
        group(
          [
            athlete(sport, leadOf(theme), moment * 4, {
              lean: 3,
              head: -6,
              nearArm: [134, 10],
              farArm: [222, -10],
            }),
          ],
          { at: [124, 212], scale: 0.92 },
        ),
        tape(colors),
      ]
    case 'cycling':
      return [
        filled('#76849C', road),
        ...passing(moment, '#FFFFFF', 214, 3),
        group(
          [
            athlete(sport, leadOf(theme), moment * 3, {
              lean: 4,
              head: -4,
              nearArm: [132, 12],
              farArm: [222, -12],
              color: colors.secondary,
            }),
          ],
          { at: [118, 212], scale: 0.84 },
        ),
      ]
    case 'swimming':
      return [
        ...inWater(
          theme,
          moment,
          { leftArm: [152 + 8 * hop, 14], rightArm: [152 + 8 * hop, 14] },
          16 * hop,
        ),
      ]
    case 'walking':
      return [
        mascot(
          colors.primary,
          {
            leftArm: [
              [-48, -22],
              [-72, -38 - 8 * hop],
              [-80, -66 - 6 * hop],
            ],
            rightArm: [
              [48, -22],
              [72, -38 - 8 * hop],
              [80, -66 - 6 * hop],
            ],
            leftFoot: [-24 - 8 * hop, 86 - 4 * hop],
            rightFoot: [24 + 8 * hop, 86 - 4 * hop],
            isLaughing: true,
          },
          [125, 138 - 26 * hop],
        ),
      ]
  }
}

/** The finishing tape, whose ends fly behind the runner. */
const tapeEnds = ({ primary, secondary }: Colors, moment: number) =>
  [secondary, primary].map((color, index) => {
    const wave = (phase: number) => 5 * Math.sin(turnOf(moment * 3) + phase + index * 2)
    const y = 100 + index * 4
    return stroked(
      color,
      7,
      bend(
        [128, y - 3],
        [100, y + 2 + wave(0) / 3],
        [72, y + 4 + index * 9 + wave(1)],
        [38, y + 8 + index * 20 + wave(2.2)],
      ),
    )
  })

const tape = ({ primary }: Colors) => stroked(primary, 7, bend([115, 104], [126, 104], [138, 100]))

/** Shown to a member who has not won a draw: somebody who goes on all the same. */
export const encouragement: MovingScene = {
  size: [250, 250],
  seconds: 3,
  draw: (theme, moment) => [
    ...(theme.sport === 'walking' ? [] : [filled(cushionColor(theme.colors), cushion(250))]),
    ...optimist(theme, moment),
  ],
}

const optimist = (theme: Theme, moment: number): Part[] => {
  const { sport, colors } = theme
  const wave = Math.sin(turnOf(moment) * 3)
  const waving: Point = [96, 64 + 18 * wave]
  switch (sport) {
    case 'running':
      return [
        filled('#76849C', road),
        ...passing(moment, '#FFFFFF', 214, 2),
        group([athlete(sport, leadOf(theme), moment * 3, { lean: 4, nearArm: waving })], {
          at: [116, 212],
          scale: 0.92,
        }),
        ...hearts(moment, [186, 96]),
      ]
    case 'cycling':
      return [
        filled('#76849C', road),
        ...passing(moment, '#FFFFFF', 214, 2),
        group(
          [
            athlete(sport, leadOf(theme), moment * 2, {
              lean: 42,
              head: -2,
              nearArm: [waving[0] + 14, waving[1]],
              color: colors.secondary,
            }),
          ],
          { at: [116, 212], scale: 0.84 },
        ),
        ...hearts(moment, [196, 92]),
      ]
    case 'swimming':
      return [
        ...inWater(
          theme,
          moment,
          { leftArm: [30, 10], rightArm: [140 + 10 * wave, 20] },
          3 * Math.sin(turnOf(moment)),
        ),
        ...hearts(moment, [60, 96]),
      ]
    case 'walking':
      return [
        mascot(
          colors.primary,
          {
            leftArm: [
              [-48, 8],
              [-70, 24],
              [-62, 44],
            ],
            rightArm: [
              [48, -14],
              [74, -26],
              [84 + 8 * wave, -54],
            ],
            wink: Math.max(0, Math.min(1, 2.4 - Math.abs(moment - 0.5) * 16)),
            tilt: 5 * Math.sin(turnOf(moment)),
          },
          [118, 140],
        ),
        ...hearts(moment, [44, 70]),
      ]
  }
}

const hearts = (moment: number, [x, y]: Point) =>
  [0, 0.5].map((start, index) => {
    const time = (moment + start) % 1
    return group([filled('#FF5C7A', heart(0, 0, 12 - index * 3))], {
      at: [x + 8 * Math.sin(turnOf(time)) + index * 10, y + 18 - 60 * time],
      scale: 0.6 + 0.5 * Math.min(1, time * 3),
      opacity: fade(time),
    })
  })

const confetti = ({ primary, secondary }: Colors, moment: number) =>
  Array.from({ length: 16 }, (_, index) => {
    const time = (moment + ((index * 7) % 16) / 16) % 1
    const color = [sun, primary, '#FF8FA3', secondary, '#5CC8FF'][index % 5]!
    const x = 18 + ((index * 61) % 214)
    return group(
      [index % 3 ? filled(color, box(-5.4, -3, 10.8, 6, 1.4)) : filled(color, oval(0, 0, 4.2))],
      {
        at: [x + 9 * Math.sin(turnOf(time * 2) + index), -4 + time * 226],
        turn: 360 * time * (index % 2 ? 1 : -1),
        opacity: fade(time),
      },
    )
  })

/** The dashes of a road that pass by while somebody moves along it. */
const passing = (moment: number, color: string, y: number, laps: number) =>
  Array.from({ length: 4 }, (_, index) => {
    const time = (1 - ((moment * laps + index / 4) % 1)) % 1
    return group([stroked(color, 3, line([-9, 0], [9, 0]))], {
      at: [48 + time * 154, y],
      opacity: fade(time),
    })
  })

const road = box(28, 205, 194, 17, 8.5)

const inWater = (
  { sport, colors }: Theme,
  moment: number,
  pose: Parameters<typeof frontPerson>[1],
  up: number,
) => {
  const look = castOf(sport, colors)[4]!
  const surface = (y: number, phase: number, color: string) => {
    const lift = (x: number) => y + 4.5 * Math.sin(turnOf(moment + phase) + x)
    return filled(
      color,
      blob(
        [15, lift(0)],
        [60, lift(1.6)],
        [104, lift(3.2)],
        [150, lift(4.8)],
        [194, lift(6.4)],
        [235, lift(8)],
        [223, 199],
        [136, 238],
        [41, 215],
      ),
    )
  }
  return [
    surface(150, 0, mix(colors.primary, '#FFFFFF', 0.5)),
    frontPerson(look, { ...pose, isHalf: true }, { at: [125, 188 - up], scale: 1.12 }),
    surface(176, 0.45, mix(colors.primary, '#FFFFFF', 0.16)),
    ...[0, 1, 2, 3, 4, 5].map(index => {
      const time = (moment * 3 + index / 6) % 1
      const side = index % 2 ? 1 : -1
      return group([filled('#FFFFFF', oval(0, 0, 3.6, 4.6))], {
        at: [125 + side * (34 + time * 30 + index * 3), 176 - 70 * time * (1 - time) * 2],
        opacity: fade(time),
      })
    }),
  ]
}
