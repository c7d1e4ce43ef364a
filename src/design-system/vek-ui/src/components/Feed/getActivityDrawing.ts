import { Wheelchair } from '@/design-system/vek-icons'
import * as sports from '@/design-system/vek-icons/sports'

// Every sport goes by the name of its drawing in lower case. Two have none of their own.
const drawings = new Map(
  [
    ...Object.entries({ ...sports, Wheelchair }),
    ['steps', sports.Walking] as const,
    ['padel', sports.Tennis] as const,
  ].map(([name, drawing]) => [name.toLowerCase(), drawing]),
)

/** The drawing of an activity type in lower case, a general one for any other text. */
export const getActivityDrawing = ({ type }: { type: string }) =>
  drawings.get(type) ?? sports.GenericActivity
