import {
  box,
  bend,
  filled,
  group,
  line,
  mix,
  oval,
  path,
  polygon,
  stroked,
  type Point,
} from './draw'

/** Colours that all editions share. */
export const ink = '#2F3E5C'
export const slate = '#5B6B86'
export const mist = '#C4CEDA'
export const sun = '#FFC72F'

/** Sizes of the bicycle, and the points where the rider touches it, measured from the crank. */
export const bicycleSizes = {
  wheel: 37,
  crank: 17,
  rear: [-50, -6] as Point,
  front: [66, -6] as Point,
  hip: [-21, -74] as Point,
  hands: [53, -70] as Point,
}

/** A racing bicycle that rides to the right; its crank is at 0, 0. */
export const bicycle = (color: string, moment = 0, tyre = ink) => {
  const { crank, front, rear, wheel } = bicycleSizes
  const turn = moment * 360
  const metal = '#8A97AB'
  const pedal = (flip: 1 | -1) =>
    group(
      [
        stroked(metal, 4, line([0, 0], [0, crank * flip])),
        group([filled(ink, box(-7, -2, 14, 4, 2))], { at: [0, crank * flip], turn: -turn }),
      ],
      { turn },
    )
  const wheelAt = (at: Point) =>
    group(
      [
        ...[0, 45, 90, 135].map(angle =>
          group([stroked('#AEB9C7', 0.9, line([-wheel + 2, 0], [wheel - 2, 0]))], { turn: angle }),
        ),
        stroked(tyre, 4, oval(0, 0, wheel - 2)),
        stroked('#DCE3EA', 1.4, oval(0, 0, wheel - 5)),
        filled(metal, oval(0, 0, 3.6)),
      ],
      { at, turn: turn * 2 },
    )
  const [seat, head, fork]: readonly [Point, Point, Point] = [
    [-15, -54],
    [47, -55],
    [50, -43],
  ]
  return group([
    pedal(-1),
    wheelAt(rear),
    wheelAt(front),
    stroked(mix(color, ink, 0.25), 3.6, line(rear, [0, 0]), line(rear, seat)),
    stroked(ink, 4, bend(front, [56, -24], fork)),
    stroked(color, 5.4, line([0, 0], seat, head), line([0, 0], fork)),
    stroked(color, 6.4, line(head, fork)),
    stroked(metal, 4, line(seat, [-17.6, -63])),
    filled(
      ink,
      ...path(
        'M-33 -69 C-26 -70 -16 -67 -5 -67 C-4 -65 -6 -64 -8 -64 C-16 -64 -20 -60 -27 -61 C-33 -62 -36 -68 -33 -69 Z',
      ),
    ),
    stroked(ink, 4, line(head, [46, -63], [54, -65])),
    stroked(ink, 3.6, ...path('M54 -65 C64 -66 65 -56 58 -52 C56 -51 54 -51 52 -51')),
    stroked(ink, 2.4, oval(0, 0, 9)),
    filled(metal, oval(0, 0, 4)),
    pedal(1),
  ])
}

export const cloud = (x: number, y: number, scale: number, color: string) =>
  group(
    [
      filled(
        color,
        ...path(
          'M-30 14 C-42 14 -42 -3 -30 -4 C-30 -18 -10 -22 -5 -11 C3 -20 19 -13 17 -2 C30 -4 32 14 20 14 Z',
        ),
      ),
    ],
    { at: [x, y], scale },
  )

export const tree = (x: number, y: number, scale: number, color: string) =>
  group(
    [
      stroked(mix(color, ink, 0.55), 3.4, line([0, 0], [0, -34]), line([0, -16], [7, -24])),
      filled(
        color,
        ...path(
          'M0 -66 C14 -66 19 -48 17 -36 C15 -24 8 -20 0 -20 C-8 -20 -15 -24 -17 -36 C-19 -48 -14 -66 0 -66 Z',
        ),
      ),
      filled(
        mix(color, ink, 0.12),
        ...path('M0 -66 C14 -66 19 -48 17 -36 C15 -24 8 -20 0 -20 C8 -28 10 -50 0 -66 Z'),
      ),
      stroked(mix(color, ink, 0.55), 3, line([0, -20], [0, -40]), line([0, -26], [6, -33])),
    ],
    { at: [x, y], scale },
  )

export const fir = (x: number, y: number, scale: number, color: string) =>
  group(
    [
      filled(mix(color, ink, 0.55), box(-2, -10, 4, 10)),
      filled(
        color,
        polygon([0, -62], [13, -34], [-13, -34]),
        polygon([0, -48], [16, -10], [-16, -10]),
      ),
      filled(
        mix(color, ink, 0.14),
        polygon([0, -62], [13, -34], [2, -34]),
        polygon([0, -48], [16, -10], [3, -10]),
      ),
    ],
    { at: [x, y], scale },
  )
