import { athlete } from '../athletes'
import { type Colors, castOf } from '../cast'
import { type Part, box, filled, group, mix } from '../draw'
import { mark, markColor } from '../marks'
import { type FrontPose, frontPerson } from '../people/frontPerson'
import type { Look } from '../people/look'
import { type SidePose, sidePerson } from '../people/sidePerson'
import { noSignal, onPage, onPrimary, scenery, skyline } from '../scenery'
import { type Scene, type Theme, leadOf, stand } from './scene'
import { bicycle, ink, sun } from '../things'

/** Somebody who goes on with their sport without a signal. */
const offlineIn = (tonesOf: typeof onPage): Scene => ({
  size: [344, 252],
  draw: theme => {
    const { sport, colors } = theme
    const lead = leadOf(theme)
    const isInWater = sport === 'swimming'
    const person = group(
      [athlete(sport, lead, isInWater ? 0.8 : sport === 'cycling' ? 0.1 : 0.93)],
      {
        at: [isInWater ? -20 : -34, isInWater ? -34 : 12],
        scale: isInWater ? 1.24 : 1.08,
      },
    )
    return [
      group([scenery(sport, tonesOf(colors), [person], [104, -112])], {
        at: [172, 220],
        scale: 0.92,
      }),
      noSignal(276, 46, 0.94, mix(colors.deep, ink, 0.35)),
    ]
  },
})

/** For a background in the primary colour. */
export const offline = offlineIn(onPrimary)
export const offlineOnPage = offlineIn(onPage)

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

/** A group out in town, low and wide. For a background in the secondary colour. */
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

/** The mark of the edition, for a background in the primary colour. */
export const splashMark: Scene = {
  size: [170, 151],
  draw: ({ id, colors }) => [
    group([mark(id, markColor(colors), colors.primary)], { at: [85, 75.5] }),
  ],
}
