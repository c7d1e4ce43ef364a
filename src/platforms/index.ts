import type { EditionAssets, EditionContexts } from '@/shell/contexts'
import type { EditionNavigator } from '@/shell/navigation'
import type { EditionTheme } from '@/theme'

// In a store build, `metro.config.js` replaces all but one of these with empty modules. In other
// builds, the code of an edition runs when it is first looked up, so that the start loads only one.
const editions = {
  fennrow: () => require('./fennrow') as typeof import('./fennrow'),
  brask: () => require('./brask') as typeof import('./brask'),
  lottel: () => require('./lottel') as typeof import('./lottel'),
  marvo: () => require('./marvo') as typeof import('./marvo'),
  dellin: () => require('./dellin') as typeof import('./dellin'),
  pembly: () => require('./pembly') as typeof import('./pembly'),
  corvid: () => require('./corvid') as typeof import('./corvid'),
  yelk: () => require('./yelk') as typeof import('./yelk'),
  morvish: () => require('./morvish') as typeof import('./morvish'),
  ostrel: () => require('./ostrel') as typeof import('./ostrel'),
  jundle: () => require('./jundle') as typeof import('./jundle'),
  vasken: () => require('./vasken') as typeof import('./vasken'),
  gallivo: () => require('./gallivo') as typeof import('./gallivo'),
} satisfies Record<string, () => object>

export const editionKeys = Object.keys(editions)

interface EditionRecords {
  Theme: EditionTheme
  Contexts: EditionContexts
  Assets: EditionAssets
  Navigator: EditionNavigator
}

/** Converts the build value PLATFORM, which has hyphens, to the camel-case key of an edition. */
export const toEditionKey = (platform: string) =>
  platform.replace(/-([a-z])/g, (_, letter: string) => letter.toUpperCase())

/** One of the four records of an edition: `fennrowTheme` for "fennrow" and "Theme". */
export const getEditionRecord = <Kind extends keyof EditionRecords>(
  key: string,
  kind: Kind,
): EditionRecords[Kind] | undefined => {
  if (!Object.hasOwn(editions, key)) return
  const records: Record<string, unknown> = editions[key as keyof typeof editions]()
  return records[key + kind] as EditionRecords[Kind] | undefined
}
