import { box, filled, group, oval, path, stroked, type Part } from './draw'
import { cup, footprint, heart, star } from './objects'
import type { Size } from './output'
import { ink, sun } from './things'

const CARDS = 'src/design-system/vek-ui/src/components/Feed/cards/assets'
const NOTICES = 'src/components/screens/tabs/dashboard/FeedNotifications/assets'

const white = '#FFFFFF'

const wave = (y: number) =>
  path(
    `M-10 ${y} Q5 ${y - 8} 20 ${y} Q35 ${y + 8} 50 ${y} Q65 ${y - 8} 80 ${y} Q95 ${y + 8} 110 ${y} L110 110 L-10 110 Z`,
  )

/** The pictures of the home tab, by file path. */
export const feedPictures: Record<string, { size: Size; draw: () => Part[] }> = {
  [`${CARDS}/challenge/rewards_default.png`]: {
    size: [286, 144],
    draw: () => [
      filled('#34507F', box(0, 0, 286, 144)),
      filled('#3F5F94', oval(143, 72, 92)),
      filled('#4C70AB', oval(143, 72, 60)),
      cup(143, 112, 2.7),
      filled(sun, star(62, 42, 9), star(226, 100, 11)),
      filled(white, star(214, 34, 6), star(76, 110, 5)),
    ],
  },
  [`${CARDS}/reward/rewards_default.png`]: {
    size: [100, 100],
    draw: () => [
      filled('#FFF1C2', box(0, 0, 100, 100)),
      stroked(
        '#E5A91A',
        4,
        ...path('M50 38 C34 38 32 20 42 23 C47 25 50 38 50 38'),
        ...path('M50 38 C66 38 68 20 58 23 C53 25 50 38 50 38'),
      ),
      filled('#E3582B', box(28, 46, 44, 31, 3)),
      filled('#F2744A', box(24, 38, 52, 12, 3)),
      filled(sun, box(45, 38, 10, 39)),
    ],
  },
  // Only the right end has a drawing, since the texts stand on the left.
  'src/assets/img/enroll.png': {
    size: [350, 80],
    draw: () => [
      filled('#FFE9B0', oval(318, 40, 54)),
      filled(white, oval(304, 40, 29)),
      cup(304, 59, 1.25),
      filled(white, star(256, 14, 5), star(252, 66, 4)),
    ],
  },
  [`${NOTICES}/health.png`]: {
    size: [120, 120],
    draw: () => [
      filled('#FF5C7A', heart(60, 62, 52)),
      group([footprint(-7, 4, -6, white), footprint(7, -6, 6, white)], {
        at: [60, 60],
        scale: 1.4,
      }),
    ],
  },
  [`${NOTICES}/lottelNoActivity.png`]: {
    size: [100, 100],
    draw: () => [
      filled('#F2B38B', oval(50, 50, 20)),
      filled(sun, ...path('M30 47 C30 22 70 22 70 47 Z')),
      stroked(ink, 2.4, ...path('M30 51 L70 51')),
      filled(ink, oval(42, 52, 6.5, 5), oval(58, 52, 6.5, 5)),
      filled('#BFE6FF', oval(42, 52, 4.4, 3), oval(58, 52, 4.4, 3)),
      filled('#66C2FF', ...wave(66)),
      filled('#A8DCFF', ...wave(80)),
    ],
  },
}
