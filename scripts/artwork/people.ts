import {
  bend,
  blob,
  box,
  filled,
  group,
  limb,
  mix,
  oval,
  path,
  stroked,
  type Group,
  type Part,
  type Point,
} from './draw'

export type HairStyle = 'short' | 'bun' | 'tail' | 'curls' | 'long'
export type HeadWear = 'none' | 'band' | 'helmet' | 'swimCap'

/** What one person looks like. */
export interface Look {
  skin: string
  hair: string
  hairStyle: HairStyle
  headWear?: HeadWear
  /** Colour of head band, helmet or swimming cap. */
  wear?: string
  top: string
  bottom: string
  shoes: string
  /** Legs and arms covered, as in town. */
  isDressedLong?: boolean
  hasBeard?: boolean
  isBarefoot?: boolean
}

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

export const sizes = { thigh: 45, shank: 44, sole: 8, torso: 50, upperArm: 29, forearm: 27 }

/** A person seen from the right side, who stands in the hip joint at 0, 0. */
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

const arm = (look: Look, [swing, bendOfElbow]: Point, hand: Part[] = [], at: Point) => {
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

/** A little darker than the shirt, so that an arm is seen before it. */
const sleeve = ({ top }: Look) => mix(top, '#1F2A44', 0.12)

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

/** A bathing suit with straps. */
const isInSuit = ({ isBarefoot, skin, top }: Look) => !!isBarefoot && top !== skin

/** Sports clothes: short sleeves, short trousers, socks. */
const isInKit = (look: Look) => !look.isDressedLong && !look.isBarefoot

const foot = ({ isBarefoot, skin, shoes }: Look): Group =>
  isBarefoot
    ? group([
        filled(
          skin,
          ...path('M-5 -8 L4 -8 C5 -3 10 2 15 4 C17 5 17 8 14 8 L-3 8 C-7 8 -6 0 -5 -8 Z'),
        ),
      ])
    : group([
        filled('#D9E1E9', ...path('M-7 5 L16 5 C18 5 18 8.6 15 8.6 L-5 8.6 C-8 8.6 -8 5 -7 5 Z')),
        filled(
          shoes,
          ...path(
            'M-6 -5 C-2 -3 2 -4 4 -5 C7 -1 12 0 15 2 C17 3 17 5.6 16 6 L-7 6 C-8.4 3 -7.4 -2 -6 -5 Z',
          ),
        ),
      ])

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

/** A person who looks at us and stands in the hip joint at 0, 0; left and right as we see them. */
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
