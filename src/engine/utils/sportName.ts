import type { Translate } from './translate'

/** The name of a sport type. One that the catalogue does not know keeps its own name. */
export const getSportName = (type: string, t: Translate) =>
  t(`activity.label.${type.toLowerCase()}`, { defaultValue: type })
