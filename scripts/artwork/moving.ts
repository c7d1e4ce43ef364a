import { athlete } from './athletes'
import { castOf, type Colors } from './cast'
import {
  bend,
  blob,
  box,
  filled,
  group,
  line,
  mix,
  oval,
  path,
  polygon,
  stroked,
  type Part,
  type Point,
} from './draw'
import { mark } from './marks'
import { mascot } from './mascot'
import { heart } from './objects'
import type { Size } from './output'
import { frontPerson } from './people'
import { house, onPage } from './scenery'
import { leadOf, leads, type Theme } from './scenes'
import { cloud, ink, mist, sun, tree } from './things'

// What moves. A scene is drawn for a moment from 0 to 1 and looks the same at both ends.

export interface MovingScene {
  size: Size
  seconds: number
  draw: (theme: Theme, moment: number) => Part[]
}

const turnOf = (moment: number) => moment * 2 * Math.PI

/** Comes in and goes out softly, so that its way back is never seen. */
const fade = (moment: number) => Math.max(0, Math.min(1, moment * 7 - 0.4, (1 - moment) * 5 - 0.4))

const backdrop = ({ primary }: Colors) =>
  filled(
    mix(primary, '#FFFFFF', 0.78),
    blob([125, 14], [196, 32], [236, 104], [222, 186], [140, 234], [48, 216], [12, 136], [36, 48]),
  )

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

/** The mark of a way that is run over: strokes that go by. */
const passing = (moment: number, color: string, y: number, laps: number) =>
  Array.from({ length: 4 }, (_, index) => {
    const time = (1 - ((moment * laps + index / 4) % 1)) % 1
    return group([stroked(color, 3, line([-9, 0], [9, 0]))], {
      at: [48 + time * 154, y],
      opacity: fade(time),
    })
  })

const road = box(28, 205, 194, 17, 8.5)

/** The member has won. */
export const victory: MovingScene = {
  size: [250, 250],
  seconds: 3,
  draw: (theme, moment) => [
    ...(theme.sport === 'walking' ? [] : [backdrop(theme.colors)]),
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
        [20, lift(0)],
        [60, lift(1.6)],
        [104, lift(3.2)],
        [150, lift(4.8)],
        [194, lift(6.4)],
        [230, lift(8)],
        [229, 190],
        [141, 239],
        [42, 222],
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

/** The member has not won, and goes on all the same. */
export const encouragement: MovingScene = {
  size: [250, 250],
  seconds: 3,
  draw: (theme, moment) => {
    const { sport, colors } = theme
    const wave = Math.sin(turnOf(moment) * 3)
    const waving: Point = [96, 64 + 18 * wave]
    switch (sport) {
      case 'running':
        return [
          backdrop(colors),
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
          backdrop(colors),
          filled('#76849C', road),
          ...passing(moment, '#FFFFFF', 214, 2),
          group(
            [
              athlete(sport, leadOf(theme), moment * 2, {
                lean: 16,
                head: -2,
                nearArm: waving,
                farArm: [66, 8],
                color: colors.secondary,
              }),
            ],
            { at: [116, 212], scale: 0.84 },
          ),
          ...hearts(moment, [196, 92]),
        ]
      case 'swimming':
        return [
          backdrop(colors),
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
  },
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

/** A letter with news leaves its envelope, and returns. */
export const newsletter: MovingScene = {
  size: [200, 200],
  seconds: 4,
  draw: ({ sport, colors }, moment) => {
    const { primary, secondary } = colors
    const soft = (start: number, end: number) => {
      const share = Math.max(0, Math.min(1, (moment - start) / (end - start)))
      return share * share * (3 - 2 * share)
    }
    const open = soft(0.04, 0.14) - soft(0.86, 0.96)
    const out = soft(0.14, 0.34) - soft(0.68, 0.86)
    const bob = 2.5 * Math.sin(turnOf(moment * 2))
    const flap = (share: number, color: string) =>
      group(
        [
          filled(
            color,
            ...path('M-64 0 L64 0 C62 6 8 46 4 49 C2 51 -2 51 -4 49 C-8 46 -62 6 -64 0 Z'),
          ),
        ],
        { at: [100, 92], scale: [1, share] },
      )
    const dark = mix(secondary, ink, 0.3)
    return [
      filled(
        mix(primary, '#FFFFFF', 0.78),
        blob([100, 8], [166, 26], [192, 90], [176, 158], [108, 188], [34, 170], [8, 104], [30, 36]),
      ),
      group(
        [
          flap(Math.min(0, 1 - 2 * open), dark),
          filled(dark, box(36, 90, 128, 80, 9)),
          group(
            [
              filled('#FFFFFF', box(50, 110, 100, 58, 6)),
              group([mark(sport, primary, '#FFFFFF')], { at: [74, 133], scale: 0.2 }),
              filled(ink, box(97, 121, 42, 6, 3)),
              filled(mist, box(97, 132, 42, 5, 2.5), box(97, 142, 30, 5, 2.5)),
              filled(mist, box(60, 155, 80, 5, 2.5)),
            ],
            { at: [0, -72 * out] },
          ),
          filled(
            primary,
            ...path(
              'M36 98 L100 142 L164 98 L164 161 C164 167 160 170 155 170 L45 170 C40 170 36 167 36 161 Z',
            ),
          ),
          filled(
            mix(primary, '#FFFFFF', 0.22),
            ...path(
              'M39 168 L92 130 C97 127 103 127 108 130 L161 168 C159 169.6 157 170 155 170 L45 170 C43 170 41 169.6 39 168 Z',
            ),
          ),
          flap(Math.max(0, 1 - 2 * open), secondary),
        ],
        { at: [0, bob] },
      ),
      ...[
        [34, 62],
        [168, 58],
        [158, 34],
      ].map(([x = 0, y = 0], index) =>
        group(
          [
            filled(
              sun,
              polygon(
                [0, -8],
                [2.2, -2.2],
                [8, 0],
                [2.2, 2.2],
                [0, 8],
                [-2.2, 2.2],
                [-8, 0],
                [-2.2, -2.2],
              ),
            ),
          ],
          {
            at: [x, y],
            scale: 0.55 + 0.45 * Math.sin(turnOf(moment * 2) + index * 2),
            opacity: Math.max(0, Math.min(1, out)),
          },
        ),
      ),
    ]
  },
}

/** Sport on its way into the phone's health record. Fills its square, since films have no holes. */
export const healthRecord: MovingScene = {
  size: [320, 320],
  seconds: 6,
  draw: (theme, moment) => {
    const { primary, secondary } = theme.colors
    const screen = box(92, 34, 136, 252, 17)
    const beat = Math.max(0, Math.sin(turnOf(moment * 6))) ** 3
    const filling = 0.5 - 0.5 * Math.cos(turnOf(moment))
    const float = (phase: number) => 3 * Math.sin(turnOf(moment + phase))
    const chip = (x: number, y: number, phase: number, content: Part[]) =>
      group(
        [
          filled(mix(secondary, ink, 0.35), box(-29, -25, 62, 58, 15)),
          filled('#FFFFFF', box(-31, -29, 62, 58, 15)),
          ...content,
        ],
        { at: [x, y + float(phase)] },
      )
    return [
      filled(primary, box(0, 0, 320, 320)),
      filled(mix(primary, '#FFFFFF', 0.12), oval(160, 160, 146)),
      filled(mix(primary, '#FFFFFF', 0.22), oval(160, 160, 112)),
      filled(ink, box(85, 27, 150, 266, 24)),
      group(
        [filled(mix(primary, '#FFFFFF', 0.8), box(90, 30, 140, 260)), ...landscape(theme, moment)],
        { clip: screen },
      ),
      filled(ink, box(138, 34, 44, 9, 4.5)),
      chip(62, 96, 0, [group([filled('#FF5C7A', heart(0, 1, 17))], { scale: 1 + 0.16 * beat })]),
      chip(262, 132, 0.3, [
        stroked('#E3E9F0', 7, oval(0, 0, 17)),
        stroked(sun, 7, arc(17, 0.04 + 0.9 * filling)),
      ]),
      chip(
        66,
        222,
        0.6,
        [0.3, 0.55, 0.42, 0.8].map((height, index) => {
          const size = 34 * Math.min(1, height + 0.16 * Math.sin(turnOf(moment * 2) + index * 1.4))
          return filled(
            index === 3 ? primary : mix(primary, '#FFFFFF', 0.5),
            box(-20 + index * 10.6, 17 - size, 8, size, 2.5),
          )
        }),
      ),
    ]
  },
}

const arc = (radius: number, share: number) => {
  const count = 24
  return line(
    ...Array.from({ length: count + 1 }, (_, index): Point => {
      const angle = (index / count) * share * 2 * Math.PI
      return [Math.sin(angle) * radius, -Math.cos(angle) * radius]
    }),
  )
}

/** What goes by behind the athlete on the phone's screen. Far things pass once, near things twice. */
const landscape = (theme: Theme, moment: number): Part[] => {
  const { sport, colors } = theme
  const tones = onPage(colors)
  const pass = (x: number, laps: number, length: number) =>
    60 + ((((x - moment * laps * length) % length) + length) % length)
  const hills = (y: number, height: number, laps: number, color: string) =>
    filled(
      color,
      blob(
        [40, 330],
        ...Array.from({ length: 17 }, (_, index): Point => [
          50 + index * 14,
          y - height * Math.sin((index / 8) * 2 * Math.PI + turnOf(moment * laps)),
        ]),
        [300, 330],
      ),
    )
  const sky = [
    filled(sun, oval(192, 82, 13)),
    ...[0, 120].map(x => cloud(pass(x, 1, 240), 84 + x / 5, 0.6, '#FFFFFF')),
  ]
  if (sport === 'swimming') {
    return [
      ...sky,
      hills(158, 4, 2, tones.far),
      group([athlete(sport, castOf(sport, colors)[4]!, moment * 4)], {
        at: [150, 172],
        scale: 0.66,
      }),
      group([hills(180, 4.5, 3, mix(colors.primary, '#FFFFFF', 0.2))], { opacity: 0.86 }),
      hills(226, 4, 2, mix(colors.primary, ink, 0.06)),
    ]
  }
  const isTown = sport === 'walking'
  return [
    ...sky,
    ...(isTown
      ? [0, 1, 2, 3, 4, 5].map(index =>
          house(
            pass(index * 40, 1, 240) - 20,
            70 + ((index * 37) % 50),
            34,
            tones.far,
            tones.sky,
            222,
          ),
        )
      : [hills(186, 12, 1, tones.far)]),
    filled(tones.near, box(80, 214, 160, 90)),
    ...[0, 130].map(x => tree(pass(x, 2, 260) - 10, 222, 0.9, tones.green)),
    filled(isTown ? '#9AA8BB' : tones.road, box(80, 222, 160, 80)),
    ...[0, 1, 2, 3].map(index =>
      stroked(
        '#FFFFFF',
        3,
        line([pass(index * 60, 4, 240), 256], [pass(index * 60, 4, 240) + 22, 256]),
      ),
    ),
    group([athlete(sport, castOf(sport, colors)[leads[sport]]!, moment * 6)], {
      at: [160, 238],
      scale: sport === 'cycling' ? 0.62 : 0.82,
    }),
  ]
}
