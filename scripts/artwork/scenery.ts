import type { Colors, Sport } from './cast'
import {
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
import { cloud, fir, ink, sun, tree } from './things'

/** The colours of a landscape. */
interface Tones {
  sky: string
  far: string
  near: string
  green: string
  road: string
  mark: string
  cloud: string
}

/** For a picture on a page of any colour: it has a sky of its own. */
export const onPage = ({ primary, deep }: Colors): Tones => ({
  sky: mix(primary, '#FFFFFF', 0.8),
  far: mix(primary, '#FFFFFF', 0.62),
  near: mix(primary, '#FFFFFF', 0.42),
  green: mix(deep, '#FFFFFF', 0.1),
  road: '#76849C',
  mark: '#FFFFFF',
  cloud: '#E6ECF3',
})

/** For a picture on the edition's primary colour. */
export const onPrimary = ({ primary, deep }: Colors): Tones => ({
  sky: mix(primary, '#FFFFFF', 0.2),
  far: mix(primary, '#FFFFFF', 0.36),
  near: mix(primary, deep, 0.55),
  green: mix(deep, ink, 0.2),
  road: mix(deep, ink, 0.5),
  mark: mix(primary, '#FFFFFF', 0.7),
  cloud: mix(primary, '#FFFFFF', 0.85),
})

/**
 * The landscape around the people: 372 wide, up to 180 high, with the ground's edge at 0. Swimmers
 * lie in the water, so part of it is drawn in front of them.
 */
export const scenery = (
  sport: Sport,
  tones: Tones,
  people: readonly Part[] = [],
  light = lights[sport],
): Part =>
  group([
    group([filled(tones.sky, island), ...backgrounds[sport](tones)], { clip: island }),
    filled(sun, oval(...light, 15)),
    ...skies[sport](tones),
    ...grounds[sport](tones),
    ...(sport === 'swimming'
      ? [group(people, { clip: box(-300, -400, 600, 422) }), water(tones, -20, 0.8)]
      : people),
  ])

const island = blob(
  [-172, 10],
  [-184, -58],
  [-172, -116],
  [-128, -152],
  [-50, -164],
  [40, -168],
  [118, -156],
  [168, -120],
  [184, -62],
  [172, 10],
  [0, 16],
)

/** A basin of open water, with waves on top. */
const water = (tones: Tones, top: number, opacity = 1) =>
  group([group([waves(480, tones.near)], { at: [0, top] })], {
    clip: box(-186, -90, 372, 114, 22),
    opacity,
  })

const backgrounds: Record<Sport, (tones: Tones) => Part[]> = {
  running: tones => [
    filled(
      tones.far,
      blob(
        [-230, 20],
        [-190, -60],
        [-110, -86],
        [-30, -50],
        [50, -78],
        [140, -56],
        [230, -70],
        [240, 20],
      ),
    ),
    filled(
      tones.near,
      blob([-230, 30], [-160, -26], [-60, -40], [40, -22], [130, -42], [240, -20], [240, 40]),
    ),
    tree(-146, -18, 0.9, tones.green),
    tree(-118, -26, 0.66, tones.green),
    tree(150, -24, 0.86, tones.green),
  ],
  cycling: tones => [
    filled(
      tones.far,
      polygon([-220, 10], [-120, -92], [-66, -40], [22, -142], [96, -56], [132, -92], [230, 10]),
    ),
    filled(
      tones.cloud,
      polygon([22, -142], [46, -114], [33, -106], [21, -116], [9, -104], [-4, -113]),
      polygon([-120, -92], [-103, -76], [-114, -70], [-122, -77], [-132, -80]),
    ),
    filled(
      tones.near,
      blob([-230, 30], [-150, -34], [-50, -14], [40, -44], [140, -26], [240, -44], [240, 40]),
    ),
    fir(-150, -22, 0.8, tones.green),
    fir(-128, -18, 0.6, tones.green),
    fir(128, -26, 0.86, tones.green),
    fir(152, -26, 0.66, tones.green),
  ],
  swimming: tones => [
    filled(
      tones.green,
      blob([-240, 0], [-190, -70], [-140, -84], [-96, -62], [-50, -44], [-30, 0]),
    ),
  ],
  walking: tones => [
    ...[
      [-168, 62, 40],
      [-124, 100, 36],
      [-20, 118, 38],
      [22, 84, 34],
      [92, 96, 40],
      [136, 66, 40],
    ].map(([x = 0, height = 0, width = 0]) => house(x, height, width, tones.far, tones.sky)),
    ...[
      [-86, 80, 46],
      [56, 62, 40],
    ].map(([x = 0, height = 0, width = 0]) => house(x, height, width, tones.near, tones.sky)),
    tree(-150, 0, 0.86, tones.green),
    tree(8, 0, 0.7, tones.green),
    tree(150, 0, 0.94, tones.green),
  ],
}

/** Where the sun stands: in a gap between the heads of the people. */
const lights: Record<Sport, Point> = {
  running: [38, -122],
  cycling: [-63, -126],
  swimming: [92, -112],
  walking: [104, -130],
}

/** Clouds, which may reach over the edge of the land. */
const skies: Record<Sport, (tones: Tones) => Part[]> = {
  running: tones => [cloud(-120, -112, 0.8, tones.cloud), cloud(146, -92, 0.6, tones.cloud)],
  cycling: tones => [cloud(-146, -84, 0.6, tones.cloud), cloud(134, -124, 0.75, tones.cloud)],
  swimming: tones => [cloud(-112, -122, 0.8, tones.cloud), cloud(28, -142, 0.55, tones.cloud)],
  walking: tones => [cloud(-128, -116, 0.75, tones.cloud), cloud(152, -92, 0.6, tones.cloud)],
}

export const house = (
  x: number,
  height: number,
  width: number,
  color: string,
  light: string,
  y = 0,
) =>
  group(
    [
      filled(color, box(0, -height, width, height + 4, 2)),
      filled(
        light,
        ...Array.from({ length: Math.floor((height - 18) / 16) }).flatMap((_, row) =>
          [0.2, 0.6].map(share => box(width * share, 10 - height + row * 16, width * 0.2, 8, 1)),
        ),
      ),
    ],
    { at: [x, y] },
  )

/** A row of houses as backdrop for something low and wide. */
export const skyline = (width: number, ground: number, color: string, light: string) => {
  const heights = [40, 62, 48, 76, 54, 34, 66, 82, 46, 60, 38, 70, 52, 42]
  const step = (width - 24) / heights.length
  return group(
    heights.map((height, index) => house(12 + index * step, height, step - 3, color, light)),
    { at: [0, ground] },
  )
}

const street = (tones: Tones) => [
  filled(tones.road, box(-186, -3, 372, 26, 13)),
  stroked(
    tones.mark,
    2.4,
    ...[-160, -110, -60, -10, 40, 90, 140].map(x => line([x, 10], [x + 22, 10])),
  ),
]

const grounds: Record<Sport, (tones: Tones) => Part[]> = {
  running: street,
  cycling: street,
  walking: tones => [
    filled(tones.road, box(-186, -3, 372, 26, 13)),
    stroked(mix(tones.road, '#FFFFFF', 0.4), 2, line([-172, 4], [172, 4])),
  ],
  swimming: tones => [water({ ...tones, near: tones.far }, -44)],
}

/** Water with waves on top. */
const waves = (width: number, color: string) => {
  const crest = 40
  const depth = 90
  const count = Math.ceil(width / crest / 2) * 2 + 4
  const start = -width / 2 - 2 * crest
  const top = Array.from(
    { length: count + 1 },
    (_, index) => [start + index * crest, index % 2 ? -4 : 4] as const,
  )
  return filled(color, {
    isClosed: true,
    points: [...top, [start + count * crest, depth], [start, depth]],
    into: [...top.map((): [number, number] => [-crest * 0.42, 0]), [0, 0], [0, 0]],
    out: [...top.map((): [number, number] => [crest * 0.42, 0]), [0, 0], [0, 0]],
  })
}

const grey = '#8796AB'

/** The soft round background of small scenes. */
export const cushion = (width: number) => {
  const share = width / 200
  const points = [
    [100, 8],
    [166, 26],
    [192, 90],
    [176, 158],
    [108, 188],
    [34, 170],
    [8, 104],
    [30, 36],
  ]
  return blob(...points.map(([x = 0, y = 0]): Point => [x * share, y * share]))
}

export const cushionColor = ({ primary }: Colors) => mix(primary, '#FFFFFF', 0.78)

/** A cloud that lets no signal through. */
export const noSignal = (x: number, y: number, scale: number, color: string) =>
  group(
    [
      cloud(9, 9, 1.8, '#FFFFFF'),
      group(
        [
          stroked(
            grey,
            6.4,
            ...path('M-27 -5 C-12 -19 12 -19 27 -5'),
            ...path('M-15 7 C-7 0 7 0 15 7'),
          ),
          filled(grey, oval(0, 18, 5)),
          filled('#FFFFFF', oval(20, 15, 13.5)),
          filled(color, oval(20, 15, 11)),
          stroked('#FFFFFF', 3.6, line([16, 11], [24, 19]), line([24, 11], [16, 19])),
        ],
        { at: [-1, 7], scale: 0.86 },
      ),
    ],
    { at: [x, y], scale },
  )
