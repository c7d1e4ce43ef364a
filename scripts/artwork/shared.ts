import { laurelLeaves, outlines } from '../../src/icons/outlines'
import { box, filled, group, line, mix, oval, path, stroked, type Part, type Point } from './draw'
import { footprint, heart, phone, star } from './objects'
import type { Size } from './output'
import { ink, sun } from './things'

// Pictures that are the same in every edition.

/** White paint that leads from the picture above it to the white page below. */
export const brush: { size: Size; draw: () => Part[] } = {
  size: [390, 304],
  draw: () => {
    const next = dice(11)
    // Two strokes of a wide brush. Each bristle leaves its own line, and those at the rim run dry.
    const stroke = (left: Point, right: Point, height: number) =>
      Array.from({ length: 46 }, (_, index) => {
        const rim = Math.abs(index / 22.5 - 1)
        const lift = (index / 45) * height
        const dry = rim ** 3 * 120 + next() * 46
        const start: Point = [left[0] + dry * 0.4, left[1] - lift]
        const end: Point = [right[0] - dry, right[1] - lift - next() * 2]
        const middle: Point = [(start[0] + end[0]) / 2, (start[1] + end[1]) / 2 + 13]
        const [curve] = path(`M${start.join(' ')} Q${middle.join(' ')} ${end.join(' ')}`)
        return stroked('#FFFFFF', (rim > 0.8 ? 0.9 : 1.9) + next() * 1.5, curve!)
      })
    return [
      filled('#FFFFFF', ...path('M-20 152 Q195 176 410 128 L410 320 L-20 320 Z')),
      ...stroke([-30, 160], [392, 118], 74),
      ...stroke([26, 172], [470, 146], 62),
    ]
  },
}

/** Pseudo-random numbers from 0 to 1, the same in every run. */
const dice = (seed: number) => () => {
  seed = (seed * 16807) % 2147483647
  return seed / 2147483647
}

/** Says that personal data is kept as the law asks. */
export const privacyBadge: { size: Size; draw: () => Part[] } = {
  size: [80, 80],
  draw: () => {
    const blue = '#2F66D0'
    const shield =
      'M40 5 C50 11 60 14 71 14.6 C73 44 62 66 40 76 C18 66 7 44 9 14.6 C20 14 30 11 40 5 Z'
    return [
      filled(mix(blue, '#FFFFFF', 0.62), ...path(shield)),
      group([filled(blue, ...path(shield))], { at: [3.6, 3.7], scale: 0.91 }),
      group(
        [
          filled(
            mix(blue, '#FFFFFF', 0.14),
            ...path('M40 5 C50 11 60 14 71 14.6 C73 44 62 66 40 76 Z'),
          ),
        ],
        { at: [3.6, 3.7], scale: 0.91 },
      ),
      ...[-56, -28, 0, 28, 56].map(turn =>
        group([filled(sun, star(0, -23, turn ? 3.6 : 4.4))], { at: [40, 41], turn }),
      ),
      stroked('#FFFFFF', 4, ...path('M32.5 40 L32.5 35 C32.5 25.4 47.5 25.4 47.5 35 L47.5 40')),
      filled('#FFFFFF', box(27, 38.4, 26, 20, 4.4)),
      stroked(blue, 3.4, line([34.4, 48.6], [38.6, 52.6], [46, 44.4])),
    ]
  },
}

const branch = (stem: string, leaves: string) =>
  `<path d="${outlines.laurelStem}" fill="${stem}"/>` +
  laurelLeaves.map(leaf => `<path d="${leaf}" fill="${leaves}"/>`).join('')

/** The wreath of the icon library as a picture. */
export const laurel: { size: Size; svg: string } = {
  size: [174, 121],
  svg:
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 174 121">${branch('#79AA41', '#8AC054')}` +
    `<g transform="translate(174 0) scale(-1 1)">${branch('#8AC054', '#9ED36A')}</g></svg>`,
}

/** A phone that counts steps. It has a background of its own, so that it suits every edition's page. */
export const countedSteps: { size: Size; draw: () => Part[] } = {
  size: [260, 260],
  draw: () => {
    const colors = { primary: '#2FB58A', secondary: '#2F66D0', deep: ink }
    const screen = [
      stroked('#DDE4EC', 5.4, oval(0, -14, 22)),
      stroked(
        colors.primary,
        5.4,
        ...path('M0 -36 C12.2 -36 22 -26.2 22 -14 C22 -1.8 12.2 8 0 8 C-12.2 8 -22 -1.8 -22 -14'),
      ),
      group([footprint(-7, 4, -6, ink), footprint(7, -6, 6, ink)], { at: [0, -13], scale: 0.85 }),
      ...[10, 17, 13, 21, 26].map((height, day) =>
        filled(
          day === 4 ? colors.primary : '#C9D6E6',
          box(-24 + day * 10.2, 46 - height, 7, height, 2.4),
        ),
      ),
    ]
    const trail = [
      [34, 160, 30],
      [56, 152, 34],
      [50, 124, 34],
      [200, 170, 30],
      [222, 160, 26],
      [212, 132, 22],
    ]
    return [
      filled('#EEF3FA', oval(130, 130, 124)),
      ...trail.map(([x = 0, y = 0, turn = 0]) => footprint(x, y, turn, colors.primary)),
      group([phone(colors, screen)], { at: [130, 130], turn: -5, scale: 1.5 }),
      filled('#FF5C7A', oval(184, 62, 22)),
      filled('#FFFFFF', heart(184, 63, 12)),
      filled(sun, star(52, 84, 11)),
    ]
  },
}

/** A member behind a lock. The background of its own suits light and dark pages. */
export const privateProfile: { size: Size; draw: () => Part[] } = {
  size: [160, 160],
  draw: () => {
    const figure = '#8D9BB0'
    return [
      filled('#E3E9F2', oval(76, 76, 70)),
      filled(figure, oval(76, 56, 22)),
      filled(figure, ...path('M34 118 C34 74 118 74 118 118 C96 136 56 136 34 118 Z')),
      stroked('#5B687C', 6, ...path('M111 116 L111 106 C111 89 137 89 137 106 L137 116')),
      filled(sun, box(101, 112, 46, 38, 8)),
      filled(ink, oval(124, 127, 4.6)),
      stroked(ink, 4, line([124, 128], [124, 139])),
    ]
  },
}

/**
 * A present, for a reward without a cover. Everything is in the middle, since tile and page crop
 * the picture differently.
 */
export const rewardCover: { size: Size; draw: () => Part[] } = {
  size: [400, 400],
  draw: () => {
    const [ground, paper] = ['#3D5A99', '#FF7A6B']
    const bow = 'M200 140 C170 84 128 108 152 132 C162 140 184 140 200 140'
    const stars = [
      [84, 132, 13],
      [318, 108, 10],
      [326, 246, 14],
      [72, 268, 8],
      [252, 62, 7],
    ]
    return [
      filled(ground, box(0, 0, 400, 400)),
      filled(mix(ground, '#FFFFFF', 0.12), oval(200, 196, 142)),
      ...stars.map(([x = 0, y = 0, size = 0]) => filled(sun, star(x, y, size))),
      stroked(sun, 10, ...path(bow)),
      group([stroked(sun, 10, ...path(bow))], { at: [400, 0], scale: [-1, 1] }),
      filled(mix(paper, ink, 0.14), box(136, 168, 128, 104, 8)),
      filled(paper, box(124, 142, 152, 38, 8)),
      filled(sun, box(187, 142, 26, 130)),
    ]
  },
}
