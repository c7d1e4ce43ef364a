import { athlete } from '../athletes'
import { castOf, type Colors } from '../cast'
import { box, filled, group, mix, oval, path, stroked } from '../draw'
import { star } from '../objects'
import { onPage, scenery } from '../scenery'
import { ink, sun } from '../things'
import { stand, type Scene } from './scene'

/** Three people who are out together. */
export const outTogether: Scene = {
  size: [390, 200],
  draw: ({ sport, colors }) => {
    const people = castOf(sport, colors)
      .slice(0, 3)
      .map((look, index) =>
        group([athlete(sport, look, 0.93 + index * 0.45)], {
          at: [index * 92 - 92, 12],
          scale: 0.84,
        }),
      )
    return [group([scenery(sport, onPage(colors), people)], { at: [195, 174] })]
  },
}

/** A gauge that all fill together. */
export const sharedGauge: Scene = {
  size: [390, 200],
  draw: ({ sport, colors }) => {
    const [a, b, c, d] = castOf(sport, colors)
    const gauge = group([
      filled(ink, box(-40, -140, 80, 150, 14)),
      filled('#FFFFFF', box(-33, -133, 66, 136, 9)),
      filled(colors.primary, box(-27, -88, 54, 85, 6)),
      stroked('#FFFFFF', 3, ...[-20, -44, -68].flatMap(y => path(`M-27 ${y} L-8 ${y}`))),
      filled(sun, star(0, -110, 16)),
    ])
    const people = [
      gauge,
      stand(a!, -136, { leftArm: [150, 18], rightArm: [16, 10] }),
      stand(b!, -78, { leftArm: [14, 10], rightArm: [120, 20] }),
      stand(c!, 78, { leftArm: [120, 20], rightArm: [14, 10] }),
      stand(d!, 136, { leftArm: [16, 10], rightArm: [150, 14] }),
    ]
    return [group([scenery(sport, onPage(colors), people, [-108, -142])], { at: [195, 174] })]
  },
}

/** Two people who are happy about a present. */
export const present: Scene = {
  size: [390, 200],
  draw: ({ sport, colors }) => {
    const [a, , , d] = castOf(sport, colors)
    const people = [
      parcel(colors),
      stand(a!, -104, { leftArm: [150, 18], rightArm: [146, 12] }),
      stand(d!, 104, { leftArm: [70, 30], rightArm: [150, 14] }),
      filled(sun, star(-52, -124, 8), star(54, -132, 6)),
    ]
    return [group([scenery(sport, onPage(colors), people, [140, -128])], { at: [195, 174] })]
  },
}

const parcel = ({ primary, deep }: Colors) =>
  group([
    stroked(
      sun,
      8,
      ...path(
        'M0 -88 C-44 -88 -44 -130 -20 -122 C-8 -118 0 -88 0 -88 C44 -88 44 -130 20 -122 C8 -118 0 -88 0 -88',
      ),
    ),
    filled(deep, box(-48, -66, 96, 76, 6)),
    filled(mix(primary, deep, 0.3), box(-56, -88, 112, 26, 6)),
    filled(sun, box(-10, -88, 20, 98)),
  ])

/** A shopping bag, as small as an icon. */
export const shoppingBag: Scene = {
  size: [32, 32],
  draw: ({ colors }) => [
    stroked(colors.secondary, 2.4, ...path('M11 13 L11 9 C11 2.4 21 2.4 21 9 L21 13')),
    filled(colors.primary, ...path('M6 10 L26 10 L28 27 Q28 30 25 30 L7 30 Q4 30 4 27 Z')),
    filled('#FFFFFF', oval(11, 14.5, 1.4), oval(21, 14.5, 1.4), star(16, 22, 4.4)),
  ],
}
