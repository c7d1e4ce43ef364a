import type { Sport } from './cast'
import { group, type Part, type Point } from './draw'
import { riding, running, swimming, walking } from './motion'
import { sizes, type Look } from './people/look'
import { sidePerson, type SidePose } from './people/sidePerson'
import { bicycle, bicycleSizes } from './things'

const legLength = sizes.thigh + sizes.shank + sizes.sole

/** A person doing this sport and moving to the right. The ground or the water is at 0, 0. */
export const athlete = (
  sport: Sport,
  look: Look,
  moment: number,
  { color = look.top, ...pose }: Partial<SidePose> & { color?: string } = {},
): Part => {
  const beat = Math.sin(moment * 4 * Math.PI)
  switch (sport) {
    case 'running':
      return sidePerson(
        look,
        { ...running(moment), ...pose },
        { at: [0, -legLength + 2 - 4 * beat] },
      )
    case 'walking':
      return sidePerson(
        look,
        { ...walking(moment), ...pose },
        { at: [0, -legLength + 2 + 1.5 * Math.cos(moment * 4 * Math.PI)] },
      )
    case 'cycling':
      return rider(look, { ...riding(moment, pose.lean), ...pose }, color, moment)
    case 'swimming':
      return sidePerson(look, { ...swimming(moment), ...pose }, { at: [0, 2 + beat], turn: 80 })
  }
}

const rider = (look: Look, pose: SidePose, color: string, moment: number) => {
  const [x, y] = bicycleSizes.hip
  const between = [group([bicycle(color, moment)], { at: [-x, -y] })]
  return sidePerson(look, { ...pose, between }, { at: [x, y - onGround[1]] })
}

/** The point on the ground below the crank. */
const onGround: Point = [0, bicycleSizes.wheel + bicycleSizes.rear[1]]
