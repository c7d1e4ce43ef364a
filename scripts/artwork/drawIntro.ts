import { box, filled, group, mix, oval, path, polygon, stroked, type Part } from './draw'
import { star } from './objects'
import type { Size } from './output'
import { sun } from './things'

const SECONDS = 4.2
const [RED, BLUE] = ['#FF5C7A', '#2F66D0']

/** Shown before the outcome of a draw: a present rattles and opens, without showing what is inside. */
export const drawIntro = {
  size: [360, 780] as Size,
  seconds: SECONDS,
  draw: (ground: string, moment: number): Part[] => {
    const time = moment * SECONDS
    const share = (from: number, to: number) =>
      Math.min(1, Math.max(0, (time - from) / (to - from)))
    const arrived = 1 - (1 - share(0, 0.6)) ** 3
    const rattle = Math.sin(time * 22) * 9 * share(0.6, 2.8) * (1 - share(2.8, 2.95))
    const opened = share(2.9, 3.6)
    const rays = Array.from({ length: 12 }, (_, index) =>
      group([filled(mix(ground, sun, 0.14), polygon([0, 0], [-62, -480], [62, -480]))], {
        turn: index * 30 + time * 14,
      }),
    )
    const stars = Array.from({ length: 10 }, (_, index) => {
      const size = 8 + 4 * Math.sin(time * 6 + index * 2)
      const away = (128 + (index % 3) * 18) * arrived + opened * 220
      return group([filled([sun, RED, BLUE][index % 3]!, star(0, -away, size))], {
        turn: index * 36 - time * 20,
      })
    })
    return [
      filled(ground, box(0, 0, 360, 780)),
      group(
        [
          group(rays, { opacity: arrived }),
          ...stars,
          group([present, group(lid, { at: [opened * 50, -opened * 420], turn: opened * 50 })], {
            scale: arrived,
            turn: rattle,
          }),
          filled(ground, oval(0, -30, share(3.4, 4) ** 2 * 480)),
        ],
        { at: [180, 390] },
      ),
    ]
  },
}

const present = group([
  filled(RED, box(-66, -28, 132, 104, 10)),
  filled(mix(RED, '#000000', 0.15), box(-66, -28, 132, 18)),
  filled(sun, box(-13, -28, 26, 104)),
])

const lid = [
  stroked(sun, 11, ...path('M0 -56 C-20 -104 -72 -78 -34 -58 L34 -58 C72 -78 20 -104 0 -56')),
  filled(RED, box(-76, -56, 152, 34, 8)),
  filled(sun, box(-13, -56, 26, 34)),
]
