import { crc32 } from 'node:zlib'

import {
  box,
  circle,
  downwards,
  everywhere,
  hsl,
  ink,
  line,
  ring,
  strokes,
  triangle,
  white,
  type Shape,
} from './pictureShapes'
import { things } from './pictureThings'

/**
 * A generated cover or photo. Words in its name choose the subject, a hash of the name chooses the
 * light and the layout.
 */
export const scene = (path: string, ratio: number): Shape[] => {
  // All sizes of a cover have to show the same scene, so "-small" is left out of the name.
  const name = path.replace(/^.*\/|(-small)?\.\w+$/g, '')
  const thing = things.get(name)
  if (thing) return thing
  const seed = crc32(name)
  const pick: Pick = (turn, choices) => choices[crc32(String(turn), seed) % choices.length]!
  const light = /night|sleep|evening|secret/.test(name) ? night : pick(0, lights)
  const [, draw = pick(1, [hills, mountains, forest, city, sea, track])] =
    subjects.find(([words]) => words.test(name)) ?? []
  const sunAt = pick(2, [-0.26, -0.18, 0.12, 0.2]) * Math.min(ratio, 1)
  const sun = { distance: circle(sunAt, -0.2, 0.1), color: hsl(48, 100, 92), opacity: 0.95 }
  return [
    { distance: everywhere, color: downwards(light.top, light.bottom) },
    // No sun in a highlight, since its title is written across the sky.
    ...(name.startsWith('highlight') ? [] : [sun]),
    ...draw({
      pick,
      tone: (hue, saturation, lightness) =>
        hsl(hue + light.tint, saturation, lightness * light.brightness),
    }),
  ]
}

/**
 * Chooses by a hash of the picture's name, so that a picture always looks the same. `turn` is the
 * number of the choice within a picture.
 */
type Pick = <Choice>(turn: number, choices: Choice[]) => Choice

/** `tone` adjusts a colour to the light of the scene. */
type Subject = (tools: { pick: Pick; tone: typeof hsl }) => Shape[]

const lights = [
  { top: hsl(207, 80, 56), bottom: hsl(190, 80, 90), tint: 0, brightness: 1 },
  { top: hsl(22, 90, 62), bottom: hsl(48, 100, 86), tint: -22, brightness: 0.95 },
  { top: hsl(262, 50, 48), bottom: hsl(10, 95, 82), tint: 30, brightness: 0.8 },
  { top: hsl(178, 55, 50), bottom: hsl(60, 85, 88), tint: -8, brightness: 1 },
  { top: hsl(338, 70, 64), bottom: hsl(36, 100, 86), tint: 14, brightness: 0.9 },
]

const night = { top: hsl(232, 55, 16), bottom: hsl(262, 45, 46), tint: 40, brightness: 0.6 }

const wave =
  (level: number, size: number, speed: number, phase: number) => (x: number, y: number) =>
    level + size * Math.sin(x * speed + phase + level * 9) - y

const phases = [0, 1, 2, 3, 4, 5, 6]

const hills: Subject = ({ pick, tone }) => [
  { distance: wave(0.06, 0.07, 3.1, pick(3, phases)), color: tone(120, 30, 62) },
  { distance: wave(0.2, 0.05, 4.3, pick(3, phases)), color: tone(128, 38, 46) },
  { distance: wave(0.34, 0.03, 2.4, pick(3, phases)), color: tone(140, 45, 31) },
]

const mountains: Subject = tools => {
  const { pick, tone } = tools
  const peaks = [-0.55, 0.5, 0].flatMap((place, index) => {
    const x = place + pick(4 + index, [-0.1, 0, 0.1])
    const y = pick(7 + index, [-0.28, -0.18, -0.08])
    return [
      { distance: triangle(x, y, 0.8, 0.9), color: tone(220, 26, 58 - index * 8) },
      { distance: triangle(x, y, 0.107, 0.12), color: white },
    ]
  })
  return [...peaks, ...hills(tools).slice(2)]
}

const forest: Subject = tools => [
  ...hills(tools),
  ...[-0.6, -0.42, -0.25, 0.22, 0.4, 0.58].flatMap((x, index) => {
    const y = tools.pick(4 + index, [-0.12, -0.04, 0.06])
    const color = tools.tone(155, 48, 20 + (index % 3) * 6)
    return [
      { distance: line(x, y + 0.3, x, y + 0.44, 0.012), color: tools.tone(25, 40, 24) },
      { distance: triangle(x, y, 0.11, 0.37), color },
    ]
  }),
]

const sea: Subject = ({ pick, tone }) => {
  const x = pick(4, [-0.22, 0, 0.24])
  return [
    { distance: wave(0.12, 0.004, 20, 0), color: tone(198, 65, 58) },
    { distance: triangle(x, -0.1, 0.09, 0.27), color: white },
    { distance: line(x - 0.1, 0.21, x + 0.1, 0.21, 0.026), color: hsl(6, 72, 52) },
    { distance: wave(0.225, 0.012, 22, 1), color: tone(204, 70, 46) },
    { distance: wave(0.37, 0.018, 15, 2), color: tone(212, 72, 34) },
  ]
}

const city: Subject = ({ pick, tone }) => [
  ...[-0.7, -0.52, -0.35, -0.17, 0, 0.18, 0.35, 0.53, 0.7].flatMap((x, index) => {
    const top = pick(4 + index, [-0.16, -0.06, 0.02, 0.1])
    const inside = box(x, top + 0.5, 0.058, 0.47, 0)
    const pane = box(0, 0, 0.012, 0.017, 0)
    const panes = (atX: number, atY: number) =>
      Math.max(
        inside(atX, atY),
        pane(((atX - x + 1.02) % 0.04) - 0.02, ((atY - top + 2.1) % 0.07) - 0.05),
      )
    return [
      { distance: box(x, top + 0.5, 0.082, 0.5, 0), color: tone(222, 30, 30 + (index % 3) * 9) },
      { distance: panes, color: hsl(46, 95, 80), opacity: 0.4 },
    ]
  }),
  { distance: wave(0.38, 0, 0, 0), color: tone(222, 25, 20) },
]

const shirts = [hsl(4, 80, 58), hsl(44, 95, 56), white, hsl(24, 95, 56)]

const track: Subject = tools => [
  ...tools.pick(20, [hills, mountains, hills])(tools),
  { distance: wave(0.33, 0, 0, 0), color: tools.tone(14, 58, 50) },
  // Faint, since titles and figures are written over them.
  ...strokes(tools.tone(14, 60, 68), 0.003, [-2, 0.38, 2, 0.38], [-2, 0.45, 2, 0.45]),
  ...strokes(ink, 0.018, [-0.15, 0.27, -0.05, 0.3, -0.01, 0.2, 0.08, 0.25, 0.06, 0.35]),
  ...strokes(ink, 0.013, [-0.07, 0.15, -0.05, 0.09, 0.03, 0.08, 0.08, 0.14, 0.14, 0.1]),
  ...strokes(tools.pick(21, shirts), 0.03, [0.025, 0.085, -0.005, 0.18]),
  { distance: circle(0.055, 0.015, 0.034), color: ink },
]

const bicycle: Subject = tools => [
  ...hills(tools),
  { distance: wave(0.35, 0, 0, 0), color: tools.tone(220, 10, 42) },
  ...[-0.17, 0.17].map(x => ({ distance: ring(x, 0.26, 0.1, 0.011), color: ink })),
  ...strokes(
    tools.pick(21, shirts),
    0.011,
    [-0.07, 0.11, -0.17, 0.26, -0.02, 0.26, -0.07, 0.11, 0.12, 0.11, -0.02, 0.26],
    [0.17, 0.26, 0.105, 0.06],
  ),
  ...strokes(ink, 0.012, [-0.12, 0.08, -0.04, 0.08], [0.08, 0.055, 0.15, 0.045]),
]

const fruit: Subject = ({ pick }) => {
  const cloth = pick(4, [30, 90, 170, 200, 340])
  return [
    { distance: everywhere, color: downwards(hsl(cloth, 60, 80), hsl(cloth + 20, 55, 62)) },
    ...[-0.17, 0.17, -0.07, 0.08].map((x, index) => ({
      distance: circle(x, index < 2 ? 0 : -0.1 + index * 0.015, 0.11),
      color: hsl([4, 32, 88, 50][(index + pick(5, phases)) % 4]!, 80, 52),
    })),
    { distance: (x, y) => Math.max(circle(0, 0, 0.33)(x, y), 0.03 - y), color: white },
  ]
}

const subjects: [RegExp, Subject][] = [
  [/\b(eat|food|water|breakfasts|snacks|cooking|salt|fruitful|greenleaf)\b/, fruit],
  [/cycl|bike|rides?\b|wheels|velora|sixty-against/, bicycle],
  [/swim|bay|\bsea\b|harbour|coast|island|lake|river|lifeboat|crews|tidal|fish/, sea],
  [/mountain|hills|peak|trail/, mountains],
  [/city|town|office|stairs|meeting|bridges|museum|work/, city],
  [/forest|park|tree|walk|open-air|outside|calm|rest/, forest],
  [/run|\bkm\b|10k|race|marathon|lap|shoes|laces|kilometre|northwind/, track],
]
