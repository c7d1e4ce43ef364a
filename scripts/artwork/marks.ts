import type { Colors } from './cast'
import {
  bend,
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
} from './draw'

/**
 * The mark of an edition in one colour, 170 by 151 around 0, 0. Simple enough for the smallest
 * icon. `ground` is the colour that shows through it.
 */
export const mark = (id: string, color: string, ground: string): Part => marks[id]!(color, ground)

/**
 * The colour of a mark on the primary colour: white, or a dark shade where white would be hard to
 * see.
 */
export const markColor = ({ primary, deep }: Colors) => {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map(position =>
    parseInt(primary.slice(position, position + 2), 16),
  )
  return red * 0.21 + green * 0.72 + blue * 0.07 > 160 ? mix(deep, '#000000', 0.72) : '#FFFFFF'
}

const marks: Record<string, (color: string, ground: string) => Part> = {
  fennrow: color =>
    group([
      filled(color, oval(30, -54, 15)),
      // Arms, trunk and legs of a runner.
      stroked(color, 15, line([-36, -18], [-18, -34], [10, -28], [28, -8], [50, -12])),
      stroked(color, 20, line([10, -26], [-4, 8])),
      stroked(color, 16, line([-4, 10], [24, 24], [18, 58])),
      stroked(color, 16, line([-6, 10], [-22, 36], [-56, 38])),
    ]),
  brask: color =>
    group([
      stroked(color, 11, oval(-51, 40, 28), oval(51, 40, 28)),
      filled(color, oval(34, -55, 15)),
      stroked(color, 19, line([-22, -13], [8, -36])),
      stroked(color, 13, line([10, -36], [24, -14], [48, -14])),
      stroked(color, 16, line([-22, -10], [9, 8], [0, 42])),
    ]),
  lottel: color =>
    group([
      filled(color, oval(44, -18, 16)),
      stroked(color, 17, line([-50, 10], [-8, -16], [-26, -42], [12, -50])),
      stroked(
        color,
        12,
        bend([-72, 34], [-48, 22], [-24, 34], [0, 22], [24, 34], [48, 22], [72, 34]),
      ),
      stroked(
        color,
        12,
        bend([-72, 60], [-48, 48], [-24, 60], [0, 48], [24, 60], [48, 48], [72, 60]),
      ),
    ]),
  // A smiling figure that walks.
  marvo: (color, ground) =>
    group([
      stroked(color, 12, line([-18, 46], [-26, 66], [-38, 66]), line([18, 46], [26, 66], [40, 66])),
      filled(color, oval(0, -10, 60)),
      filled(ground, oval(-20, -22, 7.4, 10.4), oval(20, -22, 7.4, 10.4)),
      stroked(ground, 10, ...path('M-30 4 C-22 30 22 30 30 4')),
    ]),
  // The edition's emblem has the same shape.
  dellin: color =>
    group([
      filled(color, polygon([0, -70], [36, -30], [0, 10], [-36, -30])),
      filled(color, ...path('M-56 4 L-32 4 C-32 52 32 52 32 4 L56 4 C56 84 -56 84 -56 4 Z')),
    ]),
  pembly: color =>
    group([
      filled(color, oval(-56, 46, 14), oval(-14, 24, 22), oval(38, -28, 36)),
      stroked(color, 12, ...path('M14 60 C40 56 58 44 68 26')),
    ]),
  corvid: (color, ground) =>
    group([
      filled(
        color,
        ...path('M-62 62 L-62 22 C-62 -12 -42 -32 -8 -32 L32 -32 L32 8 C32 42 12 62 -22 62 Z'),
      ),
      filled(ground, polygon([-15, -6], [6, 15], [-15, 36], [-36, 15])),
      stroked(color, 14, line([-4, -56], [56, -56], [56, 4])),
    ]),
  yelk: color =>
    group([
      stroked(color, 16, polygon([0, -56], [58, -14], [36, 54], [-36, 54], [-58, -14])),
      filled(color, oval(-12, 16, 16), oval(16, -8, 9)),
    ]),
  morvish: color =>
    group([
      filled(color, ...path('M4 66 C-4 10 14 -36 66 -44 C74 14 54 58 4 66 Z')),
      filled(color, ...path('M-10 66 C-48 62 -68 36 -66 -2 C-28 2 -8 28 -10 66 Z')),
      filled(color, oval(-22, -42, 21)),
    ]),
  ostrel: color =>
    group([
      filled(color, ...path('M-62 -4 C-62 -80 46 -80 46 -4 Z')),
      filled(color, box(-36, 10, 100, 20, 10), box(-62, 44, 64, 20, 10), oval(26, 54, 10)),
    ]),
  jundle: color =>
    group([
      stroked(
        color,
        20,
        ...path('M-58 54 L-58 10 C-58 -22 -14 -22 -14 10 L-14 26 C-14 62 34 62 34 26 L34 -6'),
      ),
      filled(color, polygon([34, -72], [60, -48], [34, -24], [8, -48])),
    ]),
  vasken: color =>
    group([
      filled(color, box(-62, 24, 38, 38, 8), box(-16, 24, 38, 38, 8), box(-16, -22, 38, 38, 8)),
      filled(color, oval(46, -44, 21), box(30, 24, 34, 38, 17)),
    ]),
  // The edition's emblem has the same shape.
  gallivo: color =>
    group([
      filled(color, polygon([0, -48], [26, 0], [0, 48], [-26, 0])),
      filled(
        color,
        ...path('M-38 -32 C-86 -32 -86 32 -38 32 Z'),
        ...path('M38 -32 C86 -32 86 32 38 32 Z'),
      ),
    ]),
}
