import { Wheelchair } from '@/design-system/vek-icons'
import * as sports from '@/design-system/vek-icons/sports'

// Icons by activity type, which is the icon's name in lower case. Steps and padel share the icon of
// another sport.
const drawings = new Map(
  [
    ...Object.entries({ ...sports, Wheelchair }),
    ['steps', sports.Walking] as const,
    ['padel', sports.Tennis] as const,
  ].map(([name, drawing]) => [name.toLowerCase(), drawing]),
)

/** Returns the icon for an activity type in lower case, or a general one for an unknown type. */
export const getActivityDrawing = ({ type }: { type: string }) =>
  drawings.get(type) ?? sports.GenericActivity
