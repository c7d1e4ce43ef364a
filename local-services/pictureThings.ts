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
  white,
  type Color,
  type Shape,
} from './pictureShapes'

/**
 * A single object on a plain background, for a reward. It is placed high, since a logo covers the
 * bottom of the picture.
 */
const onCloth = (hue: number, ...shapes: Shape[]): Shape[] => [
  { distance: everywhere, color: downwards(hsl(hue, 55, 60), hsl(hue + 15, 62, 80)) },
  ...shapes,
]

const red = hsl(4, 78, 56)
const yellow = hsl(44, 95, 58)

const above = (level: number, shape: Shape['distance']) => (x: number, y: number) =>
  Math.max(shape(x, y), y - level)

const shoe = onCloth(
  200,
  { distance: box(-0.17, -0.06, 0.11, 0.14, 0.05), color: red },
  ...strokes(red, 0.075, [-0.08, -0.11, 0.06, -0.01, 0.23, 0.04], [-0.2, 0.04, 0.2, 0.04]),
  ...strokes(white, 0.009, [0, -0.14, -0.04, -0.09], [0.05, -0.1, 0.01, -0.05]),
  ...strokes(white, 0.009, [0.1, -0.065, 0.06, -0.015]),
  { distance: line(-0.27, 0.1, 0.29, 0.1, 0.036), color: white },
  { distance: line(-0.27, 0.135, 0.29, 0.135, 0.011), color: ink },
)

const socks = onCloth(
  150,
  ...[-0.18, 0.08].flatMap(x => [
    { distance: box(x, -0.14, 0.062, 0.17, 0.015), color: white },
    { distance: line(x, 0.03, x + 0.11, 0.11, 0.062), color: white },
    { distance: circle(x + 0.11, 0.11, 0.062), color: red },
    ...[-0.26, -0.21].map(y => ({ distance: box(x, y, 0.062, 0.012, 0), color: red })),
  ]),
)

const cap = onCloth(
  36,
  { distance: circle(-0.07, -0.195, 0.025), color: ink },
  { distance: above(0.06, circle(-0.07, 0.03, 0.22)), color: hsl(222, 70, 48) },
  { distance: line(-0.27, 0.06, 0.31, 0.06, 0.022), color: ink },
  ...strokes(white, 0.006, [-0.16, -0.02, -0.12, -0.1, -0.1, -0.03, -0.05, -0.07, 0.04, -0.05]),
)

const cup = onCloth(
  12,
  ...[-0.08, 0, 0.08].flatMap(x =>
    strokes(white, 0.009, [x, -0.19, x + 0.02, -0.24, x - 0.01, -0.29, x + 0.01, -0.34]),
  ),
  { distance: ring(0.18, -0.02, 0.06, 0.017), color: white },
  { distance: (x, y) => Math.max(box(0, -0.08, 0.17, 0.2, 0.1)(x, y), -0.12 - y), color: white },
  { distance: line(-0.145, -0.115, 0.145, -0.115, 0.016), color: hsl(24, 55, 28) },
  { distance: line(-0.24, 0.14, 0.24, 0.14, 0.017), color: ink },
)

const newspaper = onCloth(
  215,
  { distance: box(0, -0.07, 0.28, 0.22, 0.02), color: white },
  { distance: box(0, -0.21, 0.23, 0.028, 0), color: ink },
  { distance: box(-0.125, -0.02, 0.105, 0.12, 0.01), color: yellow },
  ...[-0.13, -0.075, -0.02, 0.035, 0.09].flatMap(y =>
    strokes(hsl(222, 15, 62), 0.008, [0.03, y, 0.22, y]),
  ),
)

const stones = onCloth(
  95,
  ...[0.22, 0.15, 0.08].map((half, index) => ({
    distance: line(-half, 0.1 - index * 0.125, half, 0.1 - index * 0.125, 0.062),
    color: hsl(220, 14, 28 + index * 12),
  })),
  ...[-1, 0, 1].map(side => ({
    distance: line(0, -0.235, side * 0.07, -0.32 + Math.abs(side) * 0.04, 0.024),
    color: hsl(335, 80, 72 + side * 6),
  })),
)

/** Two sleeves down to the hands, and a body with a round neck. */
const garment = (hue: number, color: Color, handX: number, handY: number) => {
  const body = box(0, -0.04, 0.16, 0.21, 0.03)
  const neck = circle(0, -0.27, 0.08)
  return onCloth(
    hue,
    ...strokes(color, 0.055, [-0.12, -0.19, -handX, handY], [0.12, -0.19, handX, handY]),
    { distance: body, color },
    { distance: (x, y) => Math.max(body(x, y), neck(x, y)), color: ink },
  )
}

const shirt = [
  ...garment(190, red, 0.24, -0.08),
  { distance: box(0, -0.04, 0.16, 0.03, 0), color: white },
]

const finisherShirt = [
  ...garment(265, hsl(222, 70, 48), 0.24, -0.08),
  ...strokes(white, 0.012, [-0.06, -0.21, 0, -0.04, 0.06, -0.21]),
  { distance: circle(0, 0.01, 0.062), color: yellow },
]

const jacket = [
  ...garment(48, hsl(165, 70, 32), 0.25, 0.1),
  ...strokes(white, 0.008, [0, -0.19, 0, 0.17]),
  ...strokes(white, 0.012, [-0.15, -0.06, -0.03, -0.06], [0.03, -0.06, 0.15, -0.06]),
  ...strokes(ink, 0.008, [-0.12, 0.08, -0.06, 0.05], [0.12, 0.08, 0.06, 0.05]),
]

/** Scenes of single objects, by the name of the picture. */
export const things = new Map([
  ['northwind', shoe],
  ['sock-shop', socks],
  ['last-lap', cap],
  ['shirt', shirt],
  ['finisher-shirt', finisherShirt],
  ['jacket', jacket],
  ['club-house', cup],
  ['morning-press', newspaper],
  ['run-rest', stones],
])
