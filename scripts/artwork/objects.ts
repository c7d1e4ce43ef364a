import type { Colors } from './cast'
import {
  box,
  filled,
  group,
  line,
  mix,
  oval,
  path,
  polygon,
  stroked,
  type Curve,
  type Part,
  type Point,
} from './draw'
import { ink } from './things'

/** Around 0, 0; the screen is 64 wide and 112 high. */
export const phone = ({ secondary }: Colors, content: Part[]) =>
  group([
    filled(mix(secondary, ink, 0.5), box(34, -34, 4.4, 20, 2)),
    filled(ink, box(-36, -64, 72, 128, 13)),
    filled('#F6F8FB', box(-31, -59, 62, 118, 9)),
    filled(ink, box(-11, -59, 22, 6, 3)),
    ...content,
  ])

/** Around 0, 0; the face is 40 wide. */
export const watch = ({ primary, secondary }: Colors, content: Part[]) =>
  group([
    filled(
      primary,
      ...path('M-14 -20 L-12 -52 C-11.6 -56 11.6 -56 12 -52 L14 -20 Z'),
      ...path('M-14 20 L-12 52 C-11.6 56 11.6 56 12 52 L14 20 Z'),
    ),
    filled(
      secondary,
      oval(0, 34, 1.7),
      oval(0, 41, 1.7),
      oval(0, 48, 1.7),
      box(-12, -47, 24, 4, 2),
    ),
    filled(mix(ink, '#FFFFFF', 0.3), box(23, -7, 5, 12, 2)),
    filled(ink, box(-25, -26, 50, 52, 14)),
    filled('#41506D', box(-20.5, -21.5, 41, 43, 10)),
    ...content,
  ])

export const heart = (x: number, y: number, size: number): Curve => {
  const [curve] = path(
    'M0 0.9 C-0.5 0.5 -1.1 0 -1.1 -0.45 C-1.1 -1 -0.35 -1.15 0 -0.55 C0.35 -1.15 1.1 -1 1.1 -0.45 C1.1 0 0.5 0.5 0 0.9 Z',
  )
  const scaled = (points: Curve['points']) => points.map(([a, b]) => [a * size, b * size] as const)
  return {
    isClosed: true,
    points: curve!.points.map(([a, b]) => [x + a * size, y + b * size] as const),
    into: scaled(curve!.into),
    out: scaled(curve!.out),
  }
}

export const star = (x: number, y: number, size: number) =>
  polygon(
    ...Array.from({ length: 10 }, (_, index): Point => {
      const reach = index % 2 ? size * 0.46 : size
      const angle = (index * Math.PI) / 5
      return [x + Math.sin(angle) * reach, y - Math.cos(angle) * reach]
    }),
  )

/** A winner's cup, 30 high, on its foot. */
export const cup = (x: number, y: number, scale = 1) =>
  group(
    [
      stroked(
        '#E5A91A',
        3,
        ...path('M-9 -26 C-18 -27 -16 -14 -7 -14'),
        ...path('M9 -26 C18 -27 16 -14 7 -14'),
      ),
      filled('#FFC72F', ...path('M-10 -30 L10 -30 C10 -18 7 -11 0 -10 C-7 -11 -10 -18 -10 -30 Z')),
      filled('#FFE08A', ...path('M-7 -28 L-3 -28 C-3 -20 -2 -16 0 -12 C-5 -14 -7 -20 -7 -28 Z')),
      filled('#E5A91A', box(-2, -11, 4, 6), box(-8, -5, 16, 5, 2)),
    ],
    { at: [x, y], scale },
  )

export const footprint = (x: number, y: number, turn: number, color: string) =>
  group(
    [
      filled(
        color,
        ...path('M-3.6 1 C-6 -4 -5 -12 0 -12.4 C5 -12 5.6 -5 3.4 1 Z'),
        ...path('M-3.2 3.6 L3 3.6 C3.6 8 2.6 10.6 0 10.6 C-2.6 10.6 -3.8 8 -3.2 3.6 Z'),
      ),
    ],
    { at: [x, y], turn },
  )

/** A running shoe, 96 long, its sole on 0. */
export const sneaker = (color: string) =>
  group([
    filled(mix(color, ink, 0.35), ...path('M-40 -44 C-30 -40 -18 -41 -10 -46 L-6 -34 L-36 -30 Z')),
    filled(
      color,
      ...path(
        'M-44 -46 C-40 -41 -38 -35 -31 -34 C-21 -33 -14 -38 -10 -46 C-7 -48 -3 -47 -1 -44 C6 -32 18 -25 32 -22 C44 -19 50 -15 50 -6 L-46 -6 C-49 -18 -46 -30 -44 -46 Z',
      ),
    ),
    filled(
      mix(color, '#FFFFFF', 0.4),
      ...path('M-30 -6 C-24 -18 -10 -20 2 -14 C10 -10 20 -8 30 -6 Z'),
    ),
    filled(
      mix(color, ink, 0.2),
      ...path('M30 -22.5 C42 -20 50 -15 50 -6 L36 -6 C36 -13 34 -18 30 -22.5 Z'),
    ),
    stroked(
      '#FFFFFF',
      3,
      line([2, -39], [-6, -33]),
      line([9, -33], [1, -27]),
      line([17, -28.6], [10, -22.6]),
    ),
    filled('#FFFFFF', ...path('M-47 -8 L50 -8 C54 -8 54 2 47 2 L-42 2 C-49 2 -50 -8 -47 -8 Z')),
    filled(
      '#C9D3DF',
      ...path('M-45 -1.6 L51 -1.6 C50 1 49 2 47 2 L-42 2 C-44 2 -45 0.6 -45 -1.6 Z'),
    ),
  ])
