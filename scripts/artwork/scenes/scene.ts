import { castOf } from '../cast'
import type { Colors, Sport } from '../cast'
import type { Part } from '../draw'
import type { Size } from '../output'
import { type FrontPose, frontPerson } from '../people/frontPerson'
import type { Look } from '../people/look'
import { sun } from '../things'

export interface Theme {
  /** Id of the edition, which chooses the mark. */
  id: string
  sport: Sport
  colors: Colors
}

export interface Scene {
  size: Size
  draw: (theme: Theme) => Part[]
}

/** Drawn for a moment from 0 to 1. The scene looks the same at both ends, so that it can loop. */
export interface MovingScene {
  size: Size
  seconds: number
  draw: (theme: Theme, moment: number) => Part[]
}

/** One moment of a moving scene as a picture. */
export const still = ({ size, draw }: MovingScene, moment: number): Scene => ({
  size,
  draw: theme => draw(theme, moment),
})

/** Index of the main person in `castOf`, by sport. */
export const leads: Record<Sport, number> = { running: 1, cycling: 2, swimming: 4, walking: 3 }

export const leadOf = ({ sport, colors }: Theme): Look => ({
  ...castOf(sport, colors)[leads[sport]]!,
  ...(sport === 'swimming' ? {} : { top: '#FFFFFF', shoes: sun }),
})

export const stand = (look: Look, x: number, pose: FrontPose, y = 12) =>
  frontPerson(look, pose, { at: [x, y - 97 * 0.8], scale: 0.8 })

export const turnOf = (moment: number) => moment * 2 * Math.PI

/** Opacity of something that moves repeatedly. It is invisible while it jumps back to its start. */
export const fade = (moment: number) =>
  Math.max(0, Math.min(1, moment * 7 - 0.4, (1 - moment) * 5 - 0.4))
