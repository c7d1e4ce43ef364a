import {
  path,
  type Part,
  type Point,
  bend,
  blob,
  box,
  filled,
  group,
  limb,
  mix,
  oval,
  stroked,
} from '../draw'
import { type Look, foot, isInKit, isInSuit, sizes, sleeve } from './look'

/** Degrees; forward is positive. The second value of a limb bends its lower half. */
export interface SidePose {
  lean: number
  head?: number
  nearArm: Point
  farArm: Point
  nearLeg: readonly [thigh: number, knee: number, ankle?: number]
  farLeg: readonly [thigh: number, knee: number, ankle?: number]
  /** Things in the hands. */
  nearHand?: Part[]
  farHand?: Part[]
  /** Something that lies between the two legs, like a bicycle. */
  between?: Part[]
}

/** A person seen from the right side, with the hip joint at 0, 0. */
export const sidePerson = (look: Look, pose: SidePose, place: Parameters<typeof group>[1] = {}) => {
  const shadow = (color: string) => mix(color, '#1F2A44', 0.22)
  const far: Look = {
    ...look,
    skin: shadow(look.skin),
    top: shadow(look.top),
    bottom: shadow(look.bottom),
    shoes: shadow(look.shoes),
  }
  const shoulder: Point = [1, -sizes.torso + 4]
  return group(
    [
      group([arm(far, pose.farArm, pose.farHand, shoulder)], { turn: pose.lean }),
      leg(far, pose.farLeg),
      ...(pose.between ?? []),
      leg(look, pose.nearLeg),
      group(
        [
          group([sideHead(look)], {
            at: [4, -sizes.torso - 21],
            turn: (pose.head ?? 0) - pose.lean * 0.5,
          }),
          filled(look.skin, ...path('M-5 -48 L-4 -66 L8 -66 L8 -48 Z')),
          filled(isInSuit(look) ? look.skin : look.top, sideTorso),
          isInSuit(look) &&
            filled(
              look.top,
              ...path(
                'M-4 -54 L4 -54.8 C4 -46 8 -40 12.6 -35 C13 -28 10.4 -20 10.2 -14 C10.6 -6 12.4 0 11.6 5 C4 11 -8 11 -12.8 5 C-10.8 -6 -9.6 -10 -10 -16 C-12 -22 -12.8 -28 -12.8 -36 C-8 -40 -4 -46 -4 -54 Z',
              ),
            ),
          arm(look, pose.nearArm, pose.nearHand, shoulder),
        ],
        { turn: pose.lean },
      ),
    ],
    place,
  )
}

const sideTorso = blob(
  [-9, -52],
  [2, -55],
  [11, -48],
  [13, -32],
  [10, -14],
  [11, 3],
  [0, 7],
  [-12, 3],
  [-10, -16],
  [-13, -36],
)

export const arm = (look: Look, [swing, bendOfElbow]: Point, hand: Part[] = [], at: Point) => {
  const { upperArm, forearm } = sizes
  const cover = look.isDressedLong ? sleeve(look) : look.skin
  return group(
    [
      group(
        [filled(look.skin, limb(5, 4, 4.4, 3.6), oval(2, 3, 2.4, 4)), ...hand].map(part =>
          group([part], { at: [0, forearm] }),
        ),
        { at: [0, upperArm], turn: -bendOfElbow },
      ),
      group([filled(cover, limb(forearm - 1, 5.4, 5.2, 3.8))], {
        at: [0, upperArm],
        turn: -bendOfElbow,
      }),
      filled(cover, limb(upperArm, 6.4, 5.8, 5.4)),
      isInKit(look) && filled(sleeve(look), limb(13, 7.6, 7.6, 7.4)),
    ],
    { at, turn: -swing },
  )
}

const leg = (look: Look, [thigh, knee, ankle = 0]: SidePose['nearLeg']) => {
  const cover = look.isDressedLong ? look.bottom : look.skin
  return group(
    [
      group(
        [
          group([foot(look)], { at: [0, sizes.shank], turn: -ankle }),
          isInKit(look) && filled('#FFFFFF', limb(5, 4.4, 4.4)),
          filled(
            cover,
            look.isDressedLong
              ? limb(sizes.shank - 3, 7.4, 7, 6)
              : limb(sizes.shank - 6, 6.6, 7.6, 5.4, 4),
          ),
        ].map((part, index) =>
          index === 1 && part ? group([part], { at: [0, sizes.shank - 7] }) : part,
        ),
        { at: [0, sizes.thigh], turn: knee },
      ),
      filled(cover, limb(sizes.thigh, 10, 9, 6.8)),
      !look.isDressedLong && filled(look.bottom, limb(look.isBarefoot ? 8 : 21, 11, 11.4, 11)),
    ],
    { turn: -thigh },
  )
}

const sideHead = (look: Look) => {
  const { skin, hair, hairStyle, headWear = 'none', wear = '#FFFFFF', hasBeard } = look
  const hasOpenHair = headWear === 'none' || headWear === 'band'
  return group([
    hasOpenHair && hairStyle === 'bun' && filled(hair, oval(-12, -11, 6.4)),
    hairStyle === 'tail' &&
      headWear !== 'swimCap' &&
      filled(hair, ...path('M-9 -6 C-18 -12 -28 -6 -27 6 C-22 2 -17 4 -9 3 Z')),
    hairStyle === 'long' &&
      headWear !== 'swimCap' &&
      filled(hair, ...path('M-10 -8 C-18 2 -16 14 -12 20 C-6 20 -1 18 1 12 L-2 -6 Z')),
    filled(
      skin,
      ...path(
        'M-12 -2 C-13 -12 -5 -16 2 -15.5 C9 -15 12 -9 11.6 -4 C12.6 -1 15.6 1.4 15 3 C14.6 4.2 12.6 4 12.2 4.6 C12.8 7 12.6 12.6 7 13.4 C1 14 -10 12 -12 -2 Z',
      ),
    ),
    hasBeard &&
      filled(
        hair,
        ...path('M-5 3 C-2 7 3 7 6 6 C9 5 11 6 12 7 C13 13 9 16 4 15 C-2 14 -5 10 -5 3 Z'),
      ),
    filled('#26304A', oval(7.4, -1.2, 1.25, 1.7)),
    stroked(mix(skin, '#7A2F2A', 0.55), 1.4, bend([7, 7.6], [9, 8.8], [11.4, 7.6])),
    hasOpenHair && sideHair(look),
    headWear === 'band' &&
      filled(wear, ...path('M-13.4 -6 C-6 -9 4 -10.6 11.6 -9.6 L11.8 -5.6 C4 -6.6 -6 -5 -13 -2 Z')),
    headWear === 'helmet' && helmet(wear),
    headWear === 'swimCap' && swimCap(wear),
    headWear !== 'swimCap' && filled(mix(skin, '#7A2F2A', 0.16), oval(-2.4, 1.6, 2.6, 3.4)),
  ])
}

const sideHair = ({ hair, hairStyle }: Look) =>
  hairStyle === 'curls'
    ? filled(
        hair,
        oval(-10, -4, 6.5),
        oval(-9, -12, 7),
        oval(-1, -16, 7),
        oval(7, -14, 5.5),
        oval(-5, -9, 7),
        oval(-9, 2, 4.4),
      )
    : filled(
        hair,
        ...path(
          'M11.8 -7 C7 -7 4 -10 1 -9.6 C0 -6 -1 -3 -2.6 -2 C-4 -2 -5.6 0 -5 3 C-5 6 -7 8 -9 8 C-14 3 -15 -7 -11 -13 C-6 -19 5 -20 10 -15 C12.6 -12 12.6 -9 11.8 -7 Z',
        ),
      )

const helmet = (color: string) =>
  group([
    stroked('#26304A', 1.5, bend([-6, -4], [-2, 5], [3, 13.4]), bend([4, -4], [3, 5], [3, 13.4])),
    filled(
      color,
      ...path('M-16 -3 C-18 -14 -8 -21.6 3 -20.6 C11 -20 15.4 -13 15 -6.4 C8 -8 -2 -7 -16 -3 Z'),
    ),
    filled(
      mix(color, '#1F2A44', 0.35),
      ...path('M-9 -9 C-8 -14 -3 -17 2 -17 C-1 -14 -2 -12 -2 -10.4 Z'),
      ...path('M3 -10.8 C3 -13 4 -15.6 6 -16.4 C9 -15 10.6 -13 11 -10.4 Z'),
    ),
  ])

const swimCap = (color: string) =>
  group([
    filled(
      color,
      ...path(
        'M11.9 -6 C4 -7 -2 -2 -5 6 C-7 8 -9 8 -10 7.6 C-15 1 -15 -8 -10 -13.4 C-5 -18.4 5 -19 9.6 -14.6 C12 -12 12.4 -8 11.9 -6 Z',
      ),
    ),
    stroked('#26304A', 1.5, bend([5, -1.4], [-4, -1.8], [-12, -4])),
    filled('#26304A', box(4.4, -4, 7.6, 5.6, 2.6)),
    filled('#8FD3FF', box(5.8, -2.9, 5, 3.2, 1.6)),
  ])
