import { filled, group, line, mix, oval, path, stroked, type Point } from './draw'
import { ink, sun } from './things'

interface MascotPose {
  leftArm: Point[]
  rightArm: Point[]
  leftFoot?: Point
  rightFoot?: Point
  /** 0 open, 1 closed. */
  wink?: number
  isLaughing?: boolean
  tilt?: number
}

/**
 * The mascot of marvo, a smiling face on legs. Its body is 120 wide around 0, 0, its soles are at
 * 92.
 */
export const mascot = (
  color: string,
  {
    leftArm,
    rightArm,
    leftFoot = [-24, 86],
    rightFoot = [24, 86],
    wink = 0,
    isLaughing,
    tilt = 0,
  }: MascotPose,
  at: Point = [0, 0],
) => {
  const limb = mix(color, ink, 0.35)
  const shoe = ([x, y]: Point, flip: 1 | -1) =>
    group(
      [
        filled('#FFFFFF', ...path('M-9 4 L17 4 C20 4 20 9 16 9 L-7 9 C-11 9 -11 4 -9 4 Z')),
        filled(
          sun,
          ...path('M-8 -7 C-2 -5 3 -6 5 -7 C8 -2 18 -2 18 5 L-9 5 C-11 0 -10 -4 -8 -7 Z'),
        ),
      ],
      {
        at: [x, y - 4],
        scale: [flip, 1],
      },
    )
  const hand = (arm: Point[]) => filled(mix(color, '#FFFFFF', 0.5), oval(...arm.at(-1)!, 8))
  const eye = (x: number, closed: number) =>
    group([filled(ink, oval(0, 0, 6.4, 9)), filled('#FFFFFF', oval(2, -3.4, 2))], {
      at: [x, -14],
      scale: [1, 1 - 0.82 * closed],
    })
  return group(
    [
      stroked(limb, 8, line([-18, 48], leftFoot)),
      stroked(limb, 8, line([18, 48], rightFoot)),
      shoe(leftFoot, -1),
      shoe(rightFoot, 1),
      group(
        [
          stroked(limb, 8, line(...leftArm)),
          stroked(limb, 8, line(...rightArm)),
          hand(leftArm),
          hand(rightArm),
          filled(color, oval(0, 0, 58)),
          filled(
            mix(color, '#FFFFFF', 0.16),
            ...path(
              'M-46 -10 C-44 -36 -22 -50 2 -49 C-20 -42 -34 -28 -38 -8 C-39 -3 -46 -4 -46 -10 Z',
            ),
          ),
          eye(-19, 0),
          eye(19, wink),
          filled('#FF9DB0', oval(-34, 6, 7, 4.6), oval(34, 6, 7, 4.6)),
          isLaughing
            ? filled(
                '#FFFFFF',
                ...path('M-24 8 C-8 13 8 13 24 8 C24 30 12 37 0 37 C-12 37 -24 30 -24 8 Z'),
              )
            : stroked('#FFFFFF', 6, ...path('M-22 12 C-14 28 14 28 22 12')),
        ],
        { turn: tilt },
      ),
    ],
    { at },
  )
}
