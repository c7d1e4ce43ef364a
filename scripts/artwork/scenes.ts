import { athlete } from './athletes'
import { castOf, type Colors, type Sport } from './cast'
import { bend, blob, box, filled, group, line, mix, oval, path, stroked, type Part } from './draw'
import type { Size } from './output'
import { noSignal, onPage, onPrimary, scenery, skyline } from './scenery'
import { frontPerson, sidePerson, type FrontPose, type Look, type SidePose } from './people'
import { mark, markColor } from './marks'
import { cup, footprint, heart, phone, sneaker, star, watch } from './objects'
import { bicycle, cloud, ink, mist, sun, tree } from './things'

export interface Theme {
  sport: Sport
  colors: Colors
}

export interface Scene {
  size: Size
  draw: (theme: Theme) => Part[]
}

/** Who plays the lead. */
export const leads: Record<Sport, number> = { running: 1, cycling: 2, swimming: 4, walking: 3 }

export const leadOf = ({ sport, colors }: Theme): Look => ({
  ...castOf(sport, colors)[leads[sport]]!,
  ...(sport === 'swimming' ? {} : { top: '#FFFFFF', shoes: sun }),
})

/** The sport goes on without a signal. Lies on the primary colour. */
export const offline: Scene = {
  size: [344, 252],
  draw: ({ sport, colors }) => {
    const lead = leadOf({ sport, colors })
    const isInWater = sport === 'swimming'
    const person = group(
      [athlete(sport, lead, isInWater ? 0.8 : sport === 'cycling' ? 0.1 : 0.93)],
      {
        at: [isInWater ? -20 : -34, isInWater ? -34 : 12],
        scale: isInWater ? 1.24 : 1.08,
      },
    )
    return [
      group([scenery(sport, onPrimary(colors), [person], [104, -112])], {
        at: [172, 220],
        scale: 0.92,
      }),
      noSignal(276, 46, 0.94, mix(colors.deep, ink, 0.35)),
    ]
  },
}

/** A group of people before a start. */
export const beforeStart: Scene = {
  size: [390, 240],
  draw: theme => {
    const { sport, colors } = theme
    const people = sport === 'cycling' ? cyclistsAtStart(theme) : runnersAtStart(theme)
    return [group([scenery(sport, onPage(colors), [gate(colors), ...people])], { at: [195, 204] })]
  },
}

const gate = ({ primary, secondary }: Colors) =>
  group([
    filled(secondary, box(-128, -150, 11, 156, 4), box(117, -150, 11, 156, 4)),
    filled(primary, box(-140, -176, 280, 34, 8)),
    group(
      [-1, 1].flatMap(side =>
        [0, 1, 2, 3, 4, 5].map(index =>
          filled(
            index % 2 ? ink : '#FFFFFF',
            box(side * 120 - 15 + (index % 3) * 10, -169 + Math.floor(index / 3) * 10, 10, 10),
          ),
        ),
      ),
    ),
  ])

const stand = (look: Look, x: number, pose: FrontPose, y = 12) =>
  frontPerson(look, pose, { at: [x, y - 97 * 0.8], scale: 0.8 })

const standAside = (look: Look, x: number, pose: SidePose, flip: 1 | -1 = 1, y = 12, drop = 0) =>
  sidePerson(look, pose, { at: [x, y - (97 - drop) * 0.8], scale: [0.8 * flip, 0.8] })

const runnersAtStart = ({ sport, colors }: Theme) => {
  const [a, b, c, d, e] = castOf(sport, colors) as [Look, Look, Look, Look, Look]
  return [
    standAside(a, -134, {
      lean: 0,
      nearArm: [-34, 8],
      farArm: [70, 20],
      nearLeg: [-4, 128, -30],
      farLeg: [1, 2],
    }),
    stand(b, -68, { leftArm: [14, 12], rightArm: [150, 14], head: 4 }),
    stand(c, 2, { leftArm: [52, -98], rightArm: [52, -98] }),
    stand(d, 70, { leftArm: [12, 8], rightArm: [16, 12], head: -5 }),
    standAside(
      e,
      128,
      { lean: 12, nearArm: [2, 40], farArm: [14, 30], nearLeg: [58, 62], farLeg: [-36, 6, -24] },
      -1,
      12,
      16,
    ),
  ]
}

const cyclistsAtStart = ({ sport, colors }: Theme) => {
  const [a, b, c, d] = castOf(sport, colors) as [Look, Look, Look, Look]
  const frames = [colors.secondary, sun]
  const [hipX, hipY] = [8, -69]
  const astride = [a, c].map((look, index) => {
    const between = [group([bicycle(frames[index]!, 0.13 + index * 0.4)], { at: [-hipX, -hipY] })]
    const pose = {
      lean: 14,
      nearArm: [38, 30],
      farArm: [42, 26],
      nearLeg: [3, 6],
      farLeg: [12, 12],
      between,
    } as const
    const flip = index ? -1 : 1
    return sidePerson(
      look,
      { ...pose, between },
      { at: [flip * -104, 12 - 100 * 0.76], scale: [0.76 * flip, 0.76] },
    )
  })
  return [
    stand(b, -26, { leftArm: [14, 10], rightArm: [14, 10], head: 4 }),
    stand(d, 32, { leftArm: [150, 14], rightArm: [50, -96], head: -3 }),
    ...astride,
  ]
}

/** A group out in town. Lies on the secondary colour, low and wide. */
export const townGroup: Scene = {
  size: [390, 100],
  draw: ({ sport, colors }) => {
    const cast = castOf(sport, colors).map((look, index) => ({
      ...look,
      top: ['#FFFFFF', sun, '#9DE0D0', '#FF8F70', '#FFFFFF', sun][index]!,
      bottom: ['#1E1B4B', '#C9D3E6', '#1E1B4B', '#C9D3E6', '#1E1B4B', '#C9D3E6'][index]!,
      shoes: index % 2 ? '#FFFFFF' : sun,
    })) as [Look, Look, Look, Look, Look, Look]
    const [a, b, c, d, e, f] = cast
    const far = mix(colors.secondary, colors.primary, 0.75)
    const at = (x: number, part: Part) => group([part], { at: [x, 92], scale: 0.44 })
    const front = (look: Look, pose: FrontPose) => frontPerson(look, pose, { at: [0, -97] })
    return [
      skyline(390, 92, far, colors.secondary),
      filled(mix(colors.primary, '#FFFFFF', 0.25), box(8, 91, 374, 4, 2)),
      at(44, athlete(sport, a, 0.02)),
      at(106, athlete(sport, b, 0.45)),
      at(166, front(c, { leftArm: [14, 10], rightArm: [46, -92] })),
      at(206, front(d, { leftArm: [14, 8], rightArm: [150, 14], head: 4 })),
      at(246, front(e, { leftArm: [46, -92], rightArm: [14, 10] })),
      group([athlete(sport, f, 0.96)], { at: [322, 92], scale: [-0.44, 0.44] }),
    ]
  },
}

/** A watch and a phone that are not connected. */
export const unconnected: Scene = {
  size: [200, 200],
  draw: ({ sport, colors }) => [
    disc(colors),
    group(
      [
        phone(colors, [
          group([mark(sport, '#9AA8BA', '#F6F8FB')], { at: [0, -12], scale: 0.35 }),
          filled('#D5DDE6', box(-21, 24, 42, 6.4, 3.2), box(-14, 36, 28, 6.4, 3.2)),
        ]),
      ],
      { at: [62, 96], turn: -7 },
    ),
    group([watch(colors, [stroked('#52617C', 4, oval(0, 0, 13))])], { at: [146, 92], turn: 9 }),
    ...cable(colors),
  ],
}

const disc = ({ primary }: Colors) =>
  filled(
    mix(primary, '#FFFFFF', 0.78),
    blob([100, 8], [166, 26], [192, 90], [176, 158], [108, 188], [34, 170], [8, 104], [30, 36]),
  )

/** A plug that hangs beside its socket. */
const cable = ({ primary, secondary }: Colors) => {
  const spark = [-34, 0, 34].map(turn =>
    group([stroked(sun, 3.4, line([0, -9], [0, -15]))], { at: [107, 163], turn }),
  )
  return [
    stroked(ink, 4, bend([60, 152], [58, 172], [76, 178], [90, 172])),
    group(
      [
        filled(secondary, box(-4, -7, 15, 14, 4)),
        stroked(ink, 3, line([12, -3.4], [17, -3.4]), line([12, 3.4], [17, 3.4])),
      ],
      { at: [88, 172], turn: -16 },
    ),
    stroked(ink, 4, bend([150, 146], [154, 168], [142, 178], [127, 172])),
    group([filled(primary, box(-11, -8, 15, 16, 4))], { at: [127, 172], turn: 14 }),
    ...spark,
  ]
}

/** A phone and a watch that tell each other everything. */
export const exchange: Scene = {
  size: [200, 200],
  draw: ({ colors }) => [
    disc(colors),
    group([phone(colors, bars(colors))], { at: [62, 100], turn: -7, scale: 0.96 }),
    group(
      [
        watch(colors, [
          stroked('#52617C', 4.4, oval(0, 0, 13)),
          stroked(sun, 4.4, ...path('M0 -13 C7.2 -13 13 -7.2 13 0 C13 7.2 7.2 13 0 13')),
        ]),
      ],
      { at: [147, 100], turn: 9 },
    ),
    ...[0, 180].map(turn =>
      group(
        [
          stroked(turn ? colors.primary : ink, 5, bend([-26, 6], [0, -5], [24, 4])),
          stroked(turn ? colors.primary : ink, 5, line([14, -5], [25, 4.4], [12, 11])),
        ],
        { at: [turn ? 118 : 112, turn ? 172 : 27], turn },
      ),
    ),
  ],
}

const bars = ({ primary, secondary }: Colors) => [
  ...[18, 30, 24, 42].map((height, index) =>
    filled(
      index === 3 ? primary : mix(secondary, '#FFFFFF', 0.5),
      box(-25 + index * 13.4, 30 - height, 10, height, 3),
    ),
  ),
  filled(primary, heart(0, -34, 11)),
]

/** A phone that counts no steps. */
export const uncounted: Scene = {
  size: [200, 200],
  draw: ({ colors }) => [
    disc(colors),
    group(
      [
        phone(colors, [
          ...Array.from({ length: 12 }, (_, index) =>
            group([stroked('#B7C3D1', 4.6, line([-1.6, -23], [1.6, -23]))], {
              at: [0, -10],
              turn: index * 30,
            }),
          ),
          group([footprint(-7, 4, -6, '#B7C3D1'), footprint(7, -6, 6, '#B7C3D1')], {
            at: [0, -9],
            scale: 0.9,
          }),
          filled('#DDE4EC', box(-22, 28, 44, 7, 3.5), box(-14, 40, 28, 6, 3)),
        ]),
      ],
      { at: [100, 96], turn: 0, scale: 1.12 },
    ),
    ...[
      [22, 176, 44],
      [26, 152, 40],
      [46, 150, 44],
      [48, 126, 40],
      [152, 82, 40],
      [156, 58, 36],
      [175, 56, 32],
      [174, 32, 26],
    ].map(([x = 0, y = 0, turn = 0]) => footprint(x, y, turn, colors.primary)),
  ],
}

/** Shoes beside an empty path. */
export const shoesOff: Scene = {
  size: [200, 200],
  draw: ({ colors }) => {
    const tones = onPage(colors)
    const ground = blob(
      [100, 8],
      [166, 26],
      [192, 90],
      [176, 158],
      [108, 188],
      [34, 170],
      [8, 104],
      [30, 36],
    )
    return [
      group(
        [
          filled(tones.sky, ground),
          filled(
            tones.far,
            blob([-20, 120], [30, 84], [80, 96], [140, 72], [220, 100], [220, 220], [-20, 220]),
          ),
          filled(
            tones.near,
            blob([-20, 150], [40, 118], [110, 112], [170, 122], [230, 116], [220, 240], [-20, 240]),
          ),
          filled(
            '#FCE4A8',
            ...path(
              'M128 114 C150 122 84 128 96 142 C108 156 172 154 150 204 L70 204 C96 170 62 160 66 144 C70 128 130 124 120 114 Z',
            ),
          ),
        ],
        { clip: ground },
      ),
      filled(sun, oval(62, 58, 13)),
      cloud(132, 48, 0.7, tones.cloud),
      tree(44, 124, 0.7, tones.green),
      tree(168, 126, 0.86, tones.green),
      group([sneaker(mix(sun, ink, 0.16))], { at: [94, 158], scale: 0.74 }),
      group([sneaker(sun)], { at: [78, 174], scale: 0.8 }),
    ]
  },
}

/** The card that a club gives its members. */
export const clubCard: Scene = {
  size: [390, 200],
  draw: theme => {
    const { sport, colors } = theme
    const { primary, secondary } = colors
    const look = castOf(sport, colors)[0]!
    const frame = box(-88, -34, 58, 68, 10)
    const card = group(
      [
        filled(mix(secondary, ink, 0.4), box(-104, -60, 216, 134, 14)),
        filled('#FFFFFF', box(-108, -66, 216, 134, 14)),
        group(
          [
            filled(primary, box(-120, -80, 240, 38)),
            filled(mix(primary, '#FFFFFF', 0.25), oval(96, -66, 34)),
          ],
          { clip: box(-108, -66, 216, 134, 14) },
        ),
        filled('#FFFFFF', box(-20, -71, 40, 9, 4.5)),
        group(
          [
            filled(mix(primary, '#FFFFFF', 0.7), frame),
            frontPerson(
              look,
              { leftArm: [12, 8], rightArm: [12, 8] },
              { at: [-59, 72], scale: 0.96 },
            ),
          ],
          { clip: frame },
        ),
        filled(ink, box(-18, -26, 84, 10, 5)),
        filled(mist, box(-18, -8, 62, 8, 4), box(-18, 8, 74, 8, 4)),
        filled(primary, box(-18, 26, 40, 12, 6)),
        group([filled(sun, oval(0, 0, 19)), group([mark(sport, ink, sun)], { scale: 0.19 })], {
          at: [78, 30],
        }),
        ...[0, 1, 2, 3, 4, 5, 6].map(index =>
          filled('#DDE4EC', box(-88 + index * 9, 46, index % 3 ? 4 : 6, 12, 1)),
        ),
      ],
      { at: [4, -72], turn: -5 },
    )
    const ribbon = stroked(
      secondary,
      7.5,
      bend(
        [-104, -40],
        [-136, -104],
        [-98, -148],
        [-42, -158],
        [-5, -139],
        [36, -162],
        [96, -156],
        [138, -114],
        [112, -60],
      ),
    )
    return [group([scenery(sport, onPage(colors)), ribbon, card], { at: [195, 172] })]
  },
}

/** The members of a club. */
export const clubMembers: Scene = {
  size: [390, 200],
  draw: ({ sport, colors }) => {
    const [a, b, c, d, e] = castOf(sport, colors) as [Look, Look, Look, Look, Look]
    const depth = sport === 'swimming' ? 44 : 8
    const atSide = [16, 10] as const
    const around = [60, 20] as const
    const people = [
      stand(c, 0, { leftArm: around, rightArm: around }, depth - 2),
      stand(b, -62, { leftArm: around, rightArm: atSide }, depth - 6),
      stand(d, 62, { leftArm: atSide, rightArm: around }, depth - 6),
      stand(a, -124, { leftArm: [150, 18], rightArm: atSide, head: -4 }, depth),
      stand(e, 124, { leftArm: atSide, rightArm: [152, 14], head: 4 }, depth),
    ]
    return [group([scenery(sport, onPage(colors), people)], { at: [195, 174] })]
  },
}

/** Three clubs on the podium. */
export const clubRanking: Scene = {
  size: [390, 200],
  draw: ({ sport, colors }) => {
    const cast = castOf(sport, colors)
    const clubs = [
      { x: -112, height: 34, cap: '#FF7A59', medal: '#B9C6D6', people: [3, 2] },
      { x: 112, height: 24, cap: colors.secondary, medal: '#D9925B', people: [5, 4] },
      { x: 0, height: 50, cap: sun, medal: sun, people: [0, 1] },
    ]
    const club = ({ x, height, cap, medal, people }: (typeof clubs)[number], index: number) => {
      const isFirst = index === 2
      const looks = people.map(person => ({ ...cast[person]!, wear: cap }))
      const member = (look: Look, side: 1 | -1) =>
        frontPerson(
          look,
          side === -1
            ? { leftArm: [isFirst ? 152 : 14, 10], rightArm: [isFirst ? 146 : 60, 10] }
            : { leftArm: [isFirst ? 146 : 60, 10], rightArm: [isFirst ? 152 : 14, 10] },
          { at: [side * 22, -97 * 0.5 - height], scale: 0.5 },
        )
      return group(
        [
          member(looks[0]!, -1),
          member(looks[1]!, 1),
          isFirst && cup(0, -height - 90, 0.85),
          filled(
            isFirst ? colors.primary : mix(colors.primary, '#FFFFFF', 0.24),
            box(-54, -height, 108, height + 8, 5),
          ),
          filled(mix(colors.secondary, ink, 0.15), box(-56, -height - 2, 112, 7, 3)),
          filled(medal, oval(0, -height / 2 + 4, 9)),
          filled(mix(medal, '#FFFFFF', 0.5), star(0, -height / 2 + 4, 5.4)),
        ],
        { at: [x, 12] },
      )
    }
    return [
      group(
        [
          scenery(sport, onPage(colors)),
          filled(onPage(colors).road, box(-186, 2, 372, 22, 11)),
          ...clubs.map(club),
        ],
        { at: [195, 174] },
      ),
    ]
  },
}

/** The mark of the edition. Lies on the primary colour. */
export const splashMark: Scene = {
  size: [170, 151],
  draw: ({ sport, colors }) => [
    group([mark(sport, markColor(colors), colors.primary)], { at: [85, 75.5] }),
  ],
}
