import type { Colors, Sport } from './cast'
import { bend, filled, group, line, mix, oval, path, stroked, type Part } from './draw'

/**
 * The mark of an edition in one colour, 170 by 151 around 0, 0. Simple enough for the smallest
 * icon. `ground` is the colour that shows through it.
 */
export const mark = (sport: Sport, color: string, ground: string): Part =>
  marks[sport](color, ground)

/** White, or a dark shade where white could hardly be seen. */
export const markColor = ({ primary, deep }: Colors) => {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map(position =>
    parseInt(primary.slice(position, position + 2), 16),
  )
  return red * 0.21 + green * 0.72 + blue * 0.07 > 160 ? mix(deep, '#000000', 0.72) : '#FFFFFF'
}

const marks: Record<Sport, (color: string, ground: string) => Part> = {
  running: color =>
    group([
      filled(color, oval(30, -54, 15)),
      // Arms, trunk and legs of one who runs off to the right.
      stroked(color, 15, line([-36, -18], [-18, -34], [10, -28], [28, -8], [50, -12])),
      stroked(color, 20, line([10, -26], [-4, 8])),
      stroked(color, 16, line([-4, 10], [24, 24], [18, 58])),
      stroked(color, 16, line([-6, 10], [-22, 36], [-56, 38])),
    ]),
  cycling: color =>
    group([
      stroked(color, 11, oval(-51, 40, 28), oval(51, 40, 28)),
      filled(color, oval(34, -55, 15)),
      stroked(color, 19, line([-22, -13], [8, -36])),
      stroked(color, 13, line([10, -36], [24, -14], [48, -14])),
      stroked(color, 16, line([-22, -10], [9, 8], [0, 42])),
    ]),
  swimming: color =>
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
  // One that walks by itself, and is glad to.
  walking: (color, ground) =>
    group([
      stroked(color, 12, line([-18, 46], [-26, 66], [-38, 66]), line([18, 46], [26, 66], [40, 66])),
      filled(color, oval(0, -10, 60)),
      filled(ground, oval(-20, -22, 7.4, 10.4), oval(20, -22, 7.4, 10.4)),
      stroked(ground, 10, ...path('M-30 4 C-22 30 22 30 30 4')),
    ]),
}
