import {
  path,
  type Part,
  type Point,
  bend,
  box,
  filled,
  group,
  limb,
  mix,
  oval,
  stroked,
} from '../draw'
import { type Look, foot, isInKit, isInSuit, sizes, sleeve } from './look'

/** Degrees; outwards is positive. The second value bends the elbow upwards. */
export interface FrontPose {
  leftArm: Point
  rightArm: Point
  /** How far the feet stand apart. */
  stance?: number
  /** Seen from the hips up. */
  isHalf?: boolean
  head?: number
  leftHand?: Part[]
  rightHand?: Part[]
}

/** A person seen from the front, with the hip joint at 0, 0. Left and right are those of the viewer. */
export const frontPerson = (
  look: Look,
  pose: FrontPose,
  place: Parameters<typeof group>[1] = {},
) => {
  const { stance = 5 } = pose
  const side = (arm: Point, hand: Part[] | undefined, flip: 1 | -1) =>
    group([frontArm(look, arm, hand)], { at: [flip * 18, -sizes.torso + 4.5], scale: [flip, 1] })
  return group(
    [
      ...([-1, 1] as const).map(
        flip =>
          !pose.isHalf && group([frontLeg(look, stance)], { at: [flip * 8, 0], scale: [flip, 1] }),
      ),
      filled(look.skin, ...path('M-6 -46 L-5.6 -64 L5.6 -64 L6 -46 Z')),
      side(pose.leftArm, pose.leftHand, -1),
      side(pose.rightArm, pose.rightHand, 1),
      filled(
        isInSuit(look) ? look.skin : look.top,
        ...path(
          'M-8 -56 C-3 -51 3 -51 8 -56 C17 -55 25 -51 25 -44 C25 -40 22 -38 20.4 -37 C19 -25 18 -12 19 4 C8 8 -8 8 -19 4 C-18 -12 -19 -25 -20.4 -37 C-22 -38 -25 -40 -25 -44 C-25 -51 -17 -55 -8 -56 Z',
        ),
      ),
      isInSuit(look) &&
        filled(
          look.top,
          ...path(
            'M-14 -55 L-9 -56 C-8 -42 8 -42 9 -56 L14 -55 C14 -46 16 -40 20 -35 C19.4 -25 18.4 -12 19.4 5 C8 10 -8 10 -19.4 5 C-18.4 -12 -19.4 -25 -20 -35 C-16 -40 -14 -46 -14 -55 Z',
          ),
        ),
      group([frontHead(look)], { at: [0, -sizes.torso - 24], turn: pose.head ?? 0 }),
    ],
    place,
  )
}

const frontArm = (look: Look, [raise, elbow]: Point, hand: Part[] = []) => {
  const { upperArm, forearm } = sizes
  const cover = look.isDressedLong ? sleeve(look) : look.skin
  return group(
    [
      group(
        [
          group([filled(look.skin, limb(5, 4, 4.6, 3.8), oval(-2.6, 2.6, 2.2, 3.6)), ...hand], {
            at: [0, forearm],
          }),
          filled(cover, limb(forearm - 1, 5.2, 5, 3.8)),
        ],
        { at: [0, upperArm], turn: -elbow },
      ),
      filled(cover, limb(upperArm, 6.2, 5.6, 5.2)),
      isInKit(look) && filled(sleeve(look), limb(12, 7.2, 7.4, 7.2)),
    ],
    { turn: -raise },
  )
}

const frontLeg = (look: Look, stance: number) => {
  const length = sizes.thigh + sizes.shank
  return group(
    [
      group([foot(look)], { at: [1, length], scale: [0.82, 1], turn: stance }),
      isInKit(look) && group([filled('#FFFFFF', limb(5, 4.4, 4.4))], { at: [0, length - 7] }),
      look.isDressedLong
        ? filled(look.bottom, limb(length - 3, 9.6, 8, 7, 6.4))
        : filled(look.skin, limb(length - 6, 9, 8.4, 6.8, 7.2, 4.4)),
      !look.isDressedLong && filled(look.bottom, limb(look.isBarefoot ? 10 : 24, 10.4, 11, 11.4)),
    ],
    { turn: -stance },
  )
}

const frontHead = (look: Look) => {
  const { skin, hair, hairStyle, headWear = 'none', wear = '#FFFFFF', hasBeard } = look
  const hasOpenHair = headWear === 'none' || headWear === 'band'
  const isWet = headWear === 'swimCap'
  const blush = mix(skin, '#7A2F2A', 0.16)
  return group([
    hairStyle === 'long' &&
      !isWet &&
      filled(
        hair,
        ...path('M-13 -8 C-18 4 -17 17 -15 23 C-11 25 -7 24 -6 20 L-8 0 Z'),
        ...path('M13 -8 C18 4 17 17 15 23 C11 25 7 24 6 20 L8 0 Z'),
      ),
    hairStyle === 'tail' &&
      !isWet &&
      filled(hair, ...path('M9 -10 C18 -12 22 0 17 12 C14 8 11 6 10 2 Z')),
    hasOpenHair && hairStyle === 'bun' && filled(hair, oval(0, -19, 7)),
    filled(blush, oval(-12.6, 1, 2.6, 3.6), oval(12.6, 1, 2.6, 3.6)),
    filled(
      skin,
      ...path(
        'M0 -16 C8 -16 12.6 -10 12.6 -2 C12.6 7 8 14.6 0 14.6 C-8 14.6 -12.6 7 -12.6 -2 C-12.6 -10 -8 -16 0 -16 Z',
      ),
    ),
    hasBeard &&
      filled(
        hair,
        ...path(
          'M-12.4 1 C-9 5 -6 5.6 0 5.6 C6 5.6 9 5 12.4 1 C12.6 11 7 17 0 17 C-7 17 -12.6 11 -12.4 1 Z',
        ),
      ),
    !isWet && filled('#26304A', oval(-4.8, -0.4, 1.35, 1.8), oval(4.8, -0.4, 1.35, 1.8)),
    stroked(
      hasBeard ? '#FFFFFF' : mix(skin, '#7A2F2A', 0.6),
      1.5,
      bend([-3.8, 7.4], [0, 9.4], [3.8, 7.4]),
    ),
    hasOpenHair && frontHair(look),
    headWear === 'band' &&
      filled(
        wear,
        ...path('M-13 -8.6 C-5 -11.6 5 -11.6 13 -8.6 L13 -4.8 C5 -7.6 -5 -7.6 -13 -4.8 Z'),
      ),
    headWear === 'helmet' &&
      stroked(
        '#26304A',
        1.5,
        bend([-12, -4], [-10, 8], [-2, 15]),
        bend([12, -4], [10, 8], [2, 15]),
      ),
    headWear === 'helmet' &&
      filled(
        wear,
        ...path(
          'M-15.6 -4.6 C-17 -16 -9 -22 0 -22 C9 -22 17 -16 15.6 -4.6 C8 -9 -8 -9 -15.6 -4.6 Z',
        ),
      ),
    headWear === 'helmet' &&
      filled(
        mix(wear, '#1F2A44', 0.35),
        ...path('M-9.6 -10.4 C-9.6 -15 -7 -17.6 -4.6 -18.6 C-5.6 -15 -5.6 -13 -5.4 -11.4 Z'),
        ...path('M9.6 -10.4 C9.6 -15 7 -17.6 4.6 -18.6 C5.6 -15 5.6 -13 5.4 -11.4 Z'),
        ...path('M-1.8 -12 L-1.4 -19.4 L1.4 -19.4 L1.8 -12 Z'),
      ),
    isWet &&
      filled(
        wear,
        ...path('M-13 -3 C-14 -13 -8 -18.4 0 -18.4 C8 -18.4 14 -13 13 -3 C9 -8 -9 -8 -13 -3 Z'),
      ),
    isWet && stroked('#26304A', 1.6, bend([-13, -2.6], [0, -1], [13, -2.6])),
    isWet && filled('#26304A', box(-10.4, -4.4, 9.2, 6.4, 3), box(1.2, -4.4, 9.2, 6.4, 3)),
    isWet && filled('#8FD3FF', box(-8.8, -3, 6, 3.6, 1.8), box(2.8, -3, 6, 3.6, 1.8)),
  ])
}

const frontHair = ({ hair, hairStyle }: Look) =>
  hairStyle === 'curls'
    ? filled(
        hair,
        oval(-11, -6, 5),
        oval(-9, -13, 6),
        oval(-2, -17, 6.6),
        oval(6, -15.6, 6),
        oval(11, -9, 5.4),
        oval(0, -11.4, 6),
      )
    : hairStyle === 'short'
      ? filled(
          hair,
          ...path(
            'M-13.6 -1 C-15.6 -13 -10 -20 1 -20 C11 -20 15 -12 13.4 -1 C12 -4 11 -6 10 -9 C4 -7.6 -2 -8.6 -5 -11.4 C-7 -9 -11 -6 -13.6 -1 Z',
          ),
        )
      : filled(
          hair,
          ...path(
            'M-13.8 1 C-16 -12 -10 -19.6 0 -19.6 C10 -19.6 16 -12 13.8 1 C12 -5 7 -9 1 -12.6 C-5 -9 -12 -5 -13.8 1 Z',
          ),
        )
