import { athlete } from '../athletes'
import { castOf } from '../cast'
import { blob, box, filled, group, mix, oval, path } from '../draw'
import { cup, star } from '../objects'
import { cloud, sun, tree } from '../things'
import type { Scene } from './scene'

/** Hills that lead from the picture above them to the background colour of the landing. */
export const hillsDownTo = (ground: string): Scene => ({
  size: [390, 304],
  draw: ({ colors: { primary } }) => [
    filled(
      primary,
      ...path('M0 96 C90 40 170 150 250 110 C310 80 350 70 390 84 L390 304 L0 304 Z'),
    ),
    filled(
      mix(primary, ground, 0.55),
      ...path('M0 150 C80 96 150 120 220 146 C290 170 340 120 390 116 L390 304 L0 304 Z'),
    ),
    filled(
      ground,
      ...path('M0 176 C90 210 160 160 240 176 C300 188 350 176 390 156 L390 310 L0 310 Z'),
    ),
  ],
})

/** A park at dusk. Fills the screen, and is dark enough for white texts everywhere. */
export const dusk: Scene = {
  size: [390, 844],
  draw: ({ sport, colors }) => {
    const night = (share: number) => mix(colors.deep, '#000000', share)
    const [a, b, c] = castOf(sport, colors)
    const hill = (y: number, lift: number, share: number) =>
      filled(
        night(share),
        blob(
          [-90, y],
          [50, y - lift],
          [200, y],
          [340, y - lift / 2],
          [480, y],
          [480, 990],
          [-90, 990],
        ),
      )
    return [
      filled(night(0.1), box(0, 0, 390, 844)),
      filled(mix(night(0.1), colors.primary, 0.16), oval(300, 250, 230)),
      filled(mix(night(0.1), colors.primary, 0.32), oval(300, 250, 140)),
      filled(colors.primary, oval(300, 250, 56)),
      cloud(80, 130, 1.3, mix(night(0.1), '#FFFFFF', 0.14)),
      filled(sun, star(46, 56, 5), star(196, 44, 4), star(344, 70, 5)),
      hill(330, 70, 0.3),
      ...[20, 64, 366].map(x => tree(x, 410, 1.5, night(0.5))),
      hill(420, 30, 0.5),
      ...[a, b, c].map((look, index) =>
        group([athlete(sport, look!, 0.93 + index * 0.45)], {
          at: [96 + index * 96, 470],
          scale: 0.7,
        }),
      ),
      hill(480, 16, 0.72),
    ]
  },
}

/**
 * Behind an invitation to enrol. Only the right end has a drawing, since the texts stand on the
 * left.
 */
export const invitation: Scene = {
  size: [350, 80],
  draw: ({ colors: { primary } }) => [
    filled(mix(primary, '#FFFFFF', 0.25), oval(318, 40, 54)),
    filled('#FFFFFF', oval(304, 40, 29)),
    cup(304, 59, 1.25),
    filled(sun, star(256, 14, 5), star(252, 66, 4)),
  ],
}
