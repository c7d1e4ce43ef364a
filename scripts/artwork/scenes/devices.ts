import { cushion, cushionColor } from '../scenery'
import type { Colors } from '../cast'
import { path, bend, blob, box, filled, group, line, mix, oval, stroked } from '../draw'
import { mark } from '../marks'
import { footprint, heart, phone, sneaker, watch } from '../objects'
import { onPage } from '../scenery'
import type { Scene } from './scene'
import { cloud, ink, sun, tree } from '../things'

/** A watch and a phone that are not connected. */
export const unconnected: Scene = {
  size: [200, 200],
  draw: ({ id, colors }) => [
    filled(cushionColor(colors), cushion(200)),
    group(
      [
        phone(colors, [
          group([mark(id, '#9AA8BA', '#F6F8FB')], { at: [0, -12], scale: 0.35 }),
          filled('#D5DDE6', box(-21, 24, 42, 6.4, 3.2), box(-14, 36, 28, 6.4, 3.2)),
        ]),
      ],
      { at: [62, 96], turn: -7 },
    ),
    group([watch(colors, [stroked('#52617C', 4, oval(0, 0, 13))])], { at: [146, 92], turn: 9 }),
    ...cable(colors),
  ],
}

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

/** A phone and a watch that exchange their data. */
export const exchange: Scene = {
  size: [200, 200],
  draw: ({ colors }) => [
    filled(cushionColor(colors), cushion(200)),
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
    filled(cushionColor(colors), cushion(200)),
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
    const ground = cushion(200)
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
