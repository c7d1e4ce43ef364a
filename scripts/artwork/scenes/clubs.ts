import { castOf } from '../cast'
import { bend, box, filled, group, mix, oval, stroked } from '../draw'
import { mark } from '../marks'
import { cup, star } from '../objects'
import { frontPerson } from '../people/frontPerson'
import type { Look } from '../people/look'
import { onPage, scenery } from '../scenery'
import { type Scene, stand } from './scene'
import { ink, mist, sun } from '../things'

/** The card that a club gives its members. */
export const clubCard: Scene = {
  size: [390, 200],
  draw: theme => {
    const { id, sport, colors } = theme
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
        group([filled(sun, oval(0, 0, 19)), group([mark(id, ink, sun)], { scale: 0.19 })], {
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
