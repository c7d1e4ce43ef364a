import { cushion, cushionColor } from '../scenery'
import { path, box, filled, group, mix, polygon } from '../draw'
import { mark } from '../marks'
import { type MovingScene, turnOf } from './scene'
import { ink, mist, sun } from '../things'

/** A letter with news leaves its envelope, and returns. */
export const newsletter: MovingScene = {
  size: [200, 200],
  seconds: 4,
  draw: ({ id, colors }, moment) => {
    const { primary, secondary } = colors
    const soft = (start: number, end: number) => {
      const share = Math.max(0, Math.min(1, (moment - start) / (end - start)))
      return share * share * (3 - 2 * share)
    }
    const open = soft(0.04, 0.14) - soft(0.86, 0.96)
    const out = soft(0.14, 0.34) - soft(0.68, 0.86)
    const bob = 2.5 * Math.sin(turnOf(moment * 2))
    const flap = (share: number, color: string) =>
      group(
        [
          filled(
            color,
            ...path('M-64 0 L64 0 C62 6 8 46 4 49 C2 51 -2 51 -4 49 C-8 46 -62 6 -64 0 Z'),
          ),
        ],
        { at: [100, 92], scale: [1, share] },
      )
    const dark = mix(secondary, ink, 0.3)
    return [
      filled(cushionColor(colors), cushion(200)),
      group(
        [
          flap(Math.min(0, 1 - 2 * open), dark),
          filled(dark, box(36, 90, 128, 80, 9)),
          group(
            [
              filled('#FFFFFF', box(50, 110, 100, 58, 6)),
              group([mark(id, primary, '#FFFFFF')], { at: [74, 133], scale: 0.2 }),
              filled(ink, box(97, 121, 42, 6, 3)),
              filled(mist, box(97, 132, 42, 5, 2.5), box(97, 142, 30, 5, 2.5)),
              filled(mist, box(60, 155, 80, 5, 2.5)),
            ],
            { at: [0, -72 * out] },
          ),
          filled(
            primary,
            ...path(
              'M36 98 L100 142 L164 98 L164 161 C164 167 160 170 155 170 L45 170 C40 170 36 167 36 161 Z',
            ),
          ),
          filled(
            mix(primary, '#FFFFFF', 0.22),
            ...path(
              'M39 168 L92 130 C97 127 103 127 108 130 L161 168 C159 169.6 157 170 155 170 L45 170 C43 170 41 169.6 39 168 Z',
            ),
          ),
          flap(Math.max(0, 1 - 2 * open), secondary),
        ],
        { at: [0, bob] },
      ),
      ...[
        [34, 62],
        [168, 58],
        [158, 34],
      ].map(([x = 0, y = 0], index) =>
        group(
          [
            filled(
              sun,
              polygon(
                [0, -8],
                [2.2, -2.2],
                [8, 0],
                [2.2, 2.2],
                [0, 8],
                [-2.2, 2.2],
                [-8, 0],
                [-2.2, -2.2],
              ),
            ),
          ],
          {
            at: [x, y],
            scale: 0.55 + 0.45 * Math.sin(turnOf(moment * 2) + index * 2),
            opacity: Math.max(0, Math.min(1, out)),
          },
        ),
      ),
    ]
  },
}
