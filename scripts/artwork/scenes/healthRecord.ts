import { athlete } from '../athletes'
import { castOf } from '../cast'
import { type Part, type Point, blob, box, filled, group, line, mix, oval, stroked } from '../draw'
import { heart } from '../objects'
import { house, onPage } from '../scenery'
import { type MovingScene, type Theme, leads, turnOf } from './scene'
import { cloud, ink, sun, tree } from '../things'

/**
 * Sport that is recorded in the phone's health store. The scene fills its square, since videos
 * cannot be transparent.
 */
export const healthRecord: MovingScene = {
  size: [320, 320],
  seconds: 6,
  draw: (theme, moment) => {
    const { primary, secondary } = theme.colors
    const screen = box(92, 34, 136, 252, 17)
    const beat = Math.max(0, Math.sin(turnOf(moment * 6))) ** 3
    const filling = 0.5 - 0.5 * Math.cos(turnOf(moment))
    const float = (phase: number) => 3 * Math.sin(turnOf(moment + phase))
    const chip = (x: number, y: number, phase: number, content: Part[]) =>
      group(
        [
          filled(mix(secondary, ink, 0.35), box(-29, -25, 62, 58, 15)),
          filled('#FFFFFF', box(-31, -29, 62, 58, 15)),
          ...content,
        ],
        { at: [x, y + float(phase)] },
      )
    return [
      filled(primary, box(0, 0, 320, 320)),
      filled(mix(primary, '#FFFFFF', 0.12), oval(160, 160, 146)),
      filled(mix(primary, '#FFFFFF', 0.22), oval(160, 160, 112)),
      filled(ink, box(85, 27, 150, 266, 24)),
      group(
        [filled(mix(primary, '#FFFFFF', 0.8), box(90, 30, 140, 260)), ...landscape(theme, moment)],
        { clip: screen },
      ),
      filled(ink, box(138, 34, 44, 9, 4.5)),
      chip(62, 96, 0, [group([filled('#FF5C7A', heart(0, 1, 17))], { scale: 1 + 0.16 * beat })]),
      chip(262, 132, 0.3, [
        stroked('#E3E9F0', 7, oval(0, 0, 17)),
        stroked(sun, 7, arc(17, 0.04 + 0.9 * filling)),
      ]),
      chip(
        66,
        222,
        0.6,
        [0.3, 0.55, 0.42, 0.8].map((height, index) => {
          const size = 34 * Math.min(1, height + 0.16 * Math.sin(turnOf(moment * 2) + index * 1.4))
          return filled(
            index === 3 ? primary : mix(primary, '#FFFFFF', 0.5),
            box(-20 + index * 10.6, 17 - size, 8, size, 2.5),
          )
        }),
      ),
    ]
  },
}

const arc = (radius: number, share: number) => {
  const count = 24
  return line(
    ...Array.from({ length: count + 1 }, (_, index): Point => {
      const angle = (index / count) * share * 2 * Math.PI
      return [Math.sin(angle) * radius, -Math.cos(angle) * radius]
    }),
  )
}

/**
 * The landscape that passes behind the athlete on the phone's screen. Distant things pass once,
 * near things twice.
 */
const landscape = (theme: Theme, moment: number): Part[] => {
  const { sport, colors } = theme
  const tones = onPage(colors)
  const pass = (x: number, laps: number, length: number) =>
    60 + ((((x - moment * laps * length) % length) + length) % length)
  const hills = (y: number, height: number, laps: number, color: string) =>
    filled(
      color,
      blob(
        [40, 330],
        ...Array.from({ length: 17 }, (_, index): Point => [
          50 + index * 14,
          y - height * Math.sin((index / 8) * 2 * Math.PI + turnOf(moment * laps)),
        ]),
        [300, 330],
      ),
    )
  const sky = [
    filled(sun, oval(192, 82, 13)),
    ...[0, 120].map(x => cloud(pass(x, 1, 240), 84 + x / 5, 0.6, '#FFFFFF')),
  ]
  if (sport === 'swimming') {
    return [
      ...sky,
      hills(158, 4, 2, tones.far),
      group([athlete(sport, castOf(sport, colors)[4]!, moment * 4)], {
        at: [150, 172],
        scale: 0.66,
      }),
      group([hills(180, 4.5, 3, mix(colors.primary, '#FFFFFF', 0.2))], { opacity: 0.86 }),
      hills(226, 4, 2, mix(colors.primary, ink, 0.06)),
    ]
  }
  const isTown = sport === 'walking'
  return [
    ...sky,
    ...(isTown
      ? [0, 1, 2, 3, 4, 5].map(index =>
          house(
            pass(index * 40, 1, 240) - 20,
            70 + ((index * 37) % 50),
            34,
            tones.far,
            tones.sky,
            222,
          ),
        )
      : [hills(186, 12, 1, tones.far)]),
    filled(tones.near, box(80, 214, 160, 90)),
    ...[0, 130].map(x => tree(pass(x, 2, 260) - 10, 222, 0.9, tones.green)),
    filled(isTown ? '#9AA8BB' : tones.road, box(80, 222, 160, 80)),
    ...[0, 1, 2, 3].map(index =>
      stroked(
        '#FFFFFF',
        3,
        line([pass(index * 60, 4, 240), 256], [pass(index * 60, 4, 240) + 22, 256]),
      ),
    ),
    group([athlete(sport, castOf(sport, colors)[leads[sport]]!, moment * 6)], {
      at: [160, 238],
      scale: sport === 'cycling' ? 0.62 : 0.82,
    }),
  ]
}
